/*
 * Makes the ways out of an account the whole settings feature.
 */
import type { Feature } from '../feature';
import { wayOutAnswers } from './waysOut';

export const settings: Feature = { answers: wayOutAnswers };
