// Messages that are neither said nor shown: they tell that something happened.
import { HeartPulse } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Picture, Tap } from '#/kit';
import type { Somebody } from '#wire';
import type { ChatItemModel } from '../ChatItemModel';
import { SensorsUtil } from '../reports';
import { showAIModelList } from '../style/ChatAiModelDialog';
import type { ChatStyle } from '../style/ChatStyle';
import { S } from '../texts';
import { showInnerThoughts } from '../thoughts/ChatInnerThoughtsSheet';

interface ItemProps {
  item: ChatItemModel;
}

/** Dark enough for white letters over any picture. */
const strip =
  'block w-full rounded-8 border border-[#ffffff2e] bg-[#3a3a3acc] p-9 text-center text-12 leading-18 text-white';

/** What happens around the two, told by nobody. */
export const Narration = observer(({ item }: ItemProps) => (
  <p className={`${strip} whitespace-pre-line [unicode-bidi:plaintext]`}>{item.content}</p>
));

/**
 * The tap is reported with the message's id before onTap runs; what opening means is left to the
 * caller. Picture and words both come from the item.
 */
export const OpenVideo = ({ item, onTap }: ItemProps & { onTap: () => void }) => (
  <Tap
    className="flex min-h-58 w-299 items-center gap-10 rounded-10 bg-black px-12 py-11 text-start text-12 leading-18 font-medium text-white pink:bg-[#f3f6f9] pink:text-[#1a1a1a]"
    onClick={() => {
      SensorsUtil.reportClickToGetVideoForCharacter(item.messageId);
      onTap();
    }}
  >
    <Picture src={item.leftIcon} className="size-46 shrink-0 rounded-4" />
    <span>
      {item.content}
      <span className="block text-main">{S.ClickToOpenIt}</span>
    </span>
  </Tap>
);

/**
 * The box is as wide as its words, up to 310, and shows no more than three lines of them; the rest
 * is cut off.
 */
export const DiaryNotice = ({ item }: ItemProps) => (
  <p className="w-fit max-w-310 rounded-10 bg-[#222] px-14 py-18 text-14 leading-20 font-medium text-said pink:bg-white">
    <span className="line-clamp-3">{item.content}</span>
  </p>
);

/**
 * The whole strip can be tapped, and the sheet gets both the person and the message it belongs to.
 * Somebody without a name leaves an empty place in the sentence rather than the word "undefined".
 */
export const InnerThoughts = observer(({ who, item }: ItemProps & { who: Somebody }) => (
  <Tap className={strip} onClick={() => showInnerThoughts(who, item)}>
    <HeartPulse className="me-8 inline size-16" />
    {S.SecretlyPeepedIntoInnerMonologue(who.name ?? '')}
  </Tap>
));

/**
 * Unlike the others here it needs no message: the list it opens works on the chat's style. The
 * quotation marks around the coloured words are written here, so the translated text must not
 * bring its own.
 */
export const ChangeModel = ({ style }: { style: ChatStyle }) => (
  <Tap className={strip} onClick={() => showAIModelList(style)}>
    {S.ChooseModel} <span className="text-(--main) pink:text-[#ffa3c4]">"{S.ClickHere}"</span>
  </Tap>
);

/**
 * The item's content is shown as it stands, in a centred pill that is only as wide as its words
 * instead of a full strip.
 */
export const CallStatus = ({ item }: ItemProps) => (
  <p className="mx-auto w-fit rounded-16 bg-[#43454c] px-14 py-10 text-14 font-medium text-white">{item.content}</p>
);
