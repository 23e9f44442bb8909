import { part } from '#/nav';

/** The row of a form in which the user chooses how somebody new will answer. */
export const StyleChoice = part(() => import('./StyleChoiceRow'));
