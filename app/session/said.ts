import { holds } from '#wire';

/** What an answer says; what it leaves empty it doesn't say. */
export const said = (answer: object) => Object.fromEntries(Object.entries(answer).filter(([, value]) => holds(value)));
