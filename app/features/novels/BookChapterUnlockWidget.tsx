/*
 * Offers the ways to unlock a novel, as buttons that stand in the reading page or in a dialog. The
 * choices come from the model's `unlockTypes`, the first one drawn as the main button, and a tap
 * hands its choice back to the model's `unlock`.
 */
import { useEffect } from 'react';
import { Button, openDialog, PagedView, Shimmer } from '#/kit';
import type { BookReadProvider } from './BookReadProvider';
import { SensorsUtil } from './reports';

interface BookChapterUnlockWidgetProps {
  model: BookReadProvider;
  /**
   * Left out where the buttons stand in the page itself; the dialog uses it to close with true.
   */
  onUnlocked?: () => void;
}

/** The ways to unlock the rest of the novel. */
export function BookChapterUnlockWidget({ model, onUnlocked }: BookChapterUnlockWidgetProps) {
  useEffect(() => SensorsUtil.reportMelvoPageShow('Book_Unlock_Dialog'), []);
  return (
    <div className="w-full">
      <PagedView list={model.unlockTypes} className="gap-20" placeholder={<Shimmer className="h-54 rounded-12" />}>
        {(choice, i) => (
          <Button
            key={choice.unlockType}
            kind={i ? 'outline' : 'main'}
            className="w-full"
            onClick={async () => {
              // After an unlock that didn't succeed nothing is called, so the dialog stays open
              // for another choice.
              if (await model.unlock(choice)) onUnlocked?.();
            }}
          >
            {choice.unlockDesc}
          </Button>
        )}
      </PagedView>
    </div>
  );
}

/** Answers whether the novel was unlocked. */
export const showUnlockDialog = (model: BookReadProvider) =>
  openDialog<boolean>(
    close => (
      <div className="w-300">
        <BookChapterUnlockWidget model={model} onUnlocked={() => close(true)} />
      </div>
    ),
    { dim: 0.9 },
  );
