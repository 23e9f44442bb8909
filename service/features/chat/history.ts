/*
 * Shows a chat page by page and lets the user go back, delete, correct or begin anew. Everything
 * leans on message ids growing with time: they give the order, the point to go back to and, in
 * `remembered`, the line below which a chat no longer shows its messages. Single messages are
 * looked up through `messageOf` with the user before they are changed.
 */
import { refuse } from '../../core/refusal';
import { characterFor } from '../../store/characters';
import { chatWith, messageOf, openChat, type Said, stillThere } from '../../store/chats';
import { timeOf } from '../../store/days';
import { charge } from '../../store/prices';
import { somebody } from '../../store/somebody';
import { checkMessage } from '../../store/words';
import { answers } from '../feature';
import { untilSaid } from './speaking';
import { say } from './texts';

/**
 * Narration travels as plain text; only thoughts have a number of their own.
 */
const messageTypes = { text: 1, narration: 1, thoughts: 6, offer: 1 };

export const historyAnswers = answers({
  async getAiChatHistoryList({ db, user, language, params }) {
    const character = characterFor(db, user, params.roleId);
    const chat = chatWith(db, user.uid, character.id);
    if (!chat) return { messageList: [] };
    // Must come before the query, so that a reply still being written is listed whole.
    await untilSaid(chat.id);
    db.run('UPDATE chats SET unread = 0 WHERE id = ?', chat.id);
    // The first page ignores `lastMsgId` and starts at the newest message. Later ones go on below
    // that id or, without one, skip whole pages: page 3 of 20 skips 40.
    const older = params.page > 1;
    const said = db.all<Said>(
      `SELECT * FROM messages WHERE chat = ? AND id > ? AND id < ? AND kind != 'offer' ORDER BY id DESC LIMIT ? OFFSET ?`,
      chat.id,
      chat.remembered,
      (older && params.lastMsgId) || Number.MAX_SAFE_INTEGER,
      params.pageSize,
      older && !params.lastMsgId ? (params.page - 1) * params.pageSize : 0,
    );
    const { avatar } = somebody(character);
    return {
      messageList: said.map(message => ({
        id: message.id,
        actId: message.act_id,
        messageType: messageTypes[message.kind],
        message: message.text,
        isBot: !message.by_user,
        avatar: message.by_user ? user.avatar : avatar,
        sendTime: timeOf(message.created_at, language),
        multiReturnType: message.part ? message.kind : '',
        isReport: message.reported === 1,
      })),
    };
  },

  /** Everything after the message goes. */
  postRewindChatMessage({ db, user, params }) {
    if (params.curMsgId < 1) refuse(say('There is nothing to go back to'));
    // The chat is taken from the message found, and the message itself stays.
    const { chat, id } = messageOf(db, user, params.curMsgId);
    db.run('DELETE FROM messages WHERE chat = ? AND id > ?', chat, id);
  },
  /** What is gone already is no reason to say no. */
  deleteTextMessages({ db, user, params }) {
    db.together(() => {
      for (const { id } of stillThere(db, params.msgIds))
        db.run('DELETE FROM messages WHERE id = ?', messageOf(db, user, id).id);
    });
  },
  editUserChatContent({ db, user, params }) {
    // Checked before the write. Only the text changes; the answer that followed stays as it was.
    checkMessage(params.message);
    db.run('UPDATE messages SET text = ? WHERE id = ?', params.message, messageOf(db, user, params.messageId).id);
  },

  /** Begins the chat anew. Whoever saves the memory is still known to the character. */
  restartSessionId({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    db.together(() => {
      const chat = openChat(db, user.uid, character.id, params.sessionId);
      if (params.isSave) {
        charge(db, user.uid, 'memory');
        // Saved messages stay in the table but leave the list: if the newest id is 57, the chat
        // shows from 58 on. The charge comes first, so if it throws, the line isn't moved.
        db.run('UPDATE chats SET remembered = (SELECT COALESCE(MAX(id), 0) FROM messages) WHERE id = ?', chat.id);
      } else db.run('DELETE FROM messages WHERE chat = ?', chat.id);
      db.run('UPDATE chats SET unread = 0 WHERE id = ?', chat.id);
    });
  },
});
