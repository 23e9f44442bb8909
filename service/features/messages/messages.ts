/*
 * Answers for the message list: the user's chats with their latest words, pinning and clearing
 * them, and the official announcements. Chats come straight from the database a page at a time,
 * while announcements are built as a list and cut to the page afterwards. Which announcements were
 * read is kept in the user's settings.
 */
import { refuse } from '../../core/refusal';
import { announcementsFor, totalUnread, unreadAnnouncements } from '../../store/announcements';
import { type CharacterRow, characterOf, characters } from '../../store/characters';
import type { Chat } from '../../store/chats';
import { shortTimeOf } from '../../store/days';
import { pageOf } from '../../store/numbers';
import { setSetting } from '../../store/settings';
import { somebody } from '../../store/somebody';
import { answers } from '../feature';
import { say } from './texts';

interface Row extends CharacterRow, Pick<Chat, 'session' | 'pinned' | 'unread' | 'updated_at'> {
  last: string;
}

/** What was said, without what was done meanwhile; or that, when nothing was said. */
const spokenIn = (text: string) =>
  text
    .replace(/\*[^*]+\*/g, '')
    .replace(/\s+/g, ' ')
    .trim() || text.replaceAll('*', '');

export const messageAnswers = answers({
  // Lists only chats in which the user has spoken and which have a text or narration after
  // `remembered`. The preview drops what stands between asterisks: '*waves* Hello' shows as
  // 'Hello', but '*waves*' alone as 'waves'.
  chatRoleHistoryList({ db, user, language, params }) {
    const { limit, offset } = pageOf(params);
    const rows = db.all<Row>(
      `SELECT them.*, session, pinned, unread, updated_at,
         (SELECT text FROM messages WHERE chat = chats.id AND id > remembered AND kind IN ('text', 'narration') ORDER BY id DESC LIMIT 1) AS last
       FROM chats JOIN ${characters} AS them ON viewer = chats.uid AND them.id = character
       WHERE chats.uid = ? AND last IS NOT NULL
         /* Where only the character has spoken, no chat has begun. */
         AND EXISTS (SELECT 1 FROM messages WHERE chat = chats.id AND by_user = 1)
       ORDER BY pinned DESC, updated_at DESC, chats.id DESC LIMIT ? OFFSET ?`,
      user.uid,
      limit,
      offset,
    );
    const [newest] = announcementsFor(user, language, shortTimeOf);
    return {
      chatRoleList: rows.map(row => ({
        ...somebody(characterOf(row)),
        sessionId: row.session,
        weight: row.pinned ? 2 : 1,
        recentChatMessage: spokenIn(row.last),
        recentChatTime: shortTimeOf(row.updated_at, language),
        unreadMessageCount: String(row.unread),
        chatType: 'character',
        roleId: String(row.id),
      })),
      recentNotify: newest,
      unreadNotifyCount: unreadAnnouncements(db, user),
      totalUnreadCount: totalUnread(db, user),
    };
  },
  // An id that isn't a number becomes 0 instead of NaN.
  clearChatRecord({ db, user, params }) {
    db.run('DELETE FROM chats WHERE uid = ? AND character = ?', user.uid, Number(params.characterId) || 0);
  },
  // `pinned` holds the time of pinning, or 0, so sorting it downwards puts unpinned chats last.
  postMessageTop({ db, user, params }) {
    // What was pinned last comes first.
    const pinned = params.pin ? Date.now() : 0;
    // RETURNING gives back a row only if a chat was changed, which is how a missing one is
    // noticed. The uid keeps users to their own chats.
    const sql = 'UPDATE chats SET pinned = ? WHERE uid = ? AND session = ? RETURNING id';
    if (!db.one(sql, pinned, user.uid, params.sessionId)) refuse(say('This chat isn’t here any more'));
  },

  getOfficialNotificationList({ db, user, language, params }) {
    const { limit, offset } = pageOf(params);
    const shown = announcementsFor(user, language).slice(offset, offset + limit);
    // Only what is on this page counts as read; later pages stay unread until they are fetched.
    for (const { notifyId } of shown) setSetting(db, user.uid, `notice ${notifyId}`, 'read');
    return shown;
  },
  // Interactions aren't counted, so the dot stays at '0' and there is nothing to clear.
  getMsgRedDot: () => ({ interaction_count: '0' }),
  clearMsgRedDot() {},
});
