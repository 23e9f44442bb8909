// Messages that are neither said nor shown: they tell that something happened.
import { HeartPulse } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Picture } from '#/kit';
import { S } from '#/texts';
import type { ChatItemProps } from './ChatItemWidget';

/** What happens around the two, told by nobody. */
export const Narration = observer(({ item }: ChatItemProps) => (
  <p className="rounded-8 border border-[#ffffff2e] bg-[#3a3a3a99] p-9 text-center text-12 leading-18 whitespace-pre-line text-white [unicode-bidi:plaintext]">
    {item.content}
  </p>
));

export const OpenVideo = ({ item }: ChatItemProps) => (
  <div className="flex min-h-58 w-299 items-center gap-10 rounded-10 bg-black px-12 py-6 text-12 leading-18 font-medium text-white pink:bg-[#f3f6f9] pink:text-[#1a1a1a]">
    <Picture src={item.leftIcon} className="size-46 shrink-0" />
    {item.content}
  </div>
);

export const DiaryNotice = ({ item }: ChatItemProps) => (
  <p className="w-fit max-w-310 rounded-10 bg-[#222] px-14 py-18 text-14 leading-20 font-medium text-said pink:bg-white">
    <span className="line-clamp-3">{item.content}</span>
  </p>
);

export const InnerThoughts = observer(({ chat }: ChatItemProps) => (
  <p className="flex items-center justify-center gap-8 rounded-8 bg-[#75757580] p-9 text-12 leading-18 text-white">
    <HeartPulse className="size-16 shrink-0" />
    {S.SecretlyPeepedIntoInnerMonologue(chat.role.nickname)}
  </p>
));

export const CallStatus = ({ item }: ChatItemProps) => (
  <p className="mx-auto w-fit rounded-16 bg-[#43454c] px-14 py-10 text-14 font-medium text-white">{item.content}</p>
);
