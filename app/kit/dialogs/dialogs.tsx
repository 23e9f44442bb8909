// The questions that pages ask. Each closes before it answers, so what follows opens over the page and not over the dialog.
import { S } from '#/texts';
import { Button } from '../buttons/Button';
import { Coin } from '../look/Coin';
import { type Answer, ask, type Question } from './ask';
import { CloseSign, openDialog } from './Dialog';

const confirmed = async (question: Question) => (await ask(question))?.confirmed ?? false;

/** True only after Confirm. */
export const showCommonSimpleDialog = (question: Pick<Question, 'message' | 'confirmText' | 'cancelText'>) =>
  confirmed(question);

/** A message with a title; `single` leaves only the confirm button, `fixed` ignores a tap beside it. */
export const AppCommonTextDialog = {
  show: (question: Pick<Question, 'title' | 'message' | 'confirmText' | 'single' | 'fixed'>) => confirmed(question),
};

/** Asks before something that cannot be undone: true after Confirm, false after Cancel, undefined when left. */
export const CommonCautionDialog = {
  async show(question: Pick<Question, 'message' | 'confirmText' | 'cancelText' | 'danger'>) {
    const answer = await ask({ title: S.melvoCaution, dim: 0.7, ...question });
    return answer?.confirmed;
  },
};

/** Runs `onConfirm` while it is open, and closes at its end. */
export const showCommonDeleteWidget = (question: Pick<Question, 'title' | 'message' | 'onConfirm'>) =>
  confirmed({ confirmText: S.delete, danger: true, closable: true, dim: 0.5, ...question });

/** Asks before a selection is lost. */
export const showSureCommonDialog = () => confirmed({ message: S.QuitClearsSelection, confirmText: S.Quit, dim: 0.7 });

/** A light card in both themes, with something to tick; the answer tells the button and the tick. */
export function showCommonTitleDialog(
  question: Pick<Question, 'title' | 'message' | 'confirmText' | 'cancelText' | 'single' | 'noButtons' | 'tick'>,
): Promise<Answer | undefined> {
  return ask({ light: true, closable: true, ...question });
}

/** Offers a way that costs coins beside one that does not, before a chat is cleared. */
export function showCommonCoinSpendAlert({ coinText, otherText }: { coinText: string; otherText: string }) {
  return openDialog<'coins' | 'other'>(
    close => (
      <section className="relative flex w-320 flex-col items-center gap-20 rounded-20 bg-raised px-30 pt-40 pb-30 text-center">
        <CloseSign />
        <p className="text-balance text-16 leading-24">{S.ThisOperationWillClearAllChatHistory}</p>
        <Button className="w-full px-12 text-14" icon={<Coin />} onClick={() => close('coins')}>
          {coinText}
        </Button>
        <Button kind="quiet" className="w-full px-12 text-14" onClick={() => close('other')}>
          {otherText}
        </Button>
      </section>
    ),
    { dim: 0.7, label: S.ThisOperationWillClearAllChatHistory },
  );
}
