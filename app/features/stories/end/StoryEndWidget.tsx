/*
 * Draws what follows the last line of a story: the title of the ending, a rating, likes and
 * comments, and the author. Likes, comments and the author come from the end model, which the
 * round model creates when it finishes; the title comes from the newest round and the rating
 * prompt depends on the reading progress. Taps on like and comments go to the end model, while a
 * rating is sent straight to the service.
 */
import { Heart, MessageSquareText } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { FollowBtn, showCreator } from '#/features/people';
import { Avatar, CommonRatingWidget, Shimmer, Tap } from '#/kit';
import { Networking } from '../calls';
import { SensorsUtil } from '../reports';
import { S } from '../texts';
import type { WechatRoundModel } from '../WechatRoundModel';
import type { StoryEndWidgetModel } from './StoryEndWidgetModel';

/**
 * Shared by the like and comment buttons, so that the two keep the same size and look.
 */
const pill = 'flex h-44 min-w-120 items-center justify-center gap-6 rounded-22 bg-[#ffffff1f] px-20 text-14 text-white';

/** The story has ended: under which title, and what its reader thinks of it. */
export const StoryEndWidget = observer(({ model }: { model: WechatRoundModel }) => {
  const end = model.storyEndModel;
  // Taken from the last round in the list, so in a story that branches it belongs to the ending
  // that this reader reached.
  const title = model.currentItem?.round.wechatDetails.endTitle;
  // Nothing is drawn before the story has first finished, because the end model is created only
  // then.
  if (!end) return null;
  // The heart is keyed by whether it is liked, so a change mounts a new icon instead of altering
  // the old one. The author's card is left out for the author, who would otherwise be offered to
  // follow themselves.
  return (
    <section className="story-new flex flex-col items-center gap-20 pt-32">
      <div className="w-full text-center">
        <p className="story-name flex items-center gap-12 text-12 text-white/90">
          <i className="h-1 flex-1 bg-white/25" />
          {S.melvoTheEnd}
          <i className="h-1 flex-1 bg-white/25" />
        </p>
        {title && (
          <h2 className="pt-12 story-name text-balance font-semibold text-20 text-white leading-28 [unicode-bidi:plaintext]">
            {title}
          </h2>
        )}
      </div>
      {model.progress.askedAfter && <Rating model={model} />}
      <div className="flex gap-12">
        <Tap rapid aria-pressed={end.isLiked} aria-label={S.Like} className={pill} onClick={() => void end.likeStory()}>
          <Heart
            key={String(end.isLiked)}
            className={`size-22 ${end.isLiked ? 'story-liked fill-[#ff5b7f] text-[#ff5b7f]' : ''}`}
          />
          {end.likedCount}
        </Tap>
        <Tap aria-label={S.AllComment} className={pill} onClick={() => end.showComments()}>
          <MessageSquareText className="size-22" />
          {end.info.commentCount}
        </Tap>
      </div>
      {!model.isAuthor && <Author end={end} />}
    </section>
  );
});

/**
 * The stars start at 0, and a choice is sent without waiting for the answer, so nothing here
 * changes with the result.
 */
const Rating = observer(({ model: { storyId } }: { model: WechatRoundModel }) => (
  <div className="flex flex-col items-center gap-6 text-14 text-white">
    {S.HowDoYouLikeMe}
    <CommonRatingWidget rating={0} onRate={starNum => void Networking.postFeedbackStars({ storyId, starNum })} />
  </div>
));

const Author = observer(({ end: { author } }: { end: StoryEndWidgetModel }) => {
  // The end model can be there before its author is. A placeholder holds the card's place in the
  // meantime.
  if (!author) return <Shimmer className="h-72 w-full rounded-16" />;
  // The author carries a uid where the creator page and the follow button take an id, so both are
  // given this one converted object.
  const who = { id: author.uid, name: author.name, picture: author.picture };
  return (
    <div className="flex w-full items-center gap-12 rounded-16 bg-[#ffffff1f] p-12 text-white">
      <Tap
        className="flex min-w-0 flex-1 items-center gap-12 text-start"
        onClick={() => {
          // Reported first, then the creator's page is opened; its result is handed back to Tap.
          SensorsUtil.reportReadCompleteClick('作者卡片');
          return showCreator(who);
        }}
      >
        <Avatar src={author.picture} className="size-48 rounded-24" />
        <span className="min-w-0 flex-1">
          <span className="flex items-center gap-6">
            <b className="truncate font-semibold text-16">{author.name}</b>
            <span className="shrink-0 rounded-6 bg-main px-6 text-10 text-on-main leading-16">
              {S.melvostoryAuthor}
            </span>
          </span>
          <span className="as-written block truncate text-12 text-white/70">{author.introduction}</span>
        </span>
      </Tap>
      <FollowBtn who={who} kind="creator" following={author.isFollowed} hideWhenFollowed />
    </div>
  );
});
