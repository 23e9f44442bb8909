import { handlers } from '../../core/handlers';
import { checkWords } from '../../store/words';

export const wordHandlers = handlers({
  sensitiveWordsCheck({ params }) {
    checkWords(params.text);
  },
});
