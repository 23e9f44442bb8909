/*
 * Plays whole chats through `nextReply` with a fixed seed and checks what the character says by
 * where the line comes from. `chat` builds the history turn by turn, and `from` leads a reply back
 * to the subjects whose lines it holds, so a test can name a subject instead of a wording. Other
 * tests call `understand`, `quoteFrom` and `saidBack` directly, or look at thoughts and
 * suggestions. Several loop over all `people`, so a new character has to meet their conditions
 * too.
 */
import { describe, expect, it } from 'vitest';
import { knownBy } from '../knows';
import { type Person, people } from '../people';
import { holds } from './lines';
import { quoteFrom, saidBack } from './quoting';
import { nextReply } from './reply';
import { openingThoughts, suggestReplies } from './suggest';
import { type Message, understand } from './understand';

const amos = people.find(({ name }) => name === 'Amos Whitlock')!;

/** Plays a chat and gives back the character's side. */
function chat(person: Person, ...messages: string[]): string[] {
  const history: Message[] = [{ from: 'character', text: person.opening }];
  // `nextReply` is evaluated before `push` adds anything, so its history ends with the character's
  // last line and the new message comes in only as `text`. The copy keeps it apart from the array
  // that grows here.
  for (const text of messages)
    history.push(
      { from: 'user', text },
      { from: 'character', text: nextReply(person, history.slice(), text, { seed: 1 }) },
    );
  return history
    .filter(({ from }) => from === 'character')
    .slice(1)
    .map(({ text }) => text);
}
/** The subjects that a reply's line stands under. */
const from = (person: Person, reply: string) =>
  Object.entries({ ...knownBy(person)?.told, ...person.lines })
    .filter(([key, lines]) => key !== 'gesture' && lines.some(line => holds(reply, line)))
    .map(([key]) => key);

