/*
 * Registers the avatar upload as the answers of `me`.
 */
import type { Feature } from '../feature';
import { avatarAnswers } from './avatar';

export const me: Feature = { answers: avatarAnswers };
