/*
 * Connects the common comment model to the calls for one story: `subject` is the story's id in all
 * of them. It defines no `reply`, `like` or `pin`, so the rows and the menu don't offer these.
 */
import { refusalOf } from '#/net';
import { type Comment, CommentsModel } from './CommentsModel';
import { Networking } from './calls';

const LONGEST = 500;

/** What readers say about a story. The list can begin with one comment. */
export class StoryComments extends CommentsModel {
  constructor(
    storyId: string,
    private fromCommentId?: string,
  ) {
    super(storyId, LONGEST);
  }

  /**
   * An array becomes a page of the list, a string the reason why there is none.
   */
  protected async fetch(page: number) {
    const { subject: storyId, fromCommentId } = this;
    const answer = await Networking.getMyCommentList({ storyId, fromCommentId, page });
    return answer.success ? answer.data : refusalOf(answer);
  }
  protected write(content: string) {
    return Networking.addComment({ storyId: this.subject, content });
  }
  protected delete({ id: commentId }: Comment) {
    return Networking.deleteComment({ storyId: this.subject, commentId });
  }
}
