/*
 * Registers the feed's answers as the whole of the `home` feature.
 */
import type { Feature } from '../feature';
import { feedAnswers } from './feed';

export const home: Feature = { answers: feedAnswers };
