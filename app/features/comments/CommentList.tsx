import { observer } from 'mobx-react-lite';
import { EmptyView, PagedView } from '#/kit';
import { NoComments } from '#/kit/signs/EmptySigns';
import { CommentRow, RowPlaceholder } from './CommentRow';
import type { CommentsModel } from './CommentsModel';

interface CommentListProps {
  comments: CommentsModel;
  /** What to say as long as nobody has written. */
  empty: string;
  /** Only to be read. */
  still?: boolean;
}

/** What people say about something, each comment with what was answered. */
export const CommentList = observer(({ comments, empty, still }: CommentListProps) => (
  <PagedView
    list={comments.list}
    className="gap-20 px-14 py-12"
    placeholder={<RowPlaceholder />}
    empty={<EmptyView sign={<NoComments />}>{empty}</EmptyView>}
  >
    {comment => (
      <div key={comment.id} className="flex flex-col gap-12">
        <CommentRow comment={comment} comments={comments} still={still} />
        {comment.replies?.map(reply => (
          <CommentRow key={reply.id} comment={reply} comments={comments} still={still} />
        ))}
      </div>
    )}
  </PagedView>
));
