/*
 * Puts a text before checkWords and returns nothing when it passes.
 */
import { checkWords } from '../../store/words';
import { answers } from '../feature';

export const wordAnswers = answers({
  sensitiveWordsCheck({ params }) {
    checkWords(params.text);
  },
});
