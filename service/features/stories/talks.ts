/*
 * Lets a reader talk with the characters of a story and keeps every line under the round where it
 * was said. Both the streamed and the posted chat go through answer, which finds the story, player
 * and round, checks the message, and stores question and reply under one act id. The stream then
 * sends the reply in pieces and corrects the stored text if the pieces came out differently. The
 * list and the voice read the same rows back.
 */
import type { ChatRecord } from '#wire';
import { voiceOf } from '#world';
import { inDanger, type Message } from '#world/replies';
import { refuse } from '../../core/refusal';
import { thinking } from '../../model/rhythm';
import type { Account } from '../../store/accounts';
import { rememberedOf } from '../../store/chats';
import { did } from '../../store/counts';
import type { Database } from '../../store/Database';
import { isMinor } from '../../store/meeting';
import { once, wasDone } from '../../store/once';
import { playersOf, storyFor, type Tale } from '../../store/stories';
import { checkLength, checkMessage } from '../../store/words';
import { answers, type Call } from '../feature';
import { answerOf } from './answer';
import { playOf, readIn } from './plays';
import { say } from './texts';

interface Line {
  id: number;
  story: number;
  round: string;
  character: number;
  by_user: number;
  text: string;
  act_id: string;
}

export const talksStep = `
  /* What was said in free chats, each at a round of its story. */
  CREATE TABLE story_lines (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    uid INTEGER NOT NULL REFERENCES accounts ON DELETE CASCADE,
    story INTEGER NOT NULL REFERENCES all_stories ON DELETE CASCADE,
    round TEXT NOT NULL,
    character INTEGER NOT NULL,
    by_user INTEGER NOT NULL,
    text TEXT NOT NULL,
    /* The app's own id for what it sent. */
    act_id TEXT NOT NULL DEFAULT '',
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX lines_of_story ON story_lines (uid, story, id);
`;

type Asked = Pick<Call<'streamFreeChat'>, 'db' | 'user' | 'language' | 'actId'> & {
  params: Pick<Call<'streamFreeChat'>['params'], 'storyId' | 'characterId' | 'indexId' | 'message'>;
};

/**
 * Ids grow with each insert, so this order is the order in which things were said.
 */
const linesOf = (db: Database, { uid }: Account, { id }: Tale) =>
  db.all<Line>('SELECT * FROM story_lines WHERE uid = ? AND story = ? ORDER BY id', uid, Number(id));

/** Both lines are written down before the first word leaves: whatever happens to the app or to us, they aren't lost. */
function answer({ db, user, language, actId, params }: Asked) {
  const tale = storyFor(db, user, params.storyId);
  const player =
    playersOf(db, tale).find(({ person }) => person.id === params.characterId) ??
    refuse(say('Nobody of that name is in this story'));
  const character = Number(player.person.id);
  // An unknown round isn't refused: the talk is then held at the story's first round.
  const round = tale.rounds.find(({ id }) => id === params.indexId) ?? tale.rounds[0]!;
  /** The whole talk with them in this story, at whatever moments. */
  const talk = rememberedOf(linesOf(db, user, tale).filter(line => line.character === character)).map(
    ({ by_user, text }): Message => ({ from: by_user ? 'user' : 'character', text }),
  );
  const { message } = params;
  checkLength(message);
  // The danger check looks at the earlier talk together with the new message, and its result goes
  // into the check of the words, so a cry for help can be treated differently from other forbidden
  // text.
  checkMessage(message, inDanger([...talk, { from: 'user', text: message }]));

  // Set only when the callback below runs. For an act that was done before it stays undefined, and
  // the stored text is all there is to send.
  let composed: ReturnType<typeof answerOf> | undefined;
  const add = (text: string, byUser: boolean) =>
    db.one<Line>(
      `INSERT INTO story_lines (uid, story, round, character, by_user, text, act_id, created_at)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?) RETURNING *`,
      user.uid,
      Number(tale.id),
      round.id,
      character,
      Number(byUser),
      text,
      byUser ? actId : '',
      Date.now(),
    )!.id;
  const done = once({ db, user, actId }, () => {
    // The question is stored before the reply is composed, because its id is the seed for
    // answerOf.
    const asked = add(message, true);
    // The present round is moved to the end, whether it was read or not: with 1, 2, 3 read and a
    // talk at 2, the order is 1, 3, 2. Ids that the story no longer has drop out.
    const read = [...readIn(playOf(db, user, tale)).filter(id => id !== round.id), round.id].flatMap(
      id => tale.rounds.find(one => one.id === id) ?? [],
    );
    composed = answerOf({ tale, read, player, talk, message, seed: asked, young: isMinor(user), language });
    did(db, user.uid, 'story chat');
    return { asked, answered: add(composed.text, false) };
  });
  // Read back from the table so that a repeated request gets the reply that was stored the first
  // time.
  const { text } = db.one<Line>('SELECT * FROM story_lines WHERE id = ?', done.answered) ?? { text: '' };
  return { ...done, text, say: composed?.say };
}

const atOnce = async () => {};

export const talkAnswers = answers({
  async *streamFreeChat(call) {
    const { db, params } = call;
    // Who asks again, because the line broke, has waited already.
    const pause = wasDone(call) ? atOnce : call.pause;
    // From here both rows exist, so the pieces below can carry the id of the reply from the start.
    const { asked, answered, text, say } = answer(call);
    await thinking(pause);
    let said = '';
    // Without say, for a repeated request or a reply that has none, the stored text goes out as a
    // single piece.
    for await (const message of say?.(pause) ?? [text]) {
      said += message;
      yield { messageType: 'text', messageId: answered, message };
    }
    // Reached only when the stream ran to its end. If it breaks off earlier, the text stored by
    // answer remains.
    if (said.trim() !== text) db.run('UPDATE story_lines SET text = ? WHERE id = ?', said.trim(), answered);
    yield { messageType: 'last_message', messageId: asked, message: params.message };
  },
  postFreeChat(call) {
    // Whatever is posted is done once anyway.
    const { answered, text } = answer({ ...call, actId: '' });
    // The composed text is sent as stored; say is never run here, so there is nothing to correct
    // afterwards.
    return { messageId: answered, message: text };
  },

  getFreeChatList({ db, user, params }) {
    const tale = storyFor(db, user, params.storyId);
    const names = new Map(tale.cast.map(({ id, name }) => [Number(id), name]));
    const list: Record<string, { chatRecord: ChatRecord[] }> = {};
    for (const { id, act_id: actId, round, character, by_user, text: message } of linesOf(db, user, tale)) {
      list[round] ??= { chatRecord: [] };
      // The name comes from the story's cast; a character who isn't in it gets an empty sender,
      // but the line is still listed.
      const sender = by_user ? 'you' : (names.get(character) ?? '');
      list[round].chatRecord.push({ id, actId, roleId: String(character), sender, message });
    }
    return { list };
  },

  postGetStoryVoice({ db, user, params }) {
    // Only lines of this account that a character spoke qualify. Any other id leaves line
    // undefined, so no player is found and the request ends in the refusal below.
    const line = db.one<Line>(
      'SELECT * FROM story_lines WHERE id = ? AND uid = ? AND by_user = 0',
      params.messageId,
      user.uid,
    );
    const players = line ? playersOf(db, storyFor(db, user, line.story)) : [];
    const player = players.find(({ person }) => Number(person.id) === line?.character);
    const audioUrl = player && voiceOf(player.person.voice ?? player.person.id, line!.text);
    return { audioUrl: audioUrl || refuse(say('There is nothing to say aloud here')) };
  },
});
