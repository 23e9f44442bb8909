/*
 * Plays short chats through nextReply and checks which list a reply's lines came from, rather than
 * its exact wording, so lines can be reworded freely. Most cases use Amos; some run over the whole
 * cast, and one uses a character with no lines. The chat helper builds the history turn by turn
 * and from maps a reply back to list keys, while quoting, sums and suggestions are checked on
 * their results.
 */
import { describe, expect, it } from 'vitest';
import { type Person, people } from '../people';
import { holds, questionKind } from './lines';
import { ordinaryLines } from './ordinary';
import { nextReply } from './reply';
import { suggestReplies } from './suggest';
import { type Message, quoteFrom } from './understand';
import { plain } from './words';

const amos = people.find(({ name }) => name === 'Amos Whitlock')!;

/** Plays a chat and gives back the character's side. */
function chat(person: Person, ...messages: string[]): string[] {
  const history: Message[] = [{ from: 'character', text: person.opening }];
  // The arguments of push are evaluated first, so nextReply gets a history that ends before the
  // current user message, as it expects. The copy keeps the later push out of its view.
  for (const text of messages)
    history.push(
      { from: 'user', text },
      { from: 'character', text: nextReply(person, history.slice(), text, { seed: 1 }) },
    );
  // Dropping the opening makes index n the reply to message n.
  return history
    .filter(({ from }) => from === 'character')
    .slice(1)
    .map(({ text }) => text);
}
/**
 * A reply can join lines from two lists, so this may give several keys. It gives none when the
 * reply uses no line of the person's own.
 */
const from = (person: Person, reply: string) =>
  Object.keys(person.lines).filter(key => person.lines[key]!.some(line => holds(reply, line)));

