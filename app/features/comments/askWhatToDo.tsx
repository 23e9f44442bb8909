/*
 * Finds out what the user may do with a comment, lets them choose and carries it out through the
 * model. `deedsFor` makes the choices, a small menu or a sheet from below shows them, and the id
 * of the chosen one comes back to `askWhatToDo`.
 */
import { Flag, Trash2 } from 'lucide-react';
import { openMenu, openSheet, showCommonDeleteWidget, Tap } from '#/kit';
import type { Comment, CommentsModel } from './CommentsModel';
import { S } from './texts';

type Deed = 'reply' | 'pin' | 'report' | 'delete';

/** Asks what to do with a comment, and does it. A single choice stands beside the `sign` that was tapped. */
export async function askWhatToDo(comments: CommentsModel, comment: Comment, sign?: Element) {
  const deeds = deedsFor(comments, comment);
  // A long press gives no `sign`, so it opens the sheet even for a single choice. Without a deed
  // none of the lines below does anything.
  const deed = sign && deeds.length === 1 ? await openMenu(sign, deeds) : await openOptions(deeds);
  if (deed === 'reply') comments.reply?.(comment);
  if (deed === 'pin') await comments.pin?.(comment);
  if (deed === 'report') await comments.report(comment);
  if (deed === 'delete') await remove(comments, comment);
}

function deedsFor(comments: CommentsModel, comment: Comment) {
  // `reply` and `pin` are only tested here, not called: taken out of `comments` like this they
  // would have lost their `this`.
  const { reply, pin, isMaker } = comments;
  const mine = comments.isMine(comment);
  const pinTitle = comment.isTop ? S.CancelPin : S.pin;
  // Only who made the thing may pin, and no answer can be pinned. In a model without `reply` and
  // `pin`, a user who isn't the maker gets just one choice: delete for their own comment, report
  // for another's. The maker gets both for another's.
  return [
    ...(reply ? [{ id: 'reply' as const, title: S.Reply }] : []),
    ...(pin && isMaker && !comment.parentId ? [{ id: 'pin' as const, title: pinTitle }] : []),
    ...(reply || !mine ? [{ id: 'report' as const, title: S.melvoReport, icon: <Flag /> }] : []),
    ...(mine || isMaker ? [{ id: 'delete' as const, title: S.delete, icon: <Trash2 /> }] : []),
  ];
}

/** What was answered goes with it: only then it asks. */
async function remove(comments: CommentsModel, comment: Comment) {
  if (!comments.reply) return comments.remove(comment);
  await showCommonDeleteWidget({
    title: S.DeleteComment,
    message: S.DeleteCommentAndReplies,
    // The comment goes only after the user has confirmed; `comments.remove` then tells the service
    // first and changes the list when that succeeded.
    onConfirm: () => comments.remove(comment),
  });
}

/**
 * The sheet shows titles only; the icons in the deeds are not drawn here. Cancel closes it without
 * an id.
 */
const openOptions = (deeds: readonly { id: Deed; title: string }[]) =>
  openSheet<Deed>(
    close => (
      <div className="flex flex-col gap-15 rounded-t-24 border-white/20 border-t bg-surface px-16 pt-20 pb-16 text-center font-medium text-14">
        <div className="rounded-8 bg-inset">
          {deeds.map(({ id, title }, i) => (
            <Tap
              key={id}
              className={`h-51 w-full first-letter:uppercase ${i ? 'border-line/50 border-t' : ''} ${id === 'delete' ? 'text-danger' : ''}`}
              onClick={() => close(id)}
            >
              {title}
            </Tap>
          ))}
        </div>
        <Tap className="h-56 rounded-8 bg-inset" onClick={() => close()}>
          {S.melvoCancel}
        </Tap>
      </div>
    ),
    { bare: true },
  );
