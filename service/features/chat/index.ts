/*
 * Joins the answers of the chat's modules into one flat list. Requests are told apart later by
 * `makeRoutes`, which throws if two entries can't be distinguished.
 */
import type { Feature } from '../feature';
import { bubbleAnswers } from './bubbles';
import { characterAnswers } from './character';
import { historyAnswers } from './history';
import { modelAnswers } from './models';
import { replyAnswers } from './replies';
import { toolAnswers } from './tools';
import { voiceAnswers } from './voice';

export const chat: Feature = {
  answers: [
    ...characterAnswers,
    ...replyAnswers,
    ...historyAnswers,
    ...toolAnswers,
    ...voiceAnswers,
    ...modelAnswers,
    ...bubbleAnswers,
  ],
};