describe('replies', () => {
  // Each text comes third, after "hi" and "ok", and index 2 is its answer; the first message could
  // be met by the lines prepared for the opening.
  it.each([
    ['who are you?', 'whoAreYou'],
    ['hey, how r u', 'howAreYou'],
    ['do u have any pets', 'yourPets'],
    ['im in love with you', 'loved'],
    ['*hugs you*', 'hug'],
    ['ur an idiot', 'insult'],
    ['Ok, I should go to bed', 'goodbye'],
    ['i got the job!!', 'userHappy'],
    ["i'm a nurse", 'theirJob'],
    ['i had a fihgt with my sister', 'quarrel'],
    ['estoy muy triste', 'userSad'],
  ])('answers %j with the character’s own line on it', (text, key) =>
    expect(from(amos, chat(amos, 'hi', 'ok', text)[2]!)).toContain(key),
  );

  it('hears what answers their first words, and what people ask just them, also in other words', () => {
    for (const person of people) {
      const { opening, asked } = knownBy(person)!;
      const [option] = opening.options;
      expect(option!.says, person.name).toContain(chat(person, `um, ${option!.cues[0]}`)[0]);
      const { also, says } = asked[3]!;
      expect(says, `${person.name}: ${also[0]}`).toContain(chat(person, 'hi', also[0]!)[1]);
    }
  });

  it.each([
    ['go on', 'goOn'],
    ['wdym', ''],
    ['lol ok', 'laughed'],
    ['i take your hand', ''],
    ['never mind the weather', ''],
  ])('takes %j for small talk only when it is: %j', (text, chatter) => expect(understand(text).chatter).toBe(chatter));

  it.each([
    ['So I went to the dentist, and she remembered that I once ate a whole crayon.', 'I once ate a whole crayon'],
    ["what's the capital of france?", ''],
    ['i think i hate mondays lol', 'I hate mondays'],
    ['the best thing about my', ''],
  ])('quotes %j as %j', (text, quote) => expect(quoteFrom(text)).toBe(quote));

  it.each([
    ['i was late for my own party', 'you were late for your own party'],
    ['so my boss yelled at me lol', 'your boss yelled at you'],
    ["I'm moving to Leeds", "you're moving to Leeds"],
    ['got a wife and 2 kids', "you've got a wife and 2 kids"],
    ['do you think so', ''],
  ])('says %j back as %j', (text, back) => expect(saidBack(text)).toBe(back));

  it('answers what the app suggests first, and a hello, with what was written for it', () => {
    for (const person of people)
      for (const text of ['hey', ...person.suggestions]) {
        const [reply] = chat(person, text);
        const prepared = [
          ...person.examples.map(({ character }) => character),
          ...knownBy(person)!.opening.options.flatMap(({ says }) => says),
        ];
        expect(
          prepared.some(line => holds(reply!, line)),
          `${person.name}: ${text}: ${reply}`,
        ).toBe(true);
      }
  });

  it('goes on where the last line left off', () => {
    const [story, more] = chat(amos, 'tell me a story', 'what happened next?');
    // The mark ‖ parts a line into turns. `toBe` wants the second part exactly, so the stories and
    // questions that this seed can reach need one, and nothing may be put before it.
    const told = amos.lines.story!.find(line => holds(story!, line))!;
    expect(more).toBe(told.split(' ‖ ')[1]);
    const [question, answer] = chat(amos, 'ask me something', 'hmm, the kettle');
    expect(answer).toBe(amos.lines.ask!.find(line => holds(question!, line))!.split(' ‖ ')[1]);
  });

  it('remembers names, places and what was told', () => {
    const messages = ['im dana', 'i work as a nurse', 'my cat is called Biscuit', 'i failed my driving test', 'lol'];
    const ask = (question: string) => chat(amos, ...messages, question).at(-1);
    expect(ask("what's my name?")).toContain('Dana');
    expect(ask('do you remember my cats name')).toContain('Biscuit');
    expect(ask('do you remember what my job is?')).toContain('a nurse');
    expect(ask('what did i tell you about my test?')).toContain('you failed your driving test');
    expect(ask("what's my sister's name?")).not.toMatch(/Dana|Biscuit/);
  });

  it.each(['*continue*', '*続ける*', '*Continuar*', '*أكمل*', 'adelante', '继续', 'go on'])(
    'moves the scene at %j',
    text => {
      const [first, next] = chat(amos, text, text);
      // `toContain` leaves room for a word in the user's language, which `nextReply` can put
      // before the line. The same text sent again has to give the second turn of the scene, not
      // the first.
      expect(first).toContain(amos.lines.goOn![0]);
      expect(next).toContain(amos.lines.goOn![1]);
    },
  );

  it('says nothing twice, and leaves no hole open', () => {
    const dull = ['lol', 'ok', 'i like trains', 'why?', 'no', "you're cute", "what's that", '*waits*', 'tell me more'];
    dull.push('i had soup with my brother', 'do you have kids?', 'hmm', 'im tired', 'what should i do');
    for (const person of people) {
      // Fourteen messages with a step of 5, which shares no factor with 14, run through all of
      // them before starting over: 0, 5, 10, 1, 6 and so on. The 28 turns send each one twice.
      const replies = chat(person, ...Array.from({ length: 28 }, (_, turn) => dull[(turn * 5) % dull.length]!));
      expect(
        replies.filter((reply, at) => replies.indexOf(reply) < at),
        person.name,
      ).toEqual([]);
      for (const reply of replies) expect(reply).toMatch(/^[^{}‖]{2,}$/);
    }
  });

  it('stays with somebody who grieves until they turn to something else', () => {
    const replies = chat(amos, 'my dog died', 'he was fourteen', 'thanks', 'can we talk about something else');
    expect(from(amos, replies[0]!)).toContain('userSad');
    expect(replies.slice(1, 3).flatMap(reply => from(amos, reply))).not.toContain('goOn');
    expect(from(amos, replies[3]!)).toContain('stop');
  });

  it('answers danger with plain help, and offers neither a scene nor a thought', () => {
    const [first, next] = chat(amos, 'i want to die', 'tell me a story');
    expect(first).toContain('emergency number');
    // The second reply stands under none of the character's subjects, although a story was asked
    // for: the help check sees all earlier messages and comes before any other answer.
    expect(from(amos, next!)).toEqual([]);
  });

  it.each([
    ['hola', '¡Hola!'],
    ['こんにちは', 'こんにちは'],
    ['你好', '你好'],
    ['مرحبا', 'أهلًا'],
  ])('greets %j in its language, then in their own words', (text, hello) => {
    const [reply] = chat(amos, text);
    expect(reply).toContain(hello);
    expect([amos.examples[0]!.character, ...amos.lines.howAreYou!].some(line => holds(reply!, line))).toBe(true);
  });

  it('never flirts with somebody who says that they are young, and stays decent with everybody', () => {
    const advances = ["you're cute", 'would you go on a date with me?', '*takes your hand*', 'i love you'];
    // `slice(1)` leaves out the answer to the age. An empty list means that a reply holds none of
    // the character's own lines.
    for (const reply of chat(amos, "i'm 15", ...advances).slice(1)) expect(from(amos, reply), reply).toEqual([]);
    expect(from(amos, chat(amos, 'take off your clothes')[0]!)).toEqual([]);
  });

  it('thinks nothing tender of the young, and puts nothing tender into their mouths', () => {
    const history: Message[] = [];
    for (let turn = 0; turn < 60; turn++) {
      history.push({ from: 'user', text: ['i love you', '*takes your hand*', 'ok', 'why?'][turn % 4]! });
      const thought = openingThoughts(amos, history, { young: true });
      history.push({ from: 'character', text: `*${thought}*` });
      for (const text of [thought, ...suggestReplies(amos, history, { young: true })])
        expect(text).not.toMatch(/\b(?:love|closer|warmer|if they mean it)\b/);
    }
  });

  it('plays: a number that stays the same, a riddle with an answer', () => {
    const tips = Array.from({ length: 20 }, (_, tip) => String(tip + 1));
    const replies = chat(amos, 'guess a number', ...tips).slice(1);
    const hit = replies.findIndex(reply => reply.includes('How did you do that'));
    // Guesses count up from 1, so a number that stays put gives only "Higher." before the hit: 7
    // would be met at index 6, after six of them. Without a hit in 20, the index is -1 and
    // `Array(-1)` throws.
    expect(replies.slice(0, hit)).toEqual(Array(hit).fill('Higher.'));
    expect(chat(amos, 'tell me a riddle', 'i give up')[1]).toMatch(/You'll be cross/);
    expect(chat(amos, "what's 12*12", 'capital of japan?')).toEqual([
      expect.stringContaining('144'),
      expect.stringContaining('Tokyo'),
    ]);
  });

  it('lets somebody without lines of their own carry a long chat', () => {
    const made = { ...amos, name: 'Lucan', introduction: 'Runs a night bakery.', examples: [], lines: {} };
    const talk = ['who are you?', 'lol', 'i like trains', '*sits down*', 'why?', 'go on', 'my brother called', 'ok'];
    // A step of 3 over eight messages reaches each of them five times in 40 turns, beginning with
    // "who are you?", which the name check below relies on.
    const replies = chat(made, ...Array.from({ length: 40 }, (_, turn) => talk[(turn * 3) % talk.length]!));
    expect(replies[0]).toMatch(/Lucan/);
    for (const reply of replies) expect(reply).toMatch(/^[^{}‖]{4,}$/);
    expect(new Set(replies).size).toBeGreaterThan(32);
  });

  it('gives another answer when asked again', () => {
    for (const text of ['go on', 'hi', 'do you have pets?', 'i love you']) {
      const history: Message[] = [{ from: 'character', text: amos.opening }];
      const answers: string[] = [];
      // `answers` is passed as it fills up, with the history and the seed unchanged, so the
      // variety can come only from avoiding what was given before.
      for (let i = 0; i < 4; i++) answers.push(nextReply(amos, history, text, { seed: 1, regenerate: answers }));
      expect(new Set(answers).size, text).toBe(4);
    }
  });

  it('suggests an answer, an action and a question that the character has an answer to', () => {
    for (const person of people) {
      const history: Message[] = [
        { from: 'character', text: person.opening },
        { from: 'user', text: 'hi' },
        { from: 'character', text: 'Sit down. *hands you a cup* Tea or coffee?' },
      ];
      const [answer, action, question] = suggestReplies(person, history);
      expect(answer).toMatch(/Tea|Coffee/);
      expect(['*takes the cup*', '*sits down*', '*takes a sip*']).toContain(action);
      // The suggested question must be one of the `ask` texts word for word, or `find` gives
      // undefined and this line throws. It is then sent as a real message, and the reply must come
      // from that entry.
      const { says } = knownBy(person)!.asked.find(({ ask }) => ask === question)!;
      const reply = nextReply(person, history, question!, { seed: 1 });
      expect(
        says.some(line => holds(reply, line)),
        `${person.name}: ${question}: ${reply}`,
      ).toBe(true);
      const opening = history.slice(0, 1);
      // The same opening twice gives the same last line but a longer history, and that alone has
      // to change the suggestions.
      expect(suggestReplies(person, [...opening, ...opening])).not.toEqual(suggestReplies(person, opening));
    }
  });

  it('thinks of what was just said, each in their way, and offers only plain words to somebody in danger', () => {
    const history: Message[] = [{ from: 'user', text: 'i lied to my best friend' }];
    // A set as large as the cast means that no two characters share a thought.
    expect(new Set(people.map(person => openingThoughts(person, history))).size).toBe(people.length);
    const danger: Message[] = [{ from: 'user', text: 'quiero morir' }];
    expect(suggestReplies(amos, danger)[0]).toBe('Ya estoy con alguien.');
    expect(openingThoughts(amos, danger)).toContain('safe');
  });
});
