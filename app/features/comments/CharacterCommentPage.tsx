/*
 * Lays out a character's comments: a bar, a header with the list below it, and a field to write in
 * at the foot. One CharacterComments model feeds the header, list and field, while scrolling is
 * the page's own state and only affects the bar. The picture and name known to the opener can be
 * drawn before the server has answered.
 */
import { observer } from 'mobx-react-lite';
import { FollowBtn } from '#/features/people';
import { AppBar, Avatar, useScrolledPast } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { Somebody } from '#wire';
import { CharacterComments } from './CharacterComments';
import { CharacterInfoHeader } from './CharacterInfoHeader';
import { CommentInput } from './CommentInput';
import { CommentList } from './CommentList';
import './comments.css';
import { S } from './texts';

/** What people say about a character, over their picture. */
export default observer(function CharacterCommentPage({ param }: PageProps<Somebody>) {
  const comments = useModel(() => new CharacterComments(param));
  // Turns true once the list has scrolled past 103, which brings the name and the follow button
  // into the bar.
  const [isPast, watch] = useScrolledPast(103);
  const { who, role, total, list } = comments;
  const fades = `transition-opacity duration-100 ${isPast ? '' : 'opacity-0'}`;
  // The follow button waits for role, as it needs isFollowed. While faded out it is also inert:
  // opacity alone would leave an unseen button that still takes taps and focus.
  return (
    <div className={`relative flex h-full flex-col overflow-clip ${who.background ? 'over-picture' : ''}`}>
      {who.background && <img src={who.background} alt="" className="blurred-picture" />}
      <AppBar
        title={
          <span className={`flex items-center gap-8 text-14 ${fades}`}>
            <Avatar src={who.picture} className="size-28 rounded-14" />
            <span className="truncate">{who.name}</span>
          </span>
        }
        end={
          role && (
            <div className={`pe-6 ${fades}`} inert={!isPast}>
              <FollowBtn who={who} following={role.isFollowed} followedTitle={S.melvoFollowing} />
            </div>
          )
        }
      />
      <main className="min-h-0 flex-1 overflow-y-auto overscroll-contain" onScroll={watch}>
        <CharacterInfoHeader comments={comments} />
        <h2 className="px-14 pt-16 font-semibold text-16">
          {S.AllComment} {total}
        </h2>
        <CommentList comments={comments} empty={S.melvoBeTheFirstTo} />
        {list.state === 'end' && <p className="pb-20 text-center text-12 text-ink-faint">{S.melvoTheEnd}</p>}
      </main>
      <footer className="safe-bottom">
        <CommentInput comments={comments} hint={S.melvoEnterAMessage} counter />
      </footer>
    </div>
  );
});
