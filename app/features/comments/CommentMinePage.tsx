/*
 * Shows the comments on one story as a page without a field to write in; `still` also takes the
 * menus from the rows.
 */
import { Page } from '#/kit';
import { type PageProps, useModel } from '#/nav';
import type { Somebody } from '#wire';
import { CommentList } from './CommentList';
import { StoryComments } from './StoryComments';
import { S } from './texts';

/** What readers say about a story, to be read only. */
export default function CommentMinePage({ param: { id } }: PageProps<Pick<Somebody, 'id'>>) {
  // The model is made from the id in the page's param, without a comment to begin with.
  const comments = useModel(() => new StoryComments(id));
  return (
    <Page title={S.melvoReaderReviews}>
      <CommentList comments={comments} empty={S.melvoThereAreNoReaderCommentsYet} still />
    </Page>
  );
}
