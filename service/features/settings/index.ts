import type { Feature } from '../feature';
import { settingAnswers } from './settings';

export const settings: Feature = { answers: settingAnswers };
