/*
 * Joins the answers of eight modules into one flat list and puts two steps beside them, each under
 * a name that begins with the feature's own, so that the whole can be handed on as one Feature.
 */
import type { Feature } from '../feature';
import { characterAnswers } from './characters';
import { choiceAnswers } from './choices';
import { drawingAnswers } from './drawing';
import { fastAnswers } from './fast';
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
    ...fastAnswers,
    ...photoAnswers,
    ...tagAnswers,
    ...voiceAnswers,
    ...workAnswers,
  ],
};
