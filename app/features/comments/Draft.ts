import { observable, observableRef } from 'mobx';
import { CSpKeys } from '#/device';
import type { Comment } from './CommentsModel';

/** A comment that isn't sent yet. */
class Draft {
  @observable accessor text = '';
  /** Whom it answers, as long as their name stands in it. */
  @observableRef accessor answered: Comment | undefined;
}

const drafts = new Map<string, Draft>();

/** What the user began to write about something: it is still there when its page was closed by a slip of the finger. */
export function draftAbout(subject: string) {
  const key = CSpKeys.own(subject);
  const draft = drafts.get(key) ?? new Draft();
  drafts.set(key, draft);
  return draft;
}
