// `npm run bench`: how fast the chat, the feed, the first opening and the search are, on a processor slowed four times. Each figure
// stands beside the least that a bare page needs for the same work on this machine.
import { cpus, loadavg } from 'node:os';
import type { CDPSession, Page } from 'playwright';
import { addMessage, openChat } from '#service/store/chats';
import { Database } from '#service/store/Database';
import { people } from '#world/people';
import { startPhone } from '../phone';
import { bareChat, bareOpening, barePictures, bareReply, bareSearch } from './bare';
import { fillWithCharacters, nameOf } from './crowd';
import { BYTES_A_SECOND, firstVisit } from './firstVisit';
import { fling, slowDown, untilFound, untilIdle, untilPainted, work } from './measure';

/**
 * The order matters: fillChats() gives the long chat to the first of people and the short one to
 * the second.
 */
const [longName, shortName] = people.map(({ name }) => name) as [string, string];
const LONG = 5000;
const SHORT = 50;
const CROWD = 100_000;

const phone = await startPhone({ serviceWorkers: 'block' });
const { page, context, melvo } = phone;
context.setDefaultTimeout(20_000);
// Functions that run inside a page are wrapped in this by the compiler.
await context.addInitScript('globalThis.__name = made => made');
/**
 * A CDP session belongs to one page, so the bare page gets its own further down. work() reads its
 * metrics through Performance, and nextReply() listens to Network events.
 */
const cdp = await context.newCDPSession(page);
await cdp.send('Performance.enable');
await cdp.send('Network.enable');

/**
 * The limit is only printed here. Of all the measurements, visiting() alone turns a missed limit
 * into a failing exit code.
 */
const show = (what: string, figure: string, floor: string, limit = '') =>
  console.log(
    `${what.padEnd(58)}${figure.padStart(10)}   bare page ${floor.padStart(8)}${limit && `   at most ${limit}`}`,
  );
const ms = (milliseconds: number, digits = 0) => `${milliseconds.toFixed(digits)} ms`;
/**
 * Sorts the given array in place. With an even count it takes the upper of the two middle values:
 * of six, the fourth.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1]!;

// The order of these calls counts. fillChats() writes to the account with the highest uid, so
// signIn() has to come right before it. opening() slows both pages down, and flinging() relies on
// that. searching() comes last because it adds 100,000 characters to the data.
await visiting();
await signIn();
fillChats();
const bare = await context.newPage();
const bareCdp = await context.newCDPSession(bare);
await bareCdp.send('Performance.enable');

await opening();
await flinging();
await streaming();
await firstOpening();
await searching();
await phone.stop();

/** Others who work on this machine make a visit longer, never shorter: one good one is enough. */
async function visiting() {
  const most = { tap: 5000, pictures: 9000, weight: 320_000 };
  // The worse of the two times as a share of its limit, so above 1 means too slow: a tap at 4000
  // and pictures at 9900 give max(0.8, 1.1) = 1.1. Weight is left out, as a busy machine is no
  // excuse for it.
  const excess = ({ tap, pictures }: typeof most) => Math.max(tap / most.tap, pictures / most.pictures);
  let best = await firstVisit(context.browser()!, melvo.address);
  // Six visits at most, and none after the first that keeps within both limits.
  for (let tries = 0; excess(best) > 1 && tries < 5; tries++) {
    const visit = await firstVisit(context.browser()!, melvo.address);
    if (excess(visit) < excess(best)) best = visit;
  }
  const { tap, pictures, weight } = best;
  // The time that the bytes alone take on this line, without latency: 320,000 bytes at 50,000 a
  // second are 6400 ms.
  const floor = ms((weight / BYTES_A_SECOND) * 1000);
  const kB = (bytes: number) => `${(bytes / 1000).toFixed(0)} kB`;
  show('First visit at 400 kbit/s, until the first tap', ms(tap), '0 ms', ms(most.tap));
  show('First visit at 400 kbit/s, until all pictures in view', ms(pictures), floor, ms(most.pictures));
  show('First visit at 400 kbit/s, what came until then', kB(weight), '0 kB', kB(most.weight));
  // The load is the average of the last minute. On Windows Node always reports 0, so there the
  // machine never counts as busy.
  const isBusy = loadavg()[0]! > cpus().length;
  if (isBusy) console.log('This machine has more to do than it can: the times say little.');
  // Too many bytes fail in any case, slow times only on a machine that isn't busy. Setting
  // exitCode instead of exiting lets the other measurements run.
  if (weight > most.weight || (excess(best) > 1 && !isBusy)) process.exitCode = 1;
}

async function signIn() {
  await page.goto('/');
  await page.getByLabel('Close').tap();
  await page.getByText('Your gender identity').waitFor();
  await page.getByLabel('Close').tap();
  await page.getByText(longName).first().waitFor();
}

