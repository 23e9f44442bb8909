/*
 * Turns a request for an answer into stored messages and a stream of lines. A request first goes
 * to a new reply, another version of an old one, or a character's thoughts; each charges, composes
 * and writes inside `once`, and speaks only afterwards. Since `once` hands back the ids and
 * balance of an act already done, a repeated request reads out the stored text instead of paying
 * and composing again. Previews follow the same path but keep their talk out of the messages
 * table.
 */
import { grieving, inDanger, type Message } from '#world/replies';
import { refuse } from '../../core/refusal';
import { thinking } from '../../model/rhythm';
import { totalUnread } from '../../store/announcements';
import { type Character, characterFor } from '../../store/characters';
import {
  addMessage,
  type Chat,
  chatWith,
  historyBefore,
  messageOf,
  openChat,
  type Said,
  stillThere,
} from '../../store/chats';
import { did, timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { isMinor } from '../../store/meeting';
import { once, wasDone } from '../../store/once';
import { charge, rewards } from '../../store/prices';
import { setting } from '../../store/settings';
import { somebody } from '../../store/somebody';
import { checkLength, checkMessage } from '../../store/words';
import { answers, type Call } from '../feature';
import { type Composed, compose, composeThoughts, partsOf } from './compose';
import { modelOf } from './models';
import { answered, standing, told, wordsOf } from './speaking';
import { say } from './texts';
import { talkOfTrial, triedOut } from './trying';

/** Now and then two replies come, and the user keeps one. */
const OFFER_EVERY = 12;

type Asked = Call<'streamAiChat'>;
/** A message, however its answer travels. */
type Sent = Omit<Asked, 'params'> & { params: Pick<Asked['params'], 'message' | 'modelId' | 'sessionId'> };

const atOnce = async () => {};

export const replyAnswers = answers({
  async *streamAiChat(asked) {
    // Who asks again, because the line broke, has waited already.
    const call = wasDone(asked) ? { ...asked, pause: atOnce } : asked;
    const { db, user, params } = call;
    const character = characterFor(db, user, params.characterId);
    // The message id decides the way: an answer's id asks for another version of it, the id of a
    // user's message asks for the answer it lacks, and 0 means a new message.
    const old = params.messageId > 0 ? messageOf(db, user, params.messageId) : undefined;
    // The message may be the user's own and still belong to the chat with another character, whose
    // history would then be mixed into this one.
    if (old && old.character !== character.id) refuse(say('This message can’t be written again'));
    // Nobody here has clips: an empty one says so.
    if (params.isVideo !== undefined && !params.message) yield { messageType: 'video', messageId: 0 };
    else if (old && !old.by_user) yield* anotherReply(call, character, old);
    else if (params.isInnerMonologue) yield* thoughts(call, character);
    else yield* reply(call, character, old);
  },

  /** Asks for an answer that got lost: the one that was given, or a first one. */
  async aiChat(call) {
    const { db, user, params } = call;
    const character = characterFor(db, user, params.characterId);
    // Finds an answer only if the user's newest message has this very text. After 'Hello' and 'Are
    // you there?', asking 'Hello' finds nothing and gets a new reply.
    const lost = () =>
      db.one<Said>(
        `SELECT answer.* FROM chats
         JOIN messages AS asked ON asked.id = (SELECT MAX(id) FROM messages WHERE chat = chats.id AND by_user = 1)
         JOIN messages AS answer ON answer.chat = chats.id AND answer.id > asked.id
         WHERE uid = ? AND character = ? AND asked.text = ? ORDER BY answer.id`,
        user.uid,
        character.id,
        params.message,
      );
    // A generator does nothing until it is drawn from, so the loop runs it to the end and drops
    // its lines. The pause that returns at once keeps the caller from waiting for the rhythm of
    // speech.
    if (!lost()) for await (const _ of reply({ ...call, actId: '', pause: atOnce }, character));
    // Read again after the loop, because the stored text may have changed while the reply was
    // spoken.
    const { id, text } = lost()!;
    return { message: text, message_id: id, regenerate: true };
  },

  /** Keeps one of two replies. */
  postAiMessageResponse({ db, user, params }) {
    const chosen = messageOf(db, user, params.messageId);
    // The one that isn't chosen is gone: this one was.
    if (chosen.kind !== 'offer') return;
    // The chosen one must stop being an offer before the next statement, which deletes the offers
    // that remain in the chat.
    db.run(`UPDATE messages SET kind = 'text' WHERE id = ?`, chosen.id);
    db.run(`DELETE FROM messages WHERE chat = ? AND kind = 'offer'`, chosen.chat);
  },

  async *streamAiChatForPreview(call) {
    const { db, user, params, pause } = call;
    checkLength(params.message);
    // Judged before the words are checked, since the check depends on it. Only the new message
    // counts here, while a real chat looks at the whole talk.
    const isHurt = inDanger([saidNow(params.message)]);
    checkMessage(params.message, isHurt);
    const person = triedOut(params);
    const talk = talkOfTrial(user.uid, person);
    const { price, name: style } = modelOf(params.modelId);
    // The seed is kept with the act, so a repeated request composes from the same seed and sends
    // the same ids.
    const { seed, balance } = once(call, () => ({
      seed: Date.now(),
      balance: isHurt ? undefined : charge(db, user.uid, price, style),
    }));
    // The new message is passed beside the talk, so it may be added to the talk only after
    // composing; otherwise it would be there twice.
    const composed = compose({ person }, talk, params.message, manner(call, seed));
    talk.push(saidNow(params.message), { from: 'character', text: composed.text });
    // No row gives an id here, so one is made from the clock: 1700000123456 becomes 123456, and
    // the question gets 123455, one less, as if it had come before.
    const id = seed % 1e9;
    await thinking(pause);
    for await (const message of composed.say(pause)) yield { messageType: 'text', messageId: id, message };
    if (balance !== undefined) yield { messageType: 'balance', balance };
    yield { messageType: 'last_message', messageId: id - 1, message: params.message };
  },
});

const saidNow = (text: string): Message => ({ from: 'user', text });

/**
 * Just the fields that real chats and previews have in common, so that both can use `manner`.
 */
type Manner = Pick<Sent, 'user' | 'language'> & { params: Pick<Sent['params'], 'modelId'> };

const manner = ({ user, params, language }: Manner, seed: number) => ({
  modelId: params.modelId,
  seed,
  young: isMinor(user),
  language,
});

/**
 * Everything is written down before the first word leaves: whatever happens to the app or to us, it isn't lost. `waiting`
 * is what the user said already and has no answer to.
 */
async function* reply(call: Sent, character: Character, waiting?: Said) {
  const { db, user, params, pause } = call;
  const { modelId, sessionId } = params;
  // For a message that waits for its answer the stored text counts, not what the app sent along
  // with its id.
  const message = waiting?.text ?? params.message;
  checkLength(message);
  // Only looks for the chat and doesn't open one, so a message refused by the checks below leaves
  // no empty chat behind.
  const known = chatWith(db, user.uid, character.id);
  const talk = known ? historyBefore(db, known, character, waiting?.id ?? Number.MAX_SAFE_INTEGER) : [];
  // A cry for help is never refused, whatever words it needs, and costs nothing.
  const isHurt = inDanger([...talk, saidNow(message)]);
  checkMessage(message, isHurt);

  const { price, name } = modelOf(modelId);
  /** Nobody, when it was done before. */
  let composed: Composed[] = [];
  const { balance, ...done } = once(call, () => {
    // Paid before anything is written: without enough coins the act ends here and no question is
    // kept.
    const balance = isHurt ? undefined : charge(db, user.uid, price, name);
    const chat = openChat(db, user.uid, character.id, sessionId);
    // Anything after the waiting message means that the talk has gone on, and a second answer
    // would land in the wrong place.
    if (waiting && db.one('SELECT 1 FROM messages WHERE chat = ? AND id > ?', chat.id, waiting.id))
      refuse(say('This message can’t be written again'));
    // Must come before the new answers are added and the history is read. It works on all offers
    // of the chat, so later it would delete one of the new pair, and both old replies would be in
    // the history.
    settleOffer(db, chat);
    const asked = waiting ?? addMessage(db, chat, { text: message, byUser: true, act_id: call.actId });
    const history = historyBefore(db, chat, character, asked.id);
    // The history ends before the question, which is passed on its own. Its id is the seed.
    const first = compose(character, history, message, manner(call, asked.id));

    const inParts = setting(db, user.uid, 'parts', character.id) === '1';
    const before = history.filter(({ from }) => from === 'user').map(({ text }) => text);
    // With 12 and 4 this is true after 8, 20 or 32 earlier messages of the user. Answers in parts
    // are never offered in pairs, and nobody who grieves is asked to choose.
    const mayOffer = !inParts && before.length % OFFER_EVERY === OFFER_EVERY - 4 && !grieving([...before, message]);
    const other = mayOffer
      ? compose(character, history, message, { ...manner(call, asked.id), earlier: [first.text] })
      : first;
    // Two ways to say that it makes 51 are no choice.
    composed = beginning(other) === beginning(first) ? [first] : [first, other];
    // The rows are written whole now and their ids go into the result, which is how a repeated
    // request finds them.
    const answers = inParts
      ? partsOf(first.text).map(part => addMessage(db, chat, { ...part, part: 1 }))
      : composed.map(({ text }) => addMessage(db, chat, { text, kind: composed.length > 1 ? 'offer' : 'text' }));
    did(db, user.uid, 'chat');
    // This message is already counted by the line above. Equality, not "at least", makes the task
    // done at one message of the day and not at those after it.
    const isTaskDone = timesDone(db, user.uid, 'chat', 'today') === rewards.messages;
    // Unread until it has been written out before somebody's eyes.
    db.run('UPDATE chats SET unread = unread + 1 WHERE id = ?', chat.id);
    return { balance, isTaskDone, asked: asked.id, answers: answers.map(({ id }) => id) };
  });

  // Read from the table for first and repeated requests alike. In a repeated one `composed` is
  // empty, and the words then come from these rows.
  const answers = standing(db, done.answers);
  await thinking(pause);
  yield* answered(call, answers, composed);
  if (balance !== undefined) yield { messageType: 'balance', balance } as const;
  if (done.isTaskDone) {
    const taskKey = 'daily_chat_role_round_10';
    yield { messageType: 'daily_chat_role_round', taskKey, taskReward: rewards.tasks[taskKey], taskName: '' } as const;
  }
  yield { messageType: 'last_message', messageId: done.asked, message } as const;
  // Reached only when the caller draws the stream to its end, even if the app has left. Speaking
  // changes the texts in `answers` and may add or remove parts, so the push must be built
  // afterwards to carry the final words.
  arrived(call, character, answers);
}

/**
 * '51, of course.' and '51! Easy.' both begin with '51', so only the first is kept. Without a
 * second reply the two are the same object, which gives one answer too.
 */
const beginning = ({ text }: Composed) => text.split(/[,.!?]/, 1)[0];

/** The first of two replies stands when the user just goes on. */
function settleOffer(db: Database, chat: Chat) {
  const first = db.one<Said>(`SELECT * FROM messages WHERE chat = ? AND kind = 'offer' ORDER BY id`, chat.id);
  if (!first) return;
  // The first offer becomes a plain text before the rest are deleted, or it would go with them.
  db.run(`UPDATE messages SET kind = 'text' WHERE id = ?`, first.id);
  db.run(`DELETE FROM messages WHERE chat = ? AND kind = 'offer'`, chat.id);
}

/** Read when the app was there to the end; else its user hears of it. */
function arrived({ db, user, isHeard, pushes }: Sent, character: Character, answers: Said[]) {
  const chat = chatWith(db, user.uid, character.id);
  if (!chat) return;
  if (isHeard()) {
    // Clears the whole count, not just this reply: whoever heard it had the chat open.
    db.run('UPDATE chats SET unread = 0 WHERE id = ?', chat.id);
    return;
  }
  const { name, avatar } = somebody(character);
  pushes.send(user.uid, {
    title: name,
    body: answers.map(({ text }) => text).join(' '),
    image: avatar,
    data: { type: 'character', sourceId: String(character.id) },
    totalUnreadCount: totalUnread(db, user),
  });
}

/**
 * Rewrites the old answer in its own row, so its id and its place in the chat stay, and the texts
 * it had before are collected in `earlier`.
 */
async function* anotherReply(call: Asked, character: Character, old: Said) {
  const { db, user, params, pause } = call;
  const chat = chatWith(db, user.uid, character.id)!;
  // The nearest message of the user before the answer. There is none when the character spoke
  // first; the history then ends at the old answer and the message is empty.
  const asked = db.one<Said>(
    'SELECT * FROM messages WHERE chat = ? AND id < ? AND by_user = 1 ORDER BY id DESC LIMIT 1',
    chat.id,
    old.id,
  );
  let composed: Composed | undefined;
  const { balance } = once(call, () => {
    const earlier = [...(JSON.parse(old.earlier) as string[]), old.text];
    const history = historyBefore(db, chat, character, asked?.id ?? old.id);
    // The seed grows with each new version: for row 7 the first gets 8 and the second 9. The
    // earlier texts go along so that the reply can differ from them.
    composed = compose(character, history, asked?.text ?? '', { ...manner(call, old.id + earlier.length), earlier });
    db.run('UPDATE messages SET text = ?, earlier = ? WHERE id = ?', composed.text, JSON.stringify(earlier), old.id);
    // What the app repeats by itself, after an empty answer, is free: once for each reply.
    const isFree = (params.retry && earlier.length === 1) || inDanger([...history, saidNow(asked?.text ?? '')]);
    return { balance: isFree ? undefined : charge(db, user.uid, 'retry') };
  });
  await thinking(pause);
  // Words are sent only for an answer that is still in the list, so one deleted during the pause
  // is not spoken.
  for (const said of stillThere(db, [old.id])) yield* told(said, wordsOf(call, said, composed));
  if (balance !== undefined) yield { messageType: 'balance', balance } as const;
  if (asked) yield { messageType: 'last_message', messageId: asked.id, message: asked.text } as const;
}

/** What the character thinks and doesn't say. */
async function* thoughts(call: Asked, character: Character) {
  const { db, user, params, pause } = call;
  let composed: Composed | undefined;
  const { id, balance } = once(call, () => {
    const chat = openChat(db, user.uid, character.id, params.sessionId);
    const history = historyBefore(db, chat, character, Number.MAX_SAFE_INTEGER);
    const balance = inDanger(history) ? undefined : charge(db, user.uid, 'thoughts');
    // Thoughts answer the talk as it stands, with no new message from the user. That is why no
    // closing line with a question's id follows, and the unread count isn't touched.
    composed = composeThoughts(character.person, history, manner(call, chat.id));
    return { balance, id: addMessage(db, chat, { text: composed.text, kind: 'thoughts' }).id };
  });
  await thinking(pause);
  for (const said of stillThere(db, [id]))
    for await (const message of wordsOf(call, said, composed))
      yield { messageType: 'text', messageId: id, message, isInnerMonologue: true } as const;
  if (balance !== undefined) yield { messageType: 'balance', balance } as const;
}
