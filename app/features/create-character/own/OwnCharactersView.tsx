/*
 * Draws the user's characters as a grid of cards, led by one for making somebody new and one for
 * the drafts. The state comes from an OwnCharacters model that is made once for this view; the
 * cards themselves keep nothing. A tap on a character opens the chat, while the pencil on it opens
 * the editor. After an edit the grid follows when the model refreshes its lists, not through
 * anything done here.
 */
import { Eye, FilePen, Lock, MessageCircle, Pencil, Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { openChat } from '#/features/chat';
import { Button, Picture, Shimmer, Tap, TKLoadingFailScreen } from '#/kit';
import { NoCharacters } from '#/kit/signs/EmptySigns';
import { useModel } from '#/nav';
import { formatNum } from '#/texts';
import type { CharactersItemModel } from '#wire';
import { openDrafts } from '../drafts/openDrafts';
import { editCharacter, openCreateCharacter } from '../openForm';
import { S } from '../texts';
import { OwnCharacters } from './OwnCharacters';

/** Whom the user has made, on their own page. */
const OwnCharactersView = observer(() => {
  const own = useModel(() => new OwnCharacters());
  // The cases below are tried in order: failed, then empty, then the grid. Loading falls through
  // to the grid, because isEmpty is false until the state is ready, so the card for somebody new
  // can already be tapped while two shimmers hold the places of the rest.
  const { state, characters, drafts, isEmpty } = own;
  return (
    <section aria-label={S.melvoCharacter} className="pt-24">
      <h2 className="pb-12 font-semibold text-16 leading-24">{S.melvoCharacter}</h2>
      {state === 'failed' ? (
        <TKLoadingFailScreen onRetry={() => own.refreshData()} />
      ) : isEmpty ? (
        <div className="flex flex-col items-center gap-16 rounded-16 bg-surface px-24 py-24 text-center">
          <NoCharacters />
          <p className="text-14 text-ink-soft">{S.melvomineCharacterEmptyText}</p>
          <Button size="medium" onClick={openCreateCharacter}>
            {S.melvomineCharacterEmptyButtonText}
          </Button>
        </div>
      ) : (
        <div className="grid grid-cols-3 gap-10">
          <Card onTap={openCreateCharacter}>
            <span className="flex h-full flex-col items-center justify-center gap-10 px-8 text-center text-12 leading-17">
              <Plus className="size-28 text-main" />
              {S.CreateAgent}
            </span>
          </Card>
          {state === 'loading' && [0, 1].map(i => <Shimmer key={i} className="aspect-109/160 rounded-12" />)}
          {drafts.length > 0 && (
            <Card onTap={openDrafts} picture={drafts.map(({ draftContent }) => draftContent.bigAvatar).find(Boolean)}>
              <FilePen className="mx-auto size-28 text-ink-faint" />
              <Shade>
                <span className="flex items-center gap-4 font-medium text-12">
                  <FilePen className="size-14 shrink-0" />
                  <span className="truncate">
                    {S.melvoDrafts}({drafts.length})
                  </span>
                </span>
              </Shade>
            </Card>
          )}
          {characters.map(character => (
            <ItemWidget key={character.id} character={character} />
          ))}
        </div>
      )}
    </section>
  );
});
/**
 * OwnCharactersPart imports this module on demand and names no export, so the view has to be the
 * default one.
 */
export default OwnCharactersView;

/**
 * The pencil is a sibling of the card, not a child. Inside it, a tap on the pencil would bubble up
 * and open the chat as well.
 */
const ItemWidget = ({ character }: { character: CharactersItemModel }) => {
  const { id, name, background, isPrivate, checkStatus, exposureCount, chatCount } = character;
  // A private character is not shown as under review, whatever its checkStatus. With isPrivate
  // false and checkStatus 0 the notice takes the place of the counts; with isPrivate true and
  // checkStatus 0 the lock and both counts are shown.
  const isUnderReview = !isPrivate && !checkStatus;
  return (
    <div className="relative">
      <Card picture={background} onTap={() => openChat(character)}>
        <Shade>
          <span className="as-written block truncate font-semibold text-12 leading-18">{name}</span>
          {isUnderReview ? (
            <span className="block truncate text-10 leading-16">{S.characterUnderReview}</span>
          ) : (
            <span className="flex items-center gap-4 text-10 leading-16">
              {isPrivate && <Lock className="size-12" />}
              <Eye className="size-12" />
              {formatNum(exposureCount)}
              <MessageCircle className="ms-4 size-12" />
              {formatNum(chatCount)}
            </span>
          )}
        </Shade>
      </Card>
      <Tap
        aria-label={`${S.Edit} ${name}`}
        className="finger absolute end-6 top-6 grid size-28 place-items-center rounded-10 bg-[#0009] text-white"
        onClick={() => editCharacter(id)}
      >
        <Pencil className="size-14" />
      </Tap>
    </div>
  );
};

/**
 * The picture may be missing: the card for somebody new has none, and the one for drafts has none
 * when no draft has a bigAvatar.
 */
interface CardProps {
  picture?: string;
  onTap: () => unknown;
  children: ReactNode;
}

/**
 * The picture is positioned absolutely, so it takes no room and the aspect ratio alone gives the
 * height. Shade is positioned too and comes later, which puts it above the picture.
 */
const Card = ({ picture, onTap, children }: CardProps) => (
  <Tap className="relative block aspect-109/160 w-full overflow-clip rounded-12 bg-surface" onClick={onTap}>
    <Picture src={picture} className="absolute! inset-0" position="top" />
    {children}
  </Tap>
);

/** Keeps letters readable on any picture. */
const Shade = ({ children }: { children: ReactNode }) => (
  <span className="absolute inset-x-0 bottom-0 block bg-linear-to-t from-[#000c] to-transparent px-8 pt-32 pb-7 text-start text-white">
    {children}
  </span>
);