function fillChats() {
  const db = new Database(phone.data);
  const { uid } = db.one<{ uid: number }>('SELECT MAX(uid) AS uid FROM accounts')!;
  for (const [person, messages] of [
    [people[0]!, LONG],
    [people[1]!, SHORT],
  ] as const) {
    const chat = openChat(db, uid, Number(person.id), '');
    const lines = Object.values(person.lines).flatMap(list => list.flatMap(line => line.split(' ‖ ')));
    db.together(() => {
      // The user has the even messages and the character the odd ones. Both chat lengths are even,
      // so each chat ends with the character's words.
      for (let i = 0; i < messages; i++) addMessage(db, chat, { text: lines[i % lines.length]!, byUser: i % 2 === 0 });
    });
  }
}

async function opening() {
  const times: Record<string, number[]> = { [longName]: [], [shortName]: [] };
  await slowDown(cdp);
  // Six rounds with the first left out give five times for each chat. Taking turns spreads any
  // disturbance over both.
  for (let round = 0; round < 6; round++) {
    for (const name of [longName, shortName]) {
      const card = page.getByText(name).first();
      const time = await untilPainted(page, '.chat-group', () => card.tap());
      // The first round fetches the page's code.
      if (round) times[name]!.push(time);
      await leaveChat();
    }
  }
  const floors: number[] = [];
  await slowDown(bareCdp);
  for (let round = 0; round < 5; round++) {
    await bareOpening(bare);
    floors.push(await untilPainted(bare, '.chat-group', () => bare.locator('button').tap()));
  }
  const floor = ms(median(floors));
  show(`Opening a chat of ${LONG} messages`, ms(median(times[longName]!)), floor, 'that of 50');
  show(`Opening a chat of ${SHORT} messages`, ms(median(times[shortName]!)), floor);
}

async function leaveChat() {
  await page.bringToFront();
  await page.goBack();
  // untilPainted() ends as soon as it finds a .chat-group, so a list still on its way out would
  // end the next measurement at once.
  await page.locator('.chat-scroller').waitFor({ state: 'detached' });
}

/**
 * Leaves the chat open at the end. pieceIn() looks for that and goes back first.
 */
async function flinging() {
  await page.bringToFront();
  await page.getByText(longName).first().tap();
  await page.locator('.chat-group').first().waitFor();
  await page.waitForTimeout(1000);
  const seen = await fling(page, cdp, '.chat-scroller');
  await bareChat(bare, LONG);
  const floor = await fling(bare, bareCdp, 'main');
  show('Flinging up for two seconds: frames over 20 ms', `${seen.late}`, `${floor.late}`, '3');
  show('Flinging up for two seconds: rows that jumped', `${seen.jumps}`, `${floor.jumps}`, '0');
}

async function streaming() {
  const short = await pieceIn(shortName);
  const long = await pieceIn(longName, LONG);
  const floors: number[] = [];
  // bareChat() builds whole groups of 20, so 60 messages make three groups, where 50 would make
  // only two and show 40.
  for (const messages of [SHORT + 10, LONG]) {
    await bareChat(bare, messages);
    await bare.bringToFront();
    await bare.waitForTimeout(1000);
    const before = await work(bareCdp);
    await bareReply(bare, 50);
    // work() counts from the beginning of the page, so only the difference belongs to the reply.
    // It is shared among its 50 pieces.
    floors.push(((await work(bareCdp)) - before) / 50);
  }
  show(`A piece of a reply, ${SHORT} messages in the list`, ms(short, 2), ms(floors[0]!, 2), '3 ms');
  show(`A piece of a reply, ${LONG} messages in the list`, ms(long, 2), ms(floors[1]!, 2), '3 ms');
}

/** Script, style and layout for each piece of a few replies. */
async function pieceIn(name: string, messages = 0) {
  await page.bringToFront();
  if (await page.locator('.chat-scroller').count()) await leaveChat();
  await page.getByText(name).first().tap();
  await page.locator('.chat-group').first().waitFor();
  // Without a number of messages, as for the short chat, the list stays as it opened.
  if (messages) await loadAll(page, messages);
  // What the scrolling left behind isn't the reply's to clear away.
  await cdp.send('HeapProfiler.collectGarbage');
  await untilIdle(cdp);
  // Needed again here because loadAll() takes the slowdown off.
  await slowDown(cdp);
  let pieces = 0;
  let spent = 0;
  for (let round = 0; round < 4; round++) {
    await page.getByRole('textbox').fill('Tell me a long story');
    // Listening has to begin before the tap on Send, or the start of the reply could be missed.
    const marks = nextReply(cdp);
    await page.getByRole('button', { name: 'Send' }).tap();
    const [first, last] = await marks;
    pieces += last.pieces - first.pieces;
    spent += last.spent - first.spent;
    await page.waitForTimeout(1000);
  }
  // Total time over total pieces, so a long reply weighs more than a short one.
  return spent / pieces;
}

/**
 * A reading taken as a chunk arrives: the pieces received so far, and the milliseconds that work()
 * reports for the page.
 */
interface Mark {
  pieces: number;
  spent: number;
}

