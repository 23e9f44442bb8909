export { type Comment, CommentsModel } from './CommentsModel';
export { openCharacterComments, openComments, openReaderReviews, openStoryComments } from './openComments';
