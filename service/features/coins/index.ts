import type { Feature } from '../feature';
import { transactionAnswers } from './transactions';

export const coins: Feature = { answers: transactionAnswers };
