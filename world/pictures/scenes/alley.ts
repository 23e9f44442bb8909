// A small town before dawn: wet cobbles, one street lamp.
import { mix } from '../colour';
import { box, disc, layers, line, shape, times } from '../svg';
import { houses, type Place, sky, stars, W } from './parts';

export const alley: Place = {
  behind(k) {
    const y = k.h * 0.6;
    // The roof rises 0.42 of the width above t. The four windows stand two by two, and each glows
    // only if its draw is above 0.8. For x = -30 and w = 92 the columns begin at about -11.6 and
    // 21.5, so the left one is cut by the edge.
    const gable = (x: number, w: number, t: number, fill: string) =>
      layers(
        shape(`M${x},${k.h} V${t} L${x + w / 2},${t - w * 0.42} L${x + w},${t} V${k.h}Z`, fill),
        times(4, i =>
          box(
            x + w * 0.2 + (i % 2) * w * 0.36,
            t + 16 + Math.floor(i / 2) * 46,
            w * 0.2,
            26,
            k.rnd() > 0.8 ? k.glow : mix(fill, k.ink, 0.5),
          ),
        ),
      );
    // Painted from back to front, since later shapes cover earlier ones. The gables reach down to
    // the bottom, and the ground, laid over them from y on, cuts them off. The cobbles form six
    // rows of ten, 36 apart, with odd rows moved by half of that. The lamp's light comes last so
    // that it falls over the walls and stones.
    return layers(
      sky(k, 0.6),
      stars(k, 26, 0.25),
      houses(k, y, 60, 120, k.far(0.6), k.glow, 0.08),
      gable(-30, 92, k.h * 0.26, k.far(0.34)),
      gable(52, 66, k.h * 0.36, k.far(0.46)),
      gable(222, 74, k.h * 0.34, k.far(0.4)),
      gable(278, 96, k.h * 0.22, k.far(0.26)),
      box(0, y, W, k.h, k.far(0.2)),
      times(
        60,
        i =>
          `<ellipse cx="${(i % 10) * 36 + (Math.floor(i / 10) % 2) * 18}" cy="${y + 8 + Math.floor(i / 10) * 15}" rx="15" ry="5.4" fill="${k.low}" opacity="${k.rnd(0.08, 0.34).toFixed(2)}"/>`,
      ),
      line(`M70,${y + 30} V${k.h * 0.2} q0,-16 18,-16`, k.ink, 5),
      k.halo(92, k.h * 0.18, 130, k.glow, 0.95),
      shape(`M82,${k.h * 0.165} h20 l-4,22 h-12Z`, k.glow) + disc(92, k.h * 0.158, 4, k.ink),
      shape(`M84,${k.h * 0.21} H100 L170,${y + 40} H14Z`, k.fade(k.glow, k.glow, 0.35, 0)),
    );
  },
};
