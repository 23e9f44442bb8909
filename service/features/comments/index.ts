/*
 * Joins the answers about characters and about stories into one feature and adds the step that the
 * comment store supplies.
 */
import { commentsStep } from '../../store/comments';
import type { Feature } from '../feature';
import { onCharacters } from './onCharacters';
import { onStories } from './onStories';

export const comments: Feature = {
  answers: [...onCharacters, ...onStories],
  steps: { 'comments: on what people made': commentsStep },
};
