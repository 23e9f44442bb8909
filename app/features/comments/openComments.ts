import { page } from '#/nav';
import type { Somebody } from '#wire';
import type { CommentSheetProps } from './CommentSheet';

/** Opens what people say about a character. */
export const openCharacterComments = page<Somebody>(
  () => import('./CharacterCommentPage'),
  ({ id }) => `/comments/${id}`,
);

/** Shows what people say about a story over its page; `from` is the comment with which the list begins. */
export async function openStoryComments({ id }: Pick<Somebody, 'id'>, from?: string) {
  const { StoryComments } = await import('./StoryComments');
  await openComments({ make: () => new StoryComments(id, from) });
}

/** The same for anything else, whose comments are a `CommentsModel` of its own. */
export async function openComments(comments: CommentSheetProps) {
  const { showComments } = await import('./CommentSheet');
  await showComments(comments);
}

/** Opens a page with what readers say about a story. */
export const openReaderReviews = page<Pick<Somebody, 'id'>>(() => import('./CommentMinePage'));