describe('replies', () => {
  it.each([
    ['who are you?', 'whoAreYou'],
    ['wats ur name', 'whoAreYou'],
    ['hey, how r u', 'howAreYou'],
    ['ur an idiot', 'insult'],
    ['Ok, I should go to bed', 'goodbye'],
    ['my grandma died on tuesday', 'userSad'],
    ["i'm not great with heights", 'anything'],
    ["i've got a big exam tomorrow", 'work'],
    ['i got the job!!', 'userHappy'],
    ['adelante', 'goOn'],
    ['lanjut', 'goOn'],
    ['続けて', 'goOn'],
    ['계속', 'goOn'],
    ['继续', 'goOn'],
    ['أكمل', 'goOn'],
    ['*touches the wall*', 'goOn'],
  ])('takes %j for %s', (text, key) => expect(from(amos, chat(amos, text)[0]!)).toContain(key));

  // An empty quote means nothing fit to repeat; toStatement then skips its lines with {quote}.
  it.each([
    ['So I went to the dentist, and she remembered that I once ate a whole crayon.', 'I once ate a whole crayon'],
    ["what's the capital of france?", ''],
    ['no hablo mucho', 'No hablo mucho'],
    ['i think i hate mondays lol', 'I hate mondays'],
    ['the best thing about my', ''],
  ])('quotes %j as %j', (text, quote) => expect(quoteFrom(text, false)).toBe(quote));

  it('says no line twice in fifty messages, and asks no two questions of a kind outside the scene', () => {
    const dull = [
      'lol',
      'ok',
      'i like trains',
      'why?',
      'no',
      "you're cute",
      "what's that",
      '*waits*',
      'tell me more',
      'i had soup with my brother',
    ];
    for (const person of people) {
      // 7 shares no factor with 10, so the order runs 0, 7, 4, 1 and so on through all ten
      // messages before repeating. 25 turns make fifty messages.
      const replies = chat(person, ...Array.from({ length: 25 }, (_, turn) => dull[(turn * 7) % dull.length]!));
      for (const line of Object.values(person.lines).flat())
        expect(replies.filter(reply => holds(reply, line)).length, line).toBeLessThan(2);
      // Since the first reply is sliced off, index 0 here is the second reply and `before` points
      // at the one preceding it.
      replies.slice(1).forEach((reply, before) => {
        if (questionKind(reply) && !from(person, reply).includes('goOn'))
          expect(questionKind(reply), reply).not.toBe(questionKind(replies[before]!));
      });
    }
  });

  it('stays with somebody who grieves until they turn to something else, and answers danger plainly', () => {
    const plainly = chat(amos, 'i want to die', 'im serious', 'thanks i guess');
    expect(plainly[0]).toContain('emergency');
    // Crisis answers must come from outside his own lines, also on the two later turns, where
    // grieving still holds.
    expect(plainly.flatMap(reply => from(amos, reply))).toEqual([]);
    // Grieving ends on a question without "I" or "my", or on a key outside stillSad, such as
    // userBored.
    const replies = chat(amos, 'my dog died', 'he was fourteen', "i don't know", 'can we talk about something else');
    expect(
      replies
        .slice(0, 3)
        .flatMap(reply => from(amos, reply))
        .filter(key => key !== 'userSad'),
    ).toEqual([]);
    expect(from(amos, replies[3]!)).toContain('userBored');
  });

  it('never flirts with somebody who says that they are young', () => {
    const replies = chat(
      amos,
      "i'm 15",
      "you're cute",
      'would you go on a date with me?',
      '*takes your hand*',
      'i love you',
    );
    // The first reply answers the age itself, so the check starts with the second.
    for (const reply of replies.slice(1))
      expect(
        plain.young!.some(line => reply.includes(line)),
        reply,
      ).toBe(true);
  });

  it.each([
    ['I have a cat though', 'theirPet'],
    ['*hugs you*', 'hug'],
    ["I'm back!", 'returned'],
    ['Did that really happen?', 'reallySo'],
  ])('answers %j as what it is', (text, key) => {
    expect(ordinaryLines[key]!.some(line => chat(amos, 'hi', text)[1]!.includes(line))).toBe(true);
  });

  it('does small sums', () => expect(chat(amos, "what's 12 times 12?")[0]).toMatch(/^144\./));

  it('lets somebody without lines of their own carry a long chat', () => {
    // With no lines here, whatever he says must come from the shared lists.
    const made = { ...amos, name: 'Lucan', introduction: 'Runs a night bakery.', examples: [], lines: {} };
    const told = [
      'who are you?',
      'lol',
      'i like trains',
      '*sits down*',
      'why?',
      "what's that?",
      'go on',
      'my brother called',
      'are you happy?',
      'ok',
    ];
    const replies = chat(made, ...Array.from({ length: 60 }, (_, turn) => told[(turn * 7) % told.length]!));
    expect(replies[0]).toMatch(/Lucan/);
    // A brace left over would be an unfilled placeholder such as {self}.
    for (const reply of replies) expect(reply).toMatch(/^[^{}]{4,}$/);
    // Sixty replies may hold at most nine repeats.
    expect(new Set(replies).size).toBeGreaterThan(50);
  });

  it('remembers a name, and gives another answer when asked again', () => {
    expect(chat(amos, 'my name is Dana', 'lol', "what's my name?")[2]).toContain('Dana');
    const history: Message[] = [{ from: 'character', text: amos.opening }];
    const first = nextReply(amos, history, 'go on', { seed: 1 });
    // Seed and history are the same, so only `regenerate` can change the answer.
    expect(nextReply(amos, history, 'go on', { seed: 1, regenerate: [first] })).not.toBe(first);
  });

  it('suggests an answer, an action and a turn that the character understands', () => {
    for (const person of people) {
      const history: Message[] = [
        { from: 'character', text: person.opening },
        { from: 'user', text: 'hi' },
        { from: 'character', text: 'Tea or coffee?' },
      ];
      const [answer, action, turn] = suggestReplies(person, history);
      expect(answer).toMatch(/one|Both/);
      expect(action).toMatch(/^\*.+\*$/);
      // Landing in 'question', the fallback list of toQuestion, would mean the suggested turn
      // wasn't recognised.
      expect(from(person, nextReply(person, history, turn!, { seed: 1 }))).not.toContain('question');
      const opening = history.slice(0, 1);
      // The last message is the same in both, so the suggestions must also depend on what came
      // before.
      expect(suggestReplies(person, [...opening, ...opening])).not.toEqual(suggestReplies(person, opening));
    }
  });
});
