// How the user uses this device.

/** A finger types on the screen; a mouse comes with keys of their own. */
export const isOnScreen = () => matchMedia('(pointer: coarse)').matches;

/** Some get dizzy, or tired, when much moves. */
export const wantsCalm = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** How a list goes to another place. */
export const gliding = (): ScrollBehavior => (wantsCalm() ? 'instant' : 'smooth');
