// Filters that make all drawings look like one print.
import type { Kit } from './light';

/** A colour where the picture before it is clear, as the values of a colour matrix. */
const outside = (colour: string, strength: number): string =>
  `${[1, 3, 5].map(i => `0 0 0 0 ${Number.parseInt(colour.slice(i, i + 2), 16) / 255}`).join(' ')} 0 0 0 ${-strength} ${strength}`;

/** A soft shadow that grows from the side away from the light, and a bright edge there. */
const lit = (k: Kit): string =>
  `<filter id="${k.id}lit" x="-.05" y="-.05" width="1.1" height="1.1" color-interpolation-filters="sRGB">
<feOffset in="SourceAlpha" dx="20" dy="-12"/><feGaussianBlur stdDeviation="9"/>
<feColorMatrix values="${outside(k.ink, 0.55)}"/><feComposite in2="SourceGraphic" operator="atop" result="s"/>
<feOffset in="SourceAlpha" dx="2.6" dy="1.6"/><feColorMatrix values="${outside(k.rim, 1)}"/>
<feComposite in2="s" operator="atop"/></filter>`;

/** The tooth of the paper: one tile, repeated. */
const grain = (k: Kit): string =>
  `<filter id="${k.id}grain" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency="1.1" numOctaves="2" seed="3" stitchTiles="stitch" x="0" y="0" width="110" height="110"/>
<feColorMatrix values="0 0 0 0 0  0 0 0 0 0  0 0 0 0 0  0 0 0 .4 -.17" x="0" y="0" width="110" height="110"/><feTile/></filter>`;

export const filters = (k: Kit): string => lit(k) + grain(k);
