import type { Feature } from '../feature';
import { characterAnswers } from './characters';
import { choiceAnswers } from './choices';
import { drawingAnswers } from './drawing';
import { photoAnswers } from './photos';
import { picturesStep } from './pictures';
import { tagAnswers } from './tags';
import { voiceAnswers } from './voices';
import { draftsStep, workAnswers } from './works';

export const createCharacter: Feature = {
  steps: { 'create-character: pictures': picturesStep, 'create-character: drafts': draftsStep },
  answers: [
    ...characterAnswers,
    ...choiceAnswers,
    ...drawingAnswers,
    ...photoAnswers,
    ...tagAnswers,
    ...voiceAnswers,
    ...workAnswers,
  ],
};
