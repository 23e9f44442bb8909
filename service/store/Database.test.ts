/*
 * Checks that a data file survives being opened again and again while its steps grow. Steps are
 * SQL under a name, and the file remembers which it has had. The first test opens an old file
 * through the whole service, the second gives small steps straight to the database.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Libsql from 'libsql';
import { expect, test } from 'vitest';
import { Phone, serviceForTests } from '../phone';
import { Database } from './Database';

const newFolder = () => mkdtempSync(join(tmpdir(), 'melvo-'));

test('a data file from before steps had names opens and keeps everything, also the second time', async () => {
  const folder = newFolder();
  const old = new Libsql(join(folder, 'melvo.sqlite'));
  old.exec(readFileSync(join(import.meta.dirname, 'old-file.sql'), 'utf8'));
  old.close();
  // Each round makes a new service over the same folder, so a step that ran twice or lost
  // something would show in the second. “old phone” is the installation that leads back to the old
  // account.
  for (const _ of ['first start', 'second start']) {
    const phone = new Phone(serviceForTests(folder), 'old phone');
    expect(await phone.signIn()).toMatchObject({ uid: '100001', alias: 'Ada', diamondsBalance: 470 });
    const { messageList } = (await phone.ask('getAiChatHistoryList', { roleId: '1001' })).data;
    expect(messageList.map(({ message }) => message)).toEqual(['I do.', 'Who lights the lamp?']);
    expect((await phone.ask('getFollowList', { targetType: 1 })).data).toMatchObject([{ name: 'Maren Holt' }]);
    expect((await phone.ask('getBubbleList', {})).data[2]).toMatchObject({ bubbleName: 'Ink', bubbleType: 5 });
  }
  // Without a name a phone gets a random installation, and so the next account.
  expect((await new Phone(serviceForTests(folder)).signIn()).uid).toBe('100002');
});

test('two people add steps on the same day: a file gets whichever it hasn’t had, and none that fails', () => {
  const folder = newFolder();
  const diary = { diary: 'CREATE TABLE pages (text TEXT)' };
  new Database(folder, diary).run(`INSERT INTO pages VALUES ('Monday')`);
  // SQLite makes 1 / 0 null, so the first two statements succeed and the third fails, as the table
  // exists. Both must be undone: pages holds only Monday afterwards, and cards can be made anew
  // with `id`.
  const cards = { cards: 'CREATE TABLE cards (name TEXT); INSERT INTO pages VALUES (1 / 0); CREATE TABLE cards (id)' };
  expect(() => new Database(folder, cards, diary)).toThrow('cards');
  const both = new Database(folder, { cards: 'CREATE TABLE cards (id)' }, diary);
  expect(both.all('SELECT * FROM pages')).toEqual([{ text: 'Monday' }]);
  expect(both.all('SELECT id FROM cards')).toEqual([]);
});
