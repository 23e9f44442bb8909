import { openLink } from '#/features/links';
import { FollowBtn } from '#/features/people';
import { Avatar, Marked, Picture, Tap } from '#/kit';
import { userInfoManager } from '#/session';
import { type SearchResultListBean, somebodyOn } from '#wire';
import { S } from '../texts';
import type { RowProps } from './SearchResultItemViewStory';
import { openAuthor } from './targets';

const LONGEST_TAG = 7;

/** Somebody who makes characters, with the one that is loved most. */
export function SearchResultItemViewAuthor({ found, search }: RowProps) {
  const { objectId, title, coverImage, isFollow, relate } = found;
  return (
    <div className="rounded-12 bg-surface p-12">
      <div className="flex items-center gap-10">
        <Tap className="flex min-w-0 flex-1 items-center gap-10 text-start" onClick={() => openAuthor(found)}>
          <Avatar src={coverImage} className="size-44 rounded-22" />
          <h3 className={`as-written line-clamp-2 text-16 leading-22 ${search ? 'font-semibold' : ''}`}>
            <Marked text={title} search={search} />
          </h3>
        </Tap>
        {objectId !== userInfoManager.userInfoModel.uid && (
          <FollowBtn who={{ id: objectId }} kind="creator" following={isFollow} />
        )}
      </div>
      {relate && <PopularWork work={relate} />}
    </div>
  );
}

function PopularWork({ work }: { work: NonNullable<SearchResultListBean['relate']> }) {
  const tag = [...work.tag];
  return (
    <>
      <p className="pt-12 pb-6 text-12 leading-16 text-white/50">{S.PopularWork}</p>
      <Tap
        className="flex w-full items-center gap-10 rounded-8 bg-white/5 p-6 text-start"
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
