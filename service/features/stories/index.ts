/*
 * Joins the answers about opening, playing, talking, pictures and taste into the feature of
 * stories, along with the steps that their tables need. The step for the stories themselves stands
 * first; the last one notes changes to `all_stories` so that stories can be found.
 */
import { noteChanges } from '../../store/changes';
import { storiesStep } from '../../store/stories';
import type { Feature } from '../feature';
import { openingAnswers } from './opening';
import { pictureAnswers, picturesStep } from './pictures';
import { playAnswers, playsStep } from './plays';
import { talkAnswers, talksStep } from './talks';
import { likesStep, tasteAnswers } from './taste';

export const stories: Feature = {
  answers: [...openingAnswers, ...playAnswers, ...talkAnswers, ...pictureAnswers, ...tasteAnswers],
  steps: {
    'stories: what people wrote': storiesStep,
    'stories: who read how far': playsStep,
    'stories: free chats': talksStep,
    'stories: pictures of moments': picturesStep,
    'stories: likes': likesStep,
    'stories: can be found': noteChanges('all_stories', 'story'),
  },
};
