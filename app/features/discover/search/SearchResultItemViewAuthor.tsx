/*
 * Draws a found author as a card with three separate targets: the follow button, the popular work
 * and the card itself. The card's own target is an unseen layer over everything, and the other two
 * are raised above it. None is nested in another, so a tap on one does not also set off the card.
 */
import { openLink } from '#/features/links';
import { FollowBtn } from '#/features/people';
import { Avatar, Marked, Picture, Tap } from '#/kit';
import { userInfoManager } from '#/session';
import { type SearchResultListBean, somebodyOn } from '#wire';
import { S } from '../texts';
import type { RowProps } from './SearchResultItemViewStory';
import { openAuthor } from './targets';

/**
 * Counted in characters, not in width; the label is also cut to its box by `truncate`.
 */
const LONGEST_TAG = 7;

/** Somebody who makes characters, with the one that is loved most. All of it opens their page, but for that one. */
export function SearchResultItemViewAuthor({ found, search }: RowProps) {
  // The layer comes last and covers the card, so whatever else is to be tapped here needs a
  // z-index like the z-1 of the follow button. That button is left out when the author is the
  // user.
  const { objectId, title, coverImage, isFollow, relate } = found;
  return (
    <div className="relative rounded-12 bg-surface p-12">
      <div className="flex items-center gap-10">
        <Avatar src={coverImage} className="size-44 rounded-22" />
        <h3 className={`as-written line-clamp-2 min-w-0 flex-1 text-16 leading-22 ${search ? 'font-semibold' : ''}`}>
          <Marked text={title} search={search} />
        </h3>
        {objectId !== userInfoManager.userInfoModel.uid && (
          <div className="z-1">
            <FollowBtn who={{ id: objectId }} kind="creator" following={isFollow} />
          </div>
        )}
      </div>
      {relate && <PopularWork work={relate} />}
      <Tap
        aria-label={title}
        className="absolute inset-0 rounded-12 active:bg-white/5"
        onClick={() => openAuthor(found)}
      />
    </div>
  );
}

/**
 * Opens the character itself, whereas the rest of the card goes through openAuthor, which falls
 * back to this same work when there is no author page to open.
 */
function PopularWork({ work }: { work: NonNullable<SearchResultListBean['relate']> }) {
  // Spreading splits by code points, so an emoji made of two code units counts once and is not cut
  // in half. A tag of seven stays whole, "abcdefgh" becomes "abcdefg...", and an empty one gives
  // no label.
  const tag = [...work.tag];
  return (
    <>
      <p className="pt-12 pb-6 text-12 leading-16 text-white/50">{S.PopularWork}</p>
      <Tap
        className="relative z-1 flex w-full items-center gap-10 rounded-8 bg-white/5 p-6 text-start"
        onClick={() => openLink('character', somebodyOn(work))}
      >
        <div className="relative shrink-0">
          <Picture src={work.coverImage} position="top" className="h-84 w-64 rounded-8 bg-skeleton" />
          {tag.length > 0 && (
            <span className="absolute start-3 top-3 max-w-58 truncate rounded-4 bg-black/60 px-4 text-8 leading-14">
              {tag.length > LONGEST_TAG ? `${tag.slice(0, LONGEST_TAG).join('')}...` : work.tag}
            </span>
          )}
        </div>
        <div className="min-w-0 flex-1">
          <h4 className="as-written truncate font-medium text-14 leading-20">{work.title}</h4>
          <p className="as-written line-clamp-2 text-12 leading-18 text-white/70">{work.describe}</p>
        </div>
      </Tap>
    </>
  );
}
