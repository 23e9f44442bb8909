/*
 * Answers requests to list, write, answer, delete, like and pin comments on characters. Every
 * handler reaches the character through characterFor, by subject when the request has a
 * character's id and by find when it has a comment's, so whoever may not meet the character is
 * stopped before anything is listed or changed. Ids leave as strings, and times are put in the
 * user's language.
 */
import type { Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { characterFor } from '../../store/characters';
import {
  addComment,
  answersTo,
  type Comment,
  commentCount,
  commentFor,
  commentsOn,
  deleteComment,
  type Subject,
} from '../../store/comments';
import type { Database } from '../../store/Database';
import { shortTimeOf } from '../../store/days';
import { pageOf } from '../../store/numbers';
import { answers } from '../feature';
import { say } from './texts';

const LONGEST = 200;

/** Only whoever may meet a character sees what is said about them. */
const subject = (db: Database, user: Account, roleId: string): Subject => ({
  kind: 'character',
  id: characterFor(db, user, roleId).id,
});

/**
 * The comment comes first because its target is what tells the character's id. The character is
 * then looked up for the same user, so knowing a comment's id is not enough to reach it.
 */
function find(db: Database, user: Account, id: string) {
  const comment = commentFor(db, user, 'character', id);
  return { comment, character: characterFor(db, user, comment.target) };
}

/**
 * A comment that answers nothing gets an empty parentId, not '0' or 'null'. The flags count as
 * true when they are exactly the number 1.
 */
const shown =
  (language: Language) =>
  ({ id, creator, alias, avatar, answers, text, pinned, likes, liked, created_at }: Comment) => ({
    id: String(id),
    parentId: answers ? String(answers) : '',
    userId: String(creator),
    userName: alias,
    avatar,
    content: text,
    time: shortTimeOf(created_at, language),
    isTop: pinned === 1,
    isLike: liked === 1,
    likeCount: likes,
  });

const written = (id: number, language: Language) => ({ id: String(id), time: shortTimeOf(Date.now(), language) });

export const onCharacters = answers({
  postRoleCommentList({ db, user, language, params }) {
    const character = subject(db, user, params.roleId);
    // One page of comments is read, then answersTo runs once for each comment on it: a page of 10
    // means 10 more lookups.
    return {
      totalCount: commentCount(db, user, character),
      list: commentsOn(db, user, character, pageOf(params)).map(comment => ({
        ...shown(language)(comment),
        replies: answersTo(db, user, comment).map(shown(language)),
      })),
    };
  },

  postRoleComment({ db, user, language, params }) {
    const character = subject(db, user, params.roleId);
    return written(addComment(db, user, character, { text: params.commentContent, longest: LONGEST }), language);
  },
  postRoleCommentReply({ db, user, language, params }) {
    const { comment, character } = find(db, user, params.replyCommentId);
    // The comment answered and the character both come from the id in the request, so an answer
    // can't end up under another character than its comment.
    const reply = { text: params.commentContent, longest: LONGEST, answers: comment };
    return written(addComment(db, user, { kind: 'character', id: character.id }, reply), language);
  },
  postRoleCommentDelete({ db, user, params }) {
    const { comment, character } = find(db, user, params.commentId);
    // Who may delete isn't decided here: deleteComment is given both the user and the character's
    // creator.
    deleteComment(db, user, comment, character.creator);
  },

  postRoleCommentLike({ db, user, params }) {
    const { id } = find(db, user, params.commentId).comment;
    // Repeating either request does no harm: OR IGNORE passes over a row that a uniqueness rule
    // rejects, and deleting a like that isn't there touches no row.
    if (params.like) db.run('INSERT OR IGNORE INTO comment_likes VALUES (?, ?)', id, user.uid);
    else db.run('DELETE FROM comment_likes WHERE comment = ? AND uid = ?', id, user.uid);
  },
  postRoleCommentTop({ db, user, params }) {
    const { comment, character } = find(db, user, params.commentId);
    // Pinning is for the character's creator, and an answer can't be pinned even by them. Number
    // then turns true into the 1 that shown compares with.
    if (character.creator !== user.uid || comment.answers) refuse(say('This comment can’t be pinned'));
    db.run('UPDATE all_comments SET pinned = ? WHERE id = ?', Number(params.pin), comment.id);
  },
});
