/*
 * Shows a bottom sheet with one button per action it is given and resolves to the one tapped. The
 * caller decides which actions are offered and carries out the answer; here they are only
 * labelled, drawn in the order given and reported.
 */
import { Copy, Flag, RotateCw, SendHorizontal, Trash2, Undo2 } from 'lucide-react';
import { Coin, openSheet, Tap } from '#/kit';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { MessageAction } from './messageActions';
import { retries } from './retries';

/**
 * Labels are functions, so the texts and the retry price are read when the sheet is drawn, not
 * when the module loads. The reported words are fixed and do not follow the label shown.
 */
const rows = {
  send: { Icon: SendHorizontal, reported: '重新发送', label: () => S.tryAgain },
  regenerate: { Icon: RotateCw, reported: '重新生成', label: regenerateLabel },
  copy: { Icon: Copy, reported: '复制', label: () => S.copy },
  rewind: { Icon: Undo2, reported: '回溯', label: () => S.rewind },
  delete: { Icon: Trash2, reported: '删除', label: () => S.delete },
  report: { Icon: Flag, reported: '举报', label: () => S.melvoReport },
};

/** The free ones of the day that are left, or the price. */
function regenerateLabel() {
  // With 2 left of 5 the label ends in "(2/5)"; with none left and a price of 0 it is the bare
  // word.
  const { left, free, coins } = retries();
  if (left > 0) return `${S.sheetRegenerateFree} (${left}/${free})`;
  return (
    <>
      {S.sheetRegenerate}
      {coins > 0 && (
        <span className="flex items-center gap-2">
          {coins}
          <Coin className="size-14" />
        </span>
      )}
    </>
  );
}

export const TextMessagePressSheet = {
  /** Answers what the user wants done with the message. The sheet may lie over it, and begins with its words. */
  async show(actions: readonly MessageAction[], words: string) {
    // Nothing to offer means no sheet: the caller gets undefined and does nothing.
    if (!actions.length) return;
    const action = await openSheet<MessageAction>(close => (
      <div className="flex flex-col gap-10 px-20 pt-12 pb-20">
        {words && (
          <p className="line-clamp-2 border-main border-s-2 ps-10 text-13 leading-20 text-ink-soft">
            <bdi>{words}</bdi>
          </p>
        )}
        {actions.map(action => {
          const { Icon, label } = rows[action];
          return (
            <Tap
              key={action}
              className="flex h-52 items-center justify-center gap-8 rounded-12 bg-fill text-14"
              onClick={() => close(action)}
            >
              <Icon className="size-20" />
              {label()}
            </Tap>
          );
        })}
      </div>
    ));
    // A sheet closed without a choice yields no action, and then nothing is reported.
    if (action) SensorsUtil.reportConversationLongPress(rows[action].reported);
    return action;
  },
};
