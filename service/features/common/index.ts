/*
 * Gathers the answers for start, profile, settings and words into one feature, which has no steps
 * of its own.
 */
import type { Feature } from '../feature';
import { profileAnswers } from './profile';
import { settingAnswers } from './settings';
import { startAnswers } from './start';
import { wordAnswers } from './words';

export const common: Feature = {
  answers: [...startAnswers, ...profileAnswers, ...settingAnswers, ...wordAnswers],
};
