/*
 * Answers what the app asks around a chat: ideas for the next reply, a first word from the
 * character, a voice, and two settings. The handlers that concern a character begin with
 * `characterFor`, so that nothing is charged, opened or spoken before the character is found for
 * this user. Chats and settings are kept in the database under the user's `uid`, and nothing is
 * remembered here between requests.
 */
import { handlers } from '../core/handlers';
import { refuse } from '../core/refusal';
import { characterFor, isMinor } from '../store/characters';
import { chatWith, historyBefore, messageOf, openChat, say } from '../store/chats';
import { countedToday } from '../store/days';
import { setSetting, setting } from '../store/settings';
import { nextReply, suggestReplies } from '../world';
import { type Message, mayBreakSilence } from '../world/replies';
import { spoken } from './character';
import { charge, prices } from './prices';

/**
 * An upper bound beyond any real one, so that the history reaches to its newest message.
 */
const NEWEST = Number.MAX_SAFE_INTEGER;

export const chatToolHandlers = handlers({
  /** What the user might say next; a fresh look at the same moment brings other ideas. */
  getChatRecommendReplyList({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    charge(db, user.uid, 'suggestions');
    // Asking for ideas opens no chat. Without one, the character's opening line stands in as the
    // only message.
    const chat = chatWith(db, user.uid, character.id);
    const history: Message[] = chat
      ? historyBefore(db, chat, character, NEWEST)
      : [{ from: 'character', text: character.person.opening }];
    const { coins, free } = prices.suggestions;
    // A refresh adds one to five copies of the last message: with `used` at 7 it is 1 + 7 % 5 = 3.
    // The copies go only to `suggestReplies` and are not stored.
    const used = countedToday(db, user.uid, 'suggestions');
    // Ideas differ with the length of the talk: hearing the last words again brings others.
    const again = params.isRefresh ? Array<Message>(1 + (used % 5)).fill(history.at(-1)!) : [];
    return {
      coins,
      total: free,
      surplus: Math.max(0, free - used),
      list: suggestReplies(character.person, [...history, ...again]),
    };
  },
  postRecommendReplySelect() {},

  /** The character speaks first when the user is quiet. */
  postIceBreakerText({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    // Unlike the suggestions, this needs a chat to write into and opens one if there is none.
    const chat = chatWith(db, user.uid, character.id) ?? openChat(db, user.uid, character.id, '');
    const history = historyBefore(db, chat, character, NEWEST);
    if (!mayBreakSilence(history)) return {};
    // 'Go on.' is only a cue for `nextReply`; what `say` puts into the chat is the reply. The time
    // as seed lets the line differ from one call to the next.
    const { id, text } = say(db, chat, { text: nextReply(character.person, history, 'Go on.', { seed: Date.now() }) });
    return { messageType: 'text', message: text, messageId: id };
  },

  postGetVoice({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    // The result isn't used: the call is here for the error it may throw.
    if (params.messageId) messageOf(db, user, params.messageId);
    return {
      audioUrl: spoken(db, user.uid, character, params.content) || refuse('There is nothing to say aloud here'),
    };
  },

  /** Nothing until the user has said it. */
  getUserSetting({ db, user }) {
    // Three answers: false for minors whatever is stored, undefined while nothing is stored, and
    // otherwise whether it is '1'.
    const said = setting(db, user.uid, 'content_restriction');
    return { contentRestriction: isMinor(user) ? false : said === undefined ? undefined : said === '1' };
  },
  postUserSetting({ db, user, params }) {
    if (params.optionName !== 'content_restriction') refuse('There is no such setting');
    if (params.contentRestriction && isMinor(user)) refuse('This is for adults only');
    setSetting(db, user.uid, 'content_restriction', Number(params.contentRestriction));
  },
  toggleAutoPlay({ db, user }) {
    // A setting that was never stored counts as off, so the first toggle writes 1.
    setSetting(db, user.uid, 'auto_play', setting(db, user.uid, 'auto_play') === '1' ? 0 : 1);
  },
});
