import { openSheet } from '#/kit';
import { useModel } from '#/nav';
import { CommentInput } from './CommentInput';
import { CommentList } from './CommentList';
import type { CommentsModel } from './CommentsModel';
import { S } from './texts';

export interface CommentSheetProps {
  make: () => CommentsModel;
  /** What to say as long as nobody has written. */
  empty?: string;
  /** Only to be read. */
  still?: boolean;
}

/** Shows what people say about something over its page. */
export const showComments = (props: CommentSheetProps) =>
  openSheet(() => <CommentSheet {...props} />, { title: S.melvoReviews, tall: true });

function CommentSheet({ make, empty = S.melvoThereAreNoReaderCommentsYet, still }: CommentSheetProps) {
  const comments = useModel(make);
  return (
    <>
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <CommentList comments={comments} empty={empty} still={still} />
      </div>
      {!still && <CommentInput comments={comments} hint={S.melvoFreelyChat} />}
    </>
  );
}
