import type { Feature } from '../feature';
import { avatarAnswers } from './avatar';
import { profileAnswers } from './profile';

export const me: Feature = { answers: [...profileAnswers, ...avatarAnswers] };
