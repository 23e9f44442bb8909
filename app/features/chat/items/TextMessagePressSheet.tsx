import { Copy, Flag, RotateCw, SendHorizontal, Trash2, Undo2 } from 'lucide-react';
import { openSheet, Tap } from '#/kit';
import { userBalance } from '#/session';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { MessageAction } from './messageActions';

const rows = {
  send: { Icon: SendHorizontal, reported: '重新发送', label: () => S.tryAgain },
  regenerate: { Icon: RotateCw, reported: '重新生成', label: regenerateLabel },
  copy: { Icon: Copy, reported: '复制', label: () => S.copy },
  rewind: { Icon: Undo2, reported: '回溯', label: () => S.rewind },
  delete: { Icon: Trash2, reported: '删除', label: () => S.delete },
  report: { Icon: Flag, reported: '举报', label: () => S.melvoReport },
};

/** While some are left, the free ones of the day are counted. */
function regenerateLabel() {
  const { dailyFreeRetryTotalTimes: used, dailyFreeRetryTimes: free } = userBalance;
  return used < free ? `${S.sheetRegenerateFree} (${used}/${free})` : S.sheetRegenerate;
}

export const TextMessagePressSheet = {
  /** Answers what the user wants done with the message. */
  async show(actions: readonly MessageAction[]) {
    if (!actions.length) return;
    const action = await openSheet<MessageAction>(close => (
      <div className="flex flex-col gap-10 px-20 pt-20 pb-20">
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
    if (action) SensorsUtil.reportConversationLongPress(rows[action].reported);
    return action;
  },
};
