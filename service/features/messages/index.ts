/*
 * Registers the answers about chats and announcements as the `messages` feature.
 */
import type { Feature } from '../feature';
import { messageAnswers } from './messages';

export const messages: Feature = { answers: messageAnswers };
