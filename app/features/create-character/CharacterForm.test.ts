/*
 * Tests how characters are made, from the long form and from the fast one, against a service made
 * for tests. The long form is filled through `content`, gets its picture from `portraits` and is
 * then saved as a character or as a draft. What was saved is read back from the service or from
 * the lists in `OwnCharacters`, so the tests see what really arrived.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { connectTo } from '#/net/connect';
import { userInfoManager } from '#/session';
import { texts } from '#/texts';
import { serviceForTests } from '#service/phone';
import { CharacterForm } from './CharacterForm';
import { Networking } from './calls';
import { FastForm } from './fast/FastForm';
import { OwnCharacters } from './own/OwnCharacters';

/**
 * Picture and voice are left out on purpose; `made` adds them. The description has 62 + 3 × 25 =
 * 137 letters, enough for the 100 that the form asks for in English.
 */
const tilda = {
  nickname: 'Tilda',
  sex: '2',
  introduce: 'A grumpy witch who repairs umbrellas.',
  description: `Tilda is a grumpy witch who repairs umbrellas by the harbour. ${'She hates being thanked. '.repeat(3)}`,
  initialMessage: 'We’re closed.',
  exampleDialogs: 'user: Thanks!\nchar: Don’t.',
  roleType: '1',
};

/** Happy-dom paints no pictures. */
class PaintedImage {
  /**
   * `decode` resolves at once, so code that waits for a picture can go on.
   */
  src = '';
  decode = async () => {};
}

