/*
 * Draws one comment, or an answer to one, and the grey shape that stands for it while the list
 * loads. What a row offers follows from the model: with `reply` it shows the text whole with a
 * footer to answer and like, without it the text is folded. The menu opens by a long press or by
 * the dots, and both lead to `askWhatToDo`. A `still` row has neither.
 */
import { Ellipsis, Heart } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { gliding } from '#/device';
import { Avatar, longPress, Shimmer, Tap } from '#/kit';
import { askWhatToDo } from './askWhatToDo';
import type { Comment, CommentsModel } from './CommentsModel';
import { TextLineCounter } from './TextLineCounter';
import { S } from './texts';

interface CommentRowProps {
  comment: Comment;
  comments: CommentsModel;
  /** Only to be read. */
  still?: boolean;
}

/** Somebody's words, with what can be done about them. */
export const CommentRow = observer(({ comment, comments, still }: CommentRowProps) => {
  const { userId, userName, avatar, content, parentId, isTop } = comment;
  // `written` is set before the list changes, so the row of a comment just sent knows at its first
  // drawing that it is new. It then scrolls into view and isn't folded.
  const isNew = comment.id === comments.written;
  const words = 'as-written whitespace-pre-line wrap-anywhere text-13 text-ink/90 leading-20';
  // A row with `parentId` is an answer: it is indented and has a smaller picture. `still` spreads
  // `undefined`, which adds no handlers.
  return (
    <article
      ref={isNew ? show : undefined}
      className={`flex gap-12 ${parentId ? 'ps-52' : ''}`}
      {...(still ? undefined : longPress(() => askWhatToDo(comments, comment)))}
    >
      <Avatar src={avatar} className={parentId ? 'size-21 rounded-11' : 'size-40 rounded-20'} />
      <div className="min-w-0 flex-1">
        <header className="flex min-h-21 items-center gap-6">
          <h3 className="as-written truncate font-medium text-14 text-ink-soft">{userName}</h3>
          {userId === comments.maker && <Tag>{S.Author}</Tag>}
          {isTop && <Tag>{S.pin}</Tag>}
          {!still && (
            <Tap
              aria-label={S.melvomore}
              className="finger -my-12 -me-8 ms-auto shrink-0 px-8 py-12 text-ink-faint"
              onClick={event => askWhatToDo(comments, comment, event.currentTarget)}
            >
              <Ellipsis className="size-18" />
            </Tap>
          )}
        </header>
        {comments.reply ? (
          <>
            <p className={words}>{content}</p>
            <Below comment={comment} comments={comments} />
          </>
        ) : (
          <TextLineCounter text={content} className={words} whole={isNew} />
        )}
      </div>
    </article>
  );
});

/**
 * It stands outside the component so that it stays the same function: React calls a ref again when
 * the function changes, and the list would jump at every drawing. React also calls it with null
 * when the row goes, hence the `?.`.
 */
const show = (row: HTMLElement | null) => row?.scrollIntoView({ block: 'nearest', behavior: gliding() });

const Tag = ({ children }: { children: ReactNode }) => (
  <span className="shrink-0 rounded-4 bg-main px-5 font-medium text-10 text-on-main leading-15 first-letter:uppercase">
    {children}
  </span>
);

/** When it was written, and ways to answer and to like it. */
const Below = observer(({ comment, comments }: Omit<CommentRowProps, 'still'>) => {
  // Heart and number both come from the model, which corrects the service's number by the user's
  // own mark. A comment that came with 7 likes and no `isLike` shows 7 + 1 - 0 = 8 once it is
  // liked. `Below` is drawn only where the model has `reply`, and the `like!` further down means
  // that such a model must have `like` too.
  const isLiked = comments.isLiked(comment);
  return (
    <footer className="flex h-32 items-center gap-12 text-12 text-ink-soft">
      {comment.time && <time>{comment.time}</time>}
      {comment.ipLocation && <span className="truncate">{comment.ipLocation}</span>}
      <Tap rapid className="finger -mx-8 h-full px-8 font-medium" onClick={() => comments.reply!(comment)}>
        {S.Reply}
      </Tap>
      <Tap
        aria-label={S.Like}
        aria-pressed={isLiked}
        className="finger -me-8 ms-auto flex h-full items-center gap-4 px-8"
        onClick={() => comments.like!(comment)}
      >
        <Heart className={`size-16 ${isLiked ? 'fill-main text-(--main)' : ''}`} />
        {comments.likeCount(comment)}
      </Tap>
    </footer>
  );
});

/**
 * Its circle has the size of the picture in a row that answers nobody.
 */
export const RowPlaceholder = () => (
  <div className="flex gap-12">
    <Shimmer className="size-40 rounded-20" />
    <div className="flex flex-1 flex-col gap-8 pt-3">
      <Shimmer className="h-14 w-100 rounded-4" />
      <Shimmer className="h-14 w-full rounded-4" />
      <Shimmer className="h-14 w-160 rounded-4" />
    </div>
  </div>
);
