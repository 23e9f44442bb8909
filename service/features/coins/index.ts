/*
 * Joins the answers about coins, their database steps and the film network into one feature;
 * checkInsStep stands before moreStep, which adds a column to the table that the former creates.
 */
import type { Feature } from '../feature';
import { checkInAnswers, checkInsStep, moreStep } from './checkIns';
import { codeAnswers, codesStep } from './codes';
import { filmAnswers, filmNetwork } from './films';
import { taskAnswers, tasksStep } from './tasks';
import { transactionAnswers } from './transactions';

export const coins: Feature = {
  answers: [...transactionAnswers, ...checkInAnswers, ...taskAnswers, ...codeAnswers, ...filmAnswers],
  steps: {
    'coins: who came on which day': checkInsStep,
    'coins: tasks that were paid for': tasksStep,
    'coins: codes': codesStep,
    'coins: films after checking in': moreStep,
  },
  media: filmNetwork,
};
