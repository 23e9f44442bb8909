/*
 * Joins search, rankings and activities into one feature: their answers become a single list, and
 * the database steps for talks, finds and searches are each registered under a name of their own.
 */
import { rankedTalksStep, talksStep } from '../../store/talks';
import type { Feature } from '../feature';
import { activityAnswers } from './activities';
import { rankingAnswers } from './rankings';
import { searchAnswers } from './search/answers';
import { findsStep } from './search/finds';
import { searchesStep } from './search/searches';

export const discover: Feature = {
  answers: [...searchAnswers, ...rankingAnswers, ...activityAnswers],
  steps: {
    'discover: talks': talksStep,
    'discover: talks that rank': rankedTalksStep,
    'discover: what can be found': findsStep,
    'discover: searches': searchesStep,
  },
};