beforeEach(async () => {
  vi.stubGlobal('Image', PaintedImage);
  connectTo(serviceForTests());
  await vi.waitFor(async () => {
    const { success, data } = await Networking.freeLogin();
    expect(success).toBe(true);
    userInfoManager.signIn(data);
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  userInfoManager.signOut();
  // Empties what the browser keeps, so that one test's letters don't turn up in the form of the
  // next.
  localStorage.clear();
});

/**
 * Makes a whole character and gives back what `save()` answers. The order matters: drawing and
 * choosing a voice fill the last gaps, and the check before saving shows at once if the form wants
 * something more.
 */
async function made(told = tilda) {
  const form = new CharacterForm({});
  Object.assign(form.content, told);
  await form.portraits.draw();
  const { all } = (await Networking.getVoiceLibraryList()).data;
  form.content.roleVoice = all[0]!.voiceUrl;
  expect(form.missing).toEqual({});
  return (await form.save())!;
}
/**
 * Asks the service and not the form, so a test sees what was really saved.
 */
const roleOf = async (roleId: string) => {
  const { data } = await Networking.getRoleInfo({ roleId });
  return data.roleInfo!;
};

it('says what is missing, in the order of the form', () => {
  const form = new CharacterForm({});
  // `check()` names the first field that is missing, here the picture.
  expect(form.check()).toBe('bigAvatar');
  Object.assign(form.content, { bigAvatar: '/a.webp', roleVoice: '/a.mp3', nickname: 'Ada', sex: '0' });
  expect(Object.keys(form.missing)).toEqual(['introduce', 'description', 'initialMessage']);
  Object.assign(form.content, { introduce: 'Counts', description: 'She counts everything.', initialMessage: 'One.' });
  expect(form.missing.description).toContain('100');
  // How long a description must be depends on the language at the moment `missing` is read: 22
  // letters are too few in English, 31 are enough in Japanese.
  texts.code = 'ja';
  Object.assign(form.content, { description: 'She counts everything in sight.' });
  expect(form.missing).toEqual({});
  // The language is shared by all tests, so it is set back.
  texts.code = 'en';
});

it('keeps every letter on the phone until somebody is saved or discarded', async () => {
  // This form is dropped at once. The next one can know the letter only from what was kept.
  new CharacterForm({}).content.nickname = 'T';
  const again = new CharacterForm({});
  expect([again.content.nickname, again.isChanged]).toEqual(['T', true]);
  // `fromCache` and `code` are borrowed from a real answer, so that the refusal has the full shape
  // of one.
  const { fromCache, code } = await Networking.getCreateCharacterTagList();
  const refusal = { fromCache, code, success: false, msg: 'Later', data: { id: '' } };
  vi.spyOn(Networking, 'postSaveCharacterDraft').mockResolvedValueOnce(refusal);
  await again.saveDraft();
  // After a refusal the form isn't done and the letters are still there; only `forget()` below
  // clears them.
  expect([again.isDone, new CharacterForm({}).content.nickname]).toEqual([false, 'T']);
  again.forget();
  expect(new CharacterForm({}).isChanged).toBe(false);
});

it('makes somebody who is private, and edits change nothing but what was changed', async () => {
  const { id } = await made();
  const role = await roleOf(id);
  // A form filled from a saved character has to count as unchanged, or it would seem edited before
  // anybody touched it.
  expect(new CharacterForm({ role }).isChanged).toBe(false);

  const form = new CharacterForm({ role });
  // The empty `exampleDialogs` is a change as well: it has to clear the old text and not be
  // skipped as missing.
  Object.assign(form.content, { nickname: 'Tilda Fenn', exampleDialogs: '' });
  await form.save();
  const { roleVoice } = role;
  // `isPrivate` and `roleVoice` weren't touched in the form and have to come through the edit as
  // they were.
  await vi.waitFor(async () =>
    expect(await roleOf(id)).toMatchObject({ nickname: 'Tilda Fenn', exampleDialogs: '', isPrivate: true, roleVoice }),
  );
});

it('keeps drafts until somebody is made of them', async () => {
  const begun = new CharacterForm({});
  Object.assign(begun.content, tilda);
  await begun.saveDraft();
  const own = new OwnCharacters();
  // Nobody here asks `own` to load, so the test waits until the draft appears by itself.
  await vi.waitFor(() => expect(own.drafts.length).toBe(1));
  const form = new CharacterForm({ draft: own.drafts[0] });
  expect(form.content).toMatchObject(tilda);
  expect(form.isChanged).toBe(false);
  await form.portraits.draw();
  await form.save();
  expect(form.isDone).toBe(true);
  // The same `own` has to notice that the draft became a character: one list loses it and the
  // other gains it.
  await vi.waitFor(() => expect([own.drafts.length, own.characters.length]).toEqual([0, 1]));
  own.close();
});

it('keeps the picture when another can’t be had, and takes the one that was asked for last', async () => {
  const { portraits, content } = new CharacterForm({});
  content.sex = '2';
  await portraits.draw();
  const { bigAvatar } = content;
  // One drawing brings two pictures, and the first of them is chosen.
  expect([portraits.pictures.length, portraits.pictures[0]!.bigAvatar]).toEqual([2, bigAvatar]);
  // This prompt is expected to bring no picture. The chosen one and both pictures stay, and
  // `isMaking` has to end all the same.
  content.imagePrompt = 'a girl of 12';
  await portraits.draw();
  expect([content.bigAvatar, portraits.pictures.length, portraits.isMaking]).toEqual([bigAvatar, 2, false]);

  // Makes a call that answers after some milliseconds with one picture; the rest of the answer is
  // borrowed from another call.
  const answer = (bigAvatar: string, after: number) => async () => {
    await new Promise(resolve => setTimeout(resolve, after));
    const { data: _, ...good } = await Networking.checkCharacterImageDualCost();
    return { ...good, data: { imageList: [{ avatar: bigAvatar, bigAvatar }] } };
  };
  // The slow call starts first and answers last. Its picture must not push out the one that was
  // asked for later.
  await Promise.all([portraits.bring(answer('/slow.webp', 50)), portraits.bring(answer('/quick.webp', 0))]);
  expect(content.bigAvatar).toBe('/quick.webp');
});

it('makes somebody of a name and three tags', async () => {
  const form = new FastForm();
  form.content.nickname = 'Rook';
  await vi.waitFor(() => expect(form.tags.length).toBeGreaterThan(3));
  // Four tags are tapped, but only three can be chosen.
  for (const { tagName } of form.tags.slice(0, 4)) form.selectTag(tagName);
  expect(form.chosenTags.length).toBe(3);
  form.next();
  // Picture and voice come without further help after `next()`; the `&&` waits until both are
  // there.
  await vi.waitFor(() => expect(form.content.bigAvatar && form.content.roleVoice).toBeTruthy());
  const character = await form.finish();
  expect(character).toMatchObject({ name: 'Rook' });
  // Nobody wrote a background: from a name and three tags it has to be longer than 100 letters.
  expect((await roleOf(character!.id)).background.length).toBeGreaterThan(100);
});
