import type { Feature } from '../feature';
import { startAnswers } from './start';
import { wordAnswers } from './words';

export const common: Feature = { answers: [...startAnswers, ...wordAnswers] };
