/*
 * Draws one character as a card of fixed height, from values passed in and without state of its
 * own. Name and description are cut to two and three lines, and a long author name is truncated,
 * so the card keeps its height.
 */
import { MessageCircle } from 'lucide-react';
import { S } from '#/texts';
import { Picture } from '../pictures/Picture';

interface CharacterCardProps {
  character: { nickname: string; bigAvatar: string; roleDesc: string; authorName: string; chatRound: number };
}

/** A character of a collection: the picture rises above the panel. */
export function CharacterCard({ character }: CharacterCardProps) {
  const { nickname, bigAvatar, roleDesc, authorName, chatRound } = character;
  // The picture ends at 162 of 170, just above the panel's bottom. The panel's start padding of
  // 146 clears it: 8 inset and 128 width leave 10 before the texts.
  return (
    <article className="relative flex h-170 pt-24">
      <Picture src={bigAvatar} position="top" className="absolute! start-8 top-0 h-162 w-128 rounded-8" />
      <div className="flex min-w-0 flex-1 flex-col gap-4 rounded-8 bg-sheet py-12 ps-146 pe-12">
        <h3 className="as-written line-clamp-2 text-14 font-semibold leading-20">{nickname}</h3>
        <p className="as-written line-clamp-3 text-12 leading-[1.6] text-ink/70">{roleDesc}</p>
        <footer className="mt-auto flex items-center gap-4 text-12">
          <span className="flex min-w-0 flex-1 gap-3 text-ink-faint">
            {S.createBy} <span className="as-written truncate">@{authorName}</span>
          </span>
          <MessageCircle className="size-14 text-ink/70" />
          <span className="font-medium text-ink/70">{chatRound}</span>
        </footer>
      </div>
    </article>
  );
}
