// Messages that are cut off at any step of their way: afterwards each stands there once, has an answer, and is paid once.
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Libsql from 'libsql';
import { chromium } from 'playwright';
import { build, SITE } from '../build';
import { type Break, Line } from './Line';
import { Service } from './Service';

interface Options {
  times: number;
  /** The same one cuts at the same places. */
  seed: number;
  /** Answers come at once; else at the pace of a person. */
  hurry: boolean;
  tell?: (line: string) => void;
}

const PRICE = 2;
const WHO = 1001;

const colours = ['red', 'blue', 'green', 'white', 'brown', 'grey', 'black', 'golden', 'silver', 'striped'];
const birds = ['gull', 'heron', 'robin', 'owl', 'finch', 'crane', 'swift', 'wren', 'stork', 'magpie'];
/** Words that stand only once in the chat. */
const wordsOf = (i: number) =>
  `A ${colours[i % 10]} ${birds[Math.floor(i / 10) % 10]} sat on ${i < 100 ? 'my' : 'your'} window.`;

/** Numbers from 0 to 1, always the same for a seed. */
function dice(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Answers what went wrong, in words: nothing, if all is well. */
export async function tryToLose({ times, seed, hurry, tell = () => {} }: Options) {
  build();
  const random = dice(seed);
  const data = mkdtempSync(join(tmpdir(), 'melvo-'));
  const port = 20_000 + Math.floor(Math.random() * 20_000);
  const service = new Service({ port, data, site: SITE, hurry });
  const line = new Line(port);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  await Promise.all([service.start(), line.open()]);
  const context = await browser.newContext({
    baseURL: `http://localhost:${line.port}`,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
  });
  context.setDefaultTimeout(15_000);
  const page = await context.newPage();
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const wait = (most: number) => page.waitForTimeout(random() * most);
  const db = new Libsql(join(data, 'melvo.sqlite'));
  const count = (sql: string, ...values: unknown[]) =>
    (db.prepare(`SELECT COUNT(*) AS count FROM ${sql}`).get(...values) as { count: number }).count;

  /** Each begins and ends; in between a message is on its way. */
  const breaks = (at: Break) => ({ begin: async () => line.breakAt(at), end: async () => line.breakAt() });
  const cuts = {
    'no network': { begin: () => context.setOffline(true), end: () => context.setOffline(false) },
    'question lost': breaks('question'),
    'answer lost': breaks('answer'),
    'reply cut': breaks('reply'),
    'service killed': { begin: () => service.kill(), end: () => service.start() },
    'page reloaded': { begin: async () => void (await page.reload().catch(() => {})), end: async () => {} },
  };
  const names = (Object.keys(cuts) as (keyof typeof cuts)[]).sort(() => random() - 0.5);
  const faults: string[] = [];

  async function isAnswered(text: string) {
    const said = await page.locator('.chat-group .chat-bubble').allInnerTexts();
    return said.includes(text) && said.at(-1) !== text;
  }

  /** Does what a user would do now, until the message has its answer. */
  async function settled(text: string) {
    const bubble = page.locator('.chat-bubble-mine', { hasText: text });
    for (const end = Date.now() + 60_000; Date.now() < end; await page.waitForTimeout(100)) {
      if (await page.locator('.reply-candidate[data-complete]').count()) {
        await page
          .locator('.reply-candidate')
          .first()
          .tap()
          .catch(() => {});
      } else if (await button('Try Again').count()) {
        await button('Try Again')
          .first()
          .tap()
          .catch(() => {});
        await page.waitForTimeout(300);
      } else if ((await button('Regenerate').count()) && (await isAnswered(text))) return bubble.count();
    }
    return 0;
  }

  try {
    // Somebody who answers for coins.
    await page.goto('/');
    await button('Close').tap();
    await button('Confirm').waitFor();
    await button('Close').tap();
    db.exec(`INSERT INTO settings SELECT uid, ${WHO}, 'model', '2' FROM accounts; UPDATE accounts SET balance = 9999;`);
    await page.goto(`/chat/${WHO}`);
    await page.getByText('Intro').first().waitFor();

    for (let i = 1; i <= times; i++) {
      const started = Date.now();
      const text = wordsOf(i);
      const any = () => names[Math.floor(random() * names.length)]!;
      // Each by itself; then one or two, in any order.
      const plan = i <= names.length ? [names[i - 1]!] : random() < 0.5 ? [any()] : [any(), any()];
      const isBefore = random() < 0.5 && plan[0] !== 'page reloaded';
      await page.getByRole('textbox').fill(text);
      if (isBefore) await cuts[plan[0]!].begin();
      // A second tap within a second counts as a slip of the finger.
      while (await page.getByRole('textbox').inputValue()) {
        await button('Send').tap();
        await page.waitForTimeout(50);
      }
      for (const [n, name] of plan.entries()) {
        if (n || !isBefore) {
          await wait(hurry ? 150 : 4000);
          await cuts[name].begin();
        }
        await wait(hurry ? 300 : 3000);
        await cuts[name].end();
      }
      const shown = await settled(text);
      const found = {
        shown,
        kept: count('messages WHERE by_user = 1 AND text = ?', text),
        answers: count('messages WHERE by_user = 0') - (i - 1),
        paid: count('coins WHERE amount < 0') - (i - 1),
      };
      const isWell = Object.values(found).every(number => number === 1);
      const told = `${i}. ${isBefore ? 'before' : 'after'} the question: ${plan.join(', ')} ${JSON.stringify(found)}`;
      tell(`${isWell ? 'ok ' : 'BAD'} ${told} ${Date.now() - started} ms`);
      if (!isWell) {
        faults.push(told);
        break;
      }
    }
    const { total } = db.prepare('SELECT -SUM(amount) AS total FROM coins WHERE amount < 0').get() as { total: number };
    if (!faults.length && total !== times * PRICE) faults.push(`${total} coins for ${times} messages`);
  } finally {
    db.close();
    await browser.close();
    line.close();
    await service.kill();
  }
  return faults;
}
