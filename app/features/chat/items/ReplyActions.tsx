import { Ellipsis, PencilLine, RotateCw } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Coin, IconButton, Tap } from '#/kit';
import { getMaxString } from '#/texts';
import type { ChatItemModel } from '../ChatItemModel';
import type { ChatModel } from '../ChatModel';
import { editReply } from './ChatReplyEditDialog';
import { openMessageSheet } from './openMessageSheet';
import './reply-actions.css';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import { retries } from './retries';

/** Easier to hit than it looks. */
const sign =
  'relative size-24 rounded-8! bg-[#0009] text-white after:absolute after:-inset-7 pink:bg-[#f3f6f9e6] pink:text-black';

/** Stands under the newest reply. Its place is kept while the reply is written, so that nothing moves when it comes. */
export const ReplyActions = observer(({ chat, item }: { chat: ChatModel; item: ChatItemModel }) => {
  const { partner, isSending } = chat;
  // Lines of a reply follow one another closely until the last one is there.
  if (item.isMultiText && isSending) return null;
  const goOn = () => {
    SensorsUtil.reportChatGoOnClick(partner.id, partner.name ?? '');
    void chat.chatMsg(`*${S.chatGoOn}*`);
  };
  return (
    <div className="mt-4 mb-8 flex h-24 items-center gap-14">
      {item.isFinished && !isSending && !partner.isForbidden && (
        <div className="reply-actions">
          {item.messageId > 0 && !item.isMultiText && (
            <>
              <IconButton label={S.Edit} className={sign} onClick={() => void editReply(chat, item)}>
                <PencilLine className="size-14" />
              </IconButton>
              <Regenerate onTap={() => chat.regenerateMsg(item)} />
            </>
          )}
          <IconButton
            label={`${S.melvomore}: ${getMaxString(item.content, 30)}`}
            className={sign}
            onClick={() => void openMessageSheet(chat, item)}
          >
            <Ellipsis className="size-16" />
          </IconButton>
          <Tap
            className="finger ms-auto inline-block h-24 rounded-8 first-letter:uppercase bg-[#0009] px-12 text-12 font-medium text-main pink:bg-[#f3f6f9e6]"
            onClick={goOn}
          >
            {S.chatGoOn}
          </Tap>
        </div>
      )}
    </div>
  );
});

/** Says what it costs, once the free ones of the day are used. */
const Regenerate = observer(({ onTap }: { onTap: () => unknown }) => {
  const { left, coins } = retries();
  const price = left > 0 ? 0 : coins;
  return (
    <IconButton
      label={`${S.sheetRegenerate}${price ? `, ${S.ChatAIReplyNoticeCost(price)}` : ''}`}
      className={price ? `${sign} flex! w-auto! items-center gap-3 px-6 text-11 font-medium` : sign}
      onClick={() => void onTap()}
    >
      <RotateCw className="size-14" />
      {price > 0 && (
        <>
          {price}
          <Coin className="size-12" />
        </>
      )}
    </IconButton>
  );
});