/** What had arrived and what had been spent when the next reply was well begun, and shortly before its end. */
function nextReply(cdp: CDPSession) {
  let id = '';
  let pieces = 0;
  const marks: Promise<Mark>[] = [];
  return new Promise<[Mark, Mark]>(resolve => {
    cdp.on('Network.responseReceived', ({ requestId, response }) => {
      // Takes the first event stream whose address has message= in it and ignores others from then
      // on. That also keeps listeners of earlier rounds, which stay attached, from counting a
      // later reply.
      if (id || response.mimeType !== 'text/event-stream' || !response.url.includes('message=')) return;
      id = requestId;
      // Asks for the content itself to come with each dataReceived event; without it data is
      // missing and no pieces would be counted.
      void cdp.send('Network.streamResourceContent', { requestId });
    });
    cdp.on('Network.dataReceived', ({ requestId, data = '' }) => {
      if (requestId !== id) return;
      // One chunk may carry several pieces: two "data:" split the text into three parts, which
      // counts as 2.
      pieces += Buffer.from(data, 'base64').toString().split('data:').length - 1;
      // work() answers later, when pieces may have grown, so the count is kept as it was on
      // arrival.
      const arrived = pieces;
      marks.push(work(cdp).then(spent => ({ pieces: arrived, spent })));
    });
    cdp.on('Network.loadingFinished', ({ requestId }) => {
      // The fourth reading and the third from the end leave out the start and the finish of a
      // reply. With 20 chunks these are indexes 3 and 17; it takes at least seven for the second
      // to come after the first.
      if (requestId === id) void Promise.all([marks[3]!, marks.at(-3)!]).then(resolve);
    });
  });
}

/** Scrolls up until everything that was ever said is in the list. */
async function loadAll(page: Page, messages: number) {
  await slowDown(cdp, 1);
  await page.evaluate(async messages => {
    const box = document.querySelector('.chat-scroller')!;
    while (document.querySelectorAll('.chat-group > div').length < messages) {
      box.dispatchEvent(new Event('wheel')); // a hand on the list: it no longer goes to its end by itself
      // In this list 0 is the newest end and scrolling up goes below zero, so minus the full
      // height is stopped at the oldest loaded message.
      box.scrollTop = -box.scrollHeight;
      await new Promise(resolve => setTimeout(resolve, 5));
    }
    box.scrollTop = 0;
  }, messages);
}

/** The last key of a name is typed, with everything before it in the field. */
async function searching() {
  fillWithCharacters(phone.data, CROWD);
  await page.bringToFront();
  if (await page.locator('.chat-scroller').count()) await leaveChat();
  await page.getByText('Search character').tap();
  const field = page.getByRole('textbox');
  await slowDown(cdp);
  await slowDown(bareCdp);
  const times: number[] = [];
  const floors: number[] = [];
  for (let round = 0; round < 7; round++) {
    // The seven numbers run from 0 to 74,070, all below CROWD, so each name exists. Round 0 looks
    // for "mamama maseho": all but the last letter is filled in, then "o" is typed.
    const name = nameOf(round * 12_345);
    await field.fill(name.slice(0, -1));
    await page.waitForTimeout(1000);
    const time = await untilFound(page, field, name.at(-1)!, name);
    if (round) times.push(time);
    floors.push(await untilFound(bare, await bareSearch(bare, name), 'a', name));
  }
  show(`Results among ${CROWD} characters, after the last key`, ms(median(times)), ms(median(floors)), '300 ms');
}

async function firstOpening() {
  const fresh = await context.newPage();
  const network = await context.newCDPSession(fresh);
  await network.send('Network.enable');
  // The context has opened the app before, so without this the scripts could come from the cache
  // and weigh nothing.
  await network.send('Network.setCacheDisabled', { cacheDisabled: true });
  await slowDown(network);
  const scripts = new Set<string>();
  let bytes = 0;
  // The type of a request is known when its response begins and its size only when it ends, so the
  // id links the two.
  network.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  // Sent into the page as source text, so it can't use anything from outside itself. Pictures of
  // 100 pixels or less in width don't count.
  const pictures = () =>
    [...document.querySelectorAll('img')].filter(
      ({ src, complete, naturalWidth, offsetWidth }) =>
        src.includes('/media/') && complete && naturalWidth && offsetWidth > 100,
    );
  const firstPictures = async (page: Page) => {
    await page.waitForFunction(`(${pictures})().length >= 2`);
    return page.evaluate<number>('performance.now()');
  };
  await fresh.goto(melvo.address, { waitUntil: 'commit' });
  const time = await firstPictures(fresh);
  // Read at once, before scripts that load later add to it.
  const weight = bytes;
  const addresses = await fresh.evaluate<string[]>(`(${pictures})().map(({ src }) => src)`);

  const plain = await context.newPage();
  await slowDown(await context.newCDPSession(plain));
  // The plain page was opened earlier and its own clock already runs, so the time is taken out
  // here.
  const begun = Date.now();
  await barePictures(plain, addresses);
  await firstPictures(plain);
  const floor = Date.now() - begun;
  show('JavaScript until the feed’s first pictures, compressed', `${(weight / 1000).toFixed(0)} kB`, '0 kB', '150 kB');
  show('Time until the feed’s first pictures', ms(time), ms(floor));
}
