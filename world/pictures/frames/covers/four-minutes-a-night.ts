// Four Minutes a Night: a top button, seen through a train window by somebody who should be asleep.
import type { StanceKind } from '../../people/body/stances';
import { looks } from '../../people/looks';
import { sideLooks } from '../../people/side';
import { standing } from '../../people/someone';
import type { Place } from '../../places/place';
import { stars } from '../../places/sky';
import { mix } from '../../print/colour';
import type { Kit } from '../../print/kit';
import { box, disc, layers, line, oval, ring, shape, times } from '../../print/svg';
import type { Moment } from '../moments';

/**
 * The level from which the carriage, the platform, the lamp and both people are measured; change
 * it and they move together.
 */
const ground = 352;
/**
 * The edges of the window opening. The wall, the blind and the sill all use them, so they stay
 * aligned.
 */
const [left, right, top, sill] = [38, 292, 54, 392];

/** She stands on her toes, and he bends down to her. */
const reach: StanceKind = {
  legs: ['18,350 22,520 16,676', '-18,350 -20,520 -28,680'],
  arms: ['52,116 120,120 178,36', '-40,120 64,176 170,74'],
  hem: '-84,500 -30,516 30,512 76,494',
  lean: 5,
  before: [
    ['accent', 'M-54,560 H-2 L0,664 C20,668 34,676 36,694 H-50Z M-2,556 H46 L46,660 C64,664 78,672 80,690 H-2Z'],
    [
      ['accent', 'ink', 0.5],
      'M-54,560 H-2 V574 H-54Z M-2,556 H46 V570 H-2Z M-50,686 H36 V696 H-50Z M-2,682 H80 V692 H-2Z',
    ],
  ],
};
/**
 * The lean is in degrees, clockwise, the way the boots point: 8 tips the upper body forwards while
 * the legs stay upright. Both wrists end at y 330, so the arms hang down.
 */
const bend: StanceKind = {
  legs: ['18,350 24,520 28,690', '-24,350 -30,520 -34,694'],
  arms: ['60,112 76,222 60,330', '-66,116 -96,224 -84,330'],
  hem: '-80,420 -30,430 30,428 70,414',
  lean: 8,
};

/** The open end of the carriage ahead, on the bend of the line. */
const carriage = (k: Kit) => {
  // A little of the horizon's haze in the wall colour sets the carriage off from the night behind
  // it.
  const side = mix(k.top, k.low, 0.22);
  // The order matters: the door comes after the stripe and interrupts it between x 212 and 276.
  // The door ends at y 334, and the two steps below it take 9 each, from 334 to 343 and on to 352,
  // which is the ground.
  return layers(
    shape(`M196,118 H340 V${ground + 8} H196Z`, side),
    shape('M190,118 C200,104 214,100 230,100 H340 V120 H190Z', mix(k.top, k.ink, 0.5)),
    line(`M196,118 V${ground + 8}`, k.rim, 2),
    box(196, 304, 144, 7, k.accent),
    shape(`M212,140 H276 V${ground - 18} H212Z`, k.fade('#fff6d8', k.glow)),
    box(206, ground - 18, 78, 9, mix(k.glow, k.low, 0.5)),
    box(210, ground - 9, 70, 9, mix(k.top, k.ink, 0.6)),
  );
};

/**
 * Painted from far to near. The platform comes after the carriage and hides its foot, and the
 * lamp's cone comes before the carriage, so it doesn't wash over it. The two people come last: he
 * is placed at y 336, level with the upper step and inside the width of the door, she at 366, on
 * the platform.
 */
const night: Place = {
  behind: k =>
    layers(
      box(0, 0, 330, k.h, k.fade(k.ink, k.top)),
      stars(k, 60, 0.5),
      shape(`M0,292 C90,276 210,290 330,280 V${k.h} H0Z`, mix(k.ink, k.top, 0.35)),
      k.halo(106, 176, 190, k.glow, 0.75),
      shape(`M92,176 H120 L232,${ground} L250,400 H-20 L-8,${ground}Z`, k.fade(k.glow, k.glow, 0.42, 0.16)),
      carriage(k),
      shape(`M-5,${ground - 4} H335 V${k.h} H-5Z`, mix(k.top, k.low, 0.32)),
      oval(128, ground + 10, 140, 17, k.glow, 'opacity=".5"'),
      line(`M106,${ground + 4} V168`, k.ink, 5),
      shape('M82,176 C84,160 98,156 106,156 C114,156 128,160 130,176Z', k.ink),
      disc(106, 178, 9, '#fffdf0'),
      standing(k, looks['Emil Brandt'], 240, ground - 16, 150, {
        facing: 'left',
        view: 'profile',
        stance: bend,
        tilt: 'down',
      }),
      standing(k, sideLooks.Nuria!, 176, ground + 14, 138, {
        facing: 'right',
        view: 'profile',
        stance: reach,
        tilt: 'up',
      }),
    ),
  // The inside of the train, nearer than everything in `behind`: a dark wall with the window cut
  // out, a blind and a sill.
  before(k) {
    // A fifth of the way from the ink to black, so the wall is darker than any ink of the night
    // outside.
    const wall = mix(k.ink, '#000000', 0.2);
    const cloth = mix(k.top, k.ink, 0.35);
    // One path with two outlines: the outer runs 9 past the picture on every side, the inner is
    // the window with corners rounded by 14, and `evenodd` leaves it open. The blind follows,
    // because its straight top has to cover the two upper corners. Its cord ends at y 150, just
    // where the ring of radius 5 around 155 begins.
    return layers(
      shape(
        `M-9,-9 H339 V${k.h + 9} H-9Z M${left},${top + 14} V${sill - 14} Q${left},${sill} ${left + 14},${sill} H${right - 14} Q${right},${sill} ${right},${sill - 14} V${top + 14} Q${right},${top} ${right - 14},${top} H${left + 14} Q${left},${top} ${left},${top + 14}Z`,
        wall,
        'fill-rule="evenodd"',
      ),
      shape(`M${left},${top} H${right} V126 H${left}Z`, k.fade(mix(cloth, k.ink, 0.3), cloth)),
      times(8, i => line(`M${left + 16 + i * 32},${top} V124`, k.ink, 1.6, 'opacity=".5"')),
      box(left - 4, 124, right - left + 8, 7, mix(k.accent, k.ink, 0.25)),
      line('M165,131 V150', k.accent, 2) + ring(165, 155, 5, k.accent, 2.6),
      box(left - 16, sill, right - left + 32, 9, mix(k.top, k.low, 0.3)),
      line(`M${left - 16},${sill} H${right + 16}`, k.glow, 1.8, 'opacity=".7"'),
    );
  },
};

/**
 * The list of people is empty because both are painted as part of the place, where the window
 * frame can lie over them.
 */
export const fourMinutesANight: Moment = { place: night, light: 'moon', people: [] };
