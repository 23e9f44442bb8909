import { pictureOf } from '#world';
import { refuse } from '../../core/refusal';
import { adultUpTo } from '../../store/characters';
import type { Chat } from '../../store/chats';
import { shortTimeOf } from '../../store/days';
import { noticesFor, totalUnread, unreadNotices } from '../../store/notices';
import { setSetting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

interface Row extends Chat {
  name: string;
  private: number;
  last: string | null;
}

/** What was said, without what was done meanwhile; or that, when nothing was said. */
const spokenIn = (text: string) =>
  text
    .replace(/\*[^*]+\*/g, '')
    .replace(/\s+/g, ' ')
    .trim() || text.replaceAll('*', '');

export const messageAnswers = answers({
  chatRoleHistoryList({ db, user, language, params }) {
    const rows = db.all<Row>(
      `SELECT chats.*, name, private,
         (SELECT text FROM messages WHERE chat = chats.id AND id > remembered AND kind IN ('text', 'narration') ORDER BY id DESC LIMIT 1) AS last
       FROM chats JOIN characters ON characters.id = character
       WHERE uid = ? AND last IS NOT NULL AND adult <= ? ORDER BY pinned DESC, updated_at DESC, chats.id DESC LIMIT ? OFFSET ?`,
      user.uid,
      adultUpTo(user),
      params.pageSize,
      (params.page - 1) * params.pageSize,
    );
    const [newest] = noticesFor(user, language);
    return {
      chatRoleList: rows.map(row => ({
        id: String(row.character),
        sessionId: row.session,
        weight: row.pinned ? 2 : 1,
        avatar: pictureOf(String(row.character), 'avatar'),
        nickname: row.name,
        recentChatMessage: spokenIn(row.last ?? ''),
        recentChatTime: shortTimeOf(row.updated_at),
        isPrivate: row.private === 1,
        unreadMessageCount: String(row.unread),
        chatType: 'character',
        roleId: String(row.character),
      })),
      recentNotify: newest && { ...newest, createdAt: shortTimeOf(user.created_at) },
      unreadNotifyCount: unreadNotices(db, user),
      totalUnreadCount: totalUnread(db, user),
    };
  },
  postMessageTop({ db, user, params }) {
    // What was pinned last comes first.
    const pinned = params.pin ? Date.now() : 0;
    const sql = 'UPDATE chats SET pinned = ? WHERE uid = ? AND session = ? RETURNING id';
    if (!db.one(sql, pinned, user.uid, params.sessionId)) refuse(say('This chat isn’t here any more'));
  },

  getOfficialNotificationList({ db, user, language, params }) {
    const notices = noticesFor(user, language).slice(
      (params.page - 1) * params.pageSize,
      params.page * params.pageSize,
    );
    for (const { notifyId } of notices) setSetting(db, user.uid, `notice ${notifyId}`, 'read');
    return notices;
  },
  getMsgRedDot: () => ({ interaction_count: '0' }),
  clearMsgRedDot() {},
});
