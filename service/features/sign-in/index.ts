/*
 * Offers the sign-in answers as a feature without steps.
 */
import type { Feature } from '../feature';
import { signInAnswers } from './sign-in';

export const signIn: Feature = { answers: signInAnswers };
