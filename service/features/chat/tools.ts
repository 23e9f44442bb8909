/*
 * Offers two helps for a talk that has stalled: lines the user could say next, and a first word
 * from the character. Both compose before they enter `once`, so charging or storing happens only
 * when the text is ready. Because time passes while composing, the icebreaker looks at the history
 * again before it writes.
 */
import { nextReply, suggestReplies } from '#world';
import { inDanger, type Message, mayBreakSilence } from '#world/replies';
import { characterFor } from '../../store/characters';
import { addMessage, chatWith, historyBefore, openChat } from '../../store/chats';
import { timesDone } from '../../store/counts';
import { isMinor } from '../../store/meeting';
import { once } from '../../store/once';
import { charge, prices } from '../../store/prices';
import { answers } from '../feature';
import { composeShort } from './compose';

const NEWEST = Number.MAX_SAFE_INTEGER;

const next =
  'Leave your part for a moment. Write three things that they might say next, in their words, each short and on a line of its own: an answer, something they do between *stars*, a question.';
/**
 * Takes off a leading number or dash and any double quotes: `1. "Good evening"` becomes `Good
 * evening`. Empty lines are dropped, so the result can be counted.
 */
const linesOf = (text: string) =>
  text
    .split('\n')
    .map(line => line.replace(/^\s*(?:\d[.)]|[-•])\s*|["“”]/g, '').trim())
    .filter(Boolean);

export const toolAnswers = answers({
  /** What the user might say next; a fresh look at the same moment brings other ideas. */
  async getChatRecommendReplyList(call) {
    const { db, user, params, language } = call;
    const character = characterFor(db, user, params.roleId);
    const { person } = character;
    const chat = chatWith(db, user.uid, character.id);
    // Before the first word there is no chat, and the character's opening stands in for the
    // history.
    const history: Message[] = chat
      ? historyBefore(db, chat, character, NEWEST)
      : [{ from: 'character', text: person.opening }];
    const { coins, free } = prices.suggestions;
    // Read before this request is charged, so it counts only the earlier ones.
    const used = timesDone(db, user.uid, 'suggestions', 'today');
    // Ideas differ with the length of the talk: hearing the last words again brings others.
    const again = params.isRefresh ? Array<Message>(1 + ((used + 1) % 5)).fill(history.at(-1)!) : [];
    const young = isMinor(user);
    const ideas = suggestReplies(person, [...history, ...again], { young });
    const text = await composeShort(person, history, {
      ask: next,
      written: ideas.join('\n'),
      // A text with too many or too few lines doesn't fit, since the app gets one suggestion for
      // each line.
      fits: text => linesOf(text).length === ideas.length,
      young,
      language,
    });
    const list = linesOf(text);
    return once(call, () => {
      // In danger the ideas cost nothing and use up none of the free ones.
      if (inDanger(history)) return { coins: 0, total: free, surplus: Math.max(0, free - used), list };
      charge(db, user.uid, 'suggestions');
      // One less for the request just charged: with 5 free and 2 used, 2 are left. It stays at 0
      // once they are used up.
      return { coins, total: free, surplus: Math.max(0, free - used - 1), list };
    });
  },
  postRecommendReplySelect() {},

  /** The character speaks first when the user is quiet. */
  async postIceBreakerText(call) {
    const { db, user, params, language } = call;
    const character = characterFor(db, user, params.roleId);
    const chat = chatWith(db, user.uid, character.id) ?? openChat(db, user.uid, character.id, '');
    // A function, not a value, so that each call sees what has been said in the meantime.
    const history = () => historyBefore(db, chat, character, NEWEST);
    if (!mayBreakSilence(history())) return {};
    const young = isMinor(user);
    const text = await composeShort(character.person, history(), {
      ask: 'They have been quiet for a while. Make it easy for them to go on, in one or two short sentences.',
      written: nextReply(character.person, history(), 'Go on.', { seed: Date.now(), young }),
      young,
      language,
    });
    // A repeated request gets the line that was stored, and the character doesn't speak twice.
    return once(call, () => {
      // They may have spoken meanwhile.
      if (!mayBreakSilence(history())) return {};
      const { id } = addMessage(db, chat, { text });
      return { messageType: 'text', message: text, messageId: id };
    });
  },
});
