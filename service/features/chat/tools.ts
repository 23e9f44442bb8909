import { nextReply, suggestReplies } from '#world';
import { type Message, mayBreakSilence } from '#world/replies';
import { characterFor } from '../../store/characters';
import { addMessage, chatWith, historyBefore, openChat } from '../../store/chats';
import { timesDone } from '../../store/counts';
import { isMinor } from '../../store/meeting';
import { charge, prices } from '../../store/prices';
import { answers } from '../feature';

const NEWEST = Number.MAX_SAFE_INTEGER;

export const toolAnswers = answers({
  /** What the user might say next; a fresh look at the same moment brings other ideas. */
  getChatRecommendReplyList({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    const chat = chatWith(db, user.uid, character.id);
    const history: Message[] = chat
      ? historyBefore(db, chat, character, NEWEST)
      : [{ from: 'character', text: character.person.opening }];
    const { coins, free } = prices.suggestions;
    const used = timesDone(db, user.uid, 'suggestions', 'today');
    // Ideas differ with the length of the talk: hearing the last words again brings others.
    const again = params.isRefresh ? Array<Message>(1 + ((used + 1) % 5)).fill(history.at(-1)!) : [];
    return db.together(() => {
      const list = suggestReplies(character.person, [...history, ...again], { young: isMinor(user) });
      charge(db, user.uid, 'suggestions');
      return { coins, total: free, surplus: Math.max(0, free - used - 1), list };
    });
  },
  postRecommendReplySelect() {},

  /** The character speaks first when the user is quiet. */
  postIceBreakerText({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    const chat = chatWith(db, user.uid, character.id) ?? openChat(db, user.uid, character.id, '');
    const history = historyBefore(db, chat, character, NEWEST);
    if (!mayBreakSilence(history)) return {};
    const opening = nextReply(character.person, history, 'Go on.', { seed: Date.now(), young: isMinor(user) });
    const { id, text } = addMessage(db, chat, { text: opening });
    return { messageType: 'text', message: text, messageId: id };
  },
});
