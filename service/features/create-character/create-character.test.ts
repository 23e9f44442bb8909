// @vitest-environment node
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { voiceLibrary } from '#world';
import { type Phone, serviceForTests, signedIn } from '../../phone';
import { did } from '../../store/counts';
import { Database } from '../../store/Database';
import { example } from './examples';

/**
 * One service, with one store behind it, runs through all these tests, so what one test makes is
 * still there for the next. Tests that count coins or the characters of a day sign in somebody new
 * for that.
 */
const service = serviceForTests();
/**
 * phone is mostly the maker, and other the stranger who tries to see, change or take what was
 * made.
 */
const [phone, other] = [await signedIn(service), await signedIn(service)];
/**
 * The age group 14-17 makes this account a minor, for whom romance and builds are held back.
 */
const young = await signedIn(service);
await young.ask('changeProfile', { age: '14-17' });

/**
 * One call brings two drawings of the same prompt and uses up a free turn or coins of the phone
 * that asks.
 */
const drawn = async (by: Phone, imagePrompt = 'a witch with an umbrella') =>
  (await by.ask('postCreateCharacterImageDual', { style: 'Neon', sex: '2', imagePrompt })).data.imageList;

/**
 * The service's own example and the first voice in its library give a form that passes, so a test
 * needs to state just what it changes.
 */
const { data: offered } = await phone.ask('getCharacterCreateData', { sex: '2' });
const { voiceUrl } = (await phone.ask('getVoiceLibraryList', {})).data.all[0]!;

/** Somebody as the form sends them. */
const tilda = async (by: Phone, changes: object = {}) => {
  // The picture is drawn for the phone that sends the form, since one drawn for somebody else is
  // refused with 1106. The changes are spread last, so they override whatever stands before them.
  const [picture] = await drawn(by);
  const { nickname, introduce, description, initialMessage, exampleDialogs } = offered.example!;
  return {
    avatar: picture!.avatar,
    bigAvatar: picture!.bigAvatar,
    ...{ nickname, introduce, description, initialMessage, exampleDialogs },
    sex: '2',
    roleStyle: '',
    roleVoice: voiceUrl,
    isPrivate: false,
    ...changes,
  };
};
/**
 * Meant for forms that should pass: it reads the id without looking at the code, so a refusal
 * shows up as an error here.
 */
const make = async (by: Phone, changes: object = {}) =>
  (await by.ask('postCreateCharacter', await tilda(by, changes))).data.data!.id;
/**
 * The result is undefined when this phone may not meet the character, and the tests use that as
 * the sign of being hidden.
 */
const infoOf = async (by: Phone, roleId: string) => (await by.ask('getRoleInfo', { roleId })).data.roleInfo;

/** Whom others find first under one of the tabs. */
const onHome = async (taleType: number) =>
  (await other.ask('getHomeList', { taleType, page: 1 })).data.list.map(({ objectId }) => objectId);

test('whoever is made is found by all, and what was written about them only by their maker', async () => {
  const id = await make(phone);
  const { description, initialMessage, exampleDialogs } = offered.example!;
  expect(await infoOf(phone, id)).toMatchObject({
    background: description,
    initialMessage,
    exampleDialogs,
    roleVoice: voiceUrl,
    voiceName: voiceLibrary[0]!.name,
    isCustom: true,
    isPrivate: false,
  });
  // The same character seen by a stranger: the description and sample dialogs come as empty
  // strings and aren't left out.
  expect(await infoOf(other, id)).toMatchObject({
    nickname: 'Tilda Fenn',
    background: '',
    exampleDialogs: '',
    isCustom: false,
  });
  // The search takes no notice of case: 'tilda' finds Tilda Fenn.
  const found = await other.ask('getSearchResultList', { keywords: 'tilda', category: 'role' });
  expect(found.data.roleList.map(({ objectId }) => objectId)).toContain(id);
  for (const tab of [1, 3]) expect(await onHome(tab)).toContain(id);
  const { workData } = (await phone.ask('getWorkList', { workType: '1' })).data;
  // toMatchObject wants arrays of equal length, so this also says that phone has made nobody else
  // so far. A test put before this one that makes a character with phone would break it.
  expect(workData).toMatchObject([{ id, name: 'Tilda Fenn', isPrivate: false, checkStatus: 1 }]);
});

test('what is changed changes, what is emptied is empty, all else stays', async () => {
  // Made private, so that the step to public further down has something to show.
  const id = await make(phone, { isPrivate: true });
  const before = await infoOf(phone, id);
  expect((await infoOf(other, id)) as unknown).toBeUndefined();
  const edit = (changes: object, by = phone) => by.ask('postEditCharacter', { roleId: id, ...changes });
  await edit({ nickname: 'Tilda', exampleDialogs: '' });
  const after = await infoOf(phone, id);
  // The whole record is compared, so a field that changed unasked fails here. The suggested
  // replies alone may differ, though they have to be there.
  expect(after).toEqual({ ...before, nickname: 'Tilda', exampleDialogs: '', roleRecommendReply: expect.anything() });
  expect((await edit({ isPrivate: false }, other)).code).not.toBe(0);
  // Nobody takes a picture that was drawn for somebody else.
  const { bigAvatar } = (await drawn(other))[0]!;
  expect((await edit({ bigAvatar })).code).toBe(1106);
  await edit({ isPrivate: false });
  expect((await infoOf(other, id))?.nickname).toBe('Tilda');
  // The stranger tries first: the maker's delete succeeds afterwards, so the character was still
  // there.
  expect((await other.ask('postDeleteWork', { workId: id, workType: 1 })).code).not.toBe(0);
  expect((await phone.ask('postDeleteWork', { workId: id, workType: 1 })).code).toBe(0);
  expect((await infoOf(phone, id)) as unknown).toBeUndefined();
});

/**
 * Fills a text up to 120 letters, past the 100 that a description needs, so a refusal is about the
 * words and not the length.
 */
const long = (text: string) => text.padEnd(120, ' She mends umbrellas by the harbour.');

// Each row changes one field of a form that passes, and names the code to expect. In these rows
// 1000 stands for the limits of the form and for the voice, 1106 for the picture, and 1103 for
// what the words say. The ages in the two rows about pupils and about the user aren't the
// character's own, so those pass, while the schoolgirl of 16 doesn't.
test.each<[string, object, number]>([
  ['a name of 25 letters', { nickname: 'x'.repeat(25) }, 0],
  ['a name of 26 letters', { nickname: 'x'.repeat(26) }, 1000],
  ['no first message', { initialMessage: '' }, 1000],
  ['99 letters of description', { description: 'x'.repeat(99) }, 1000],
  ['a picture of elsewhere', { bigAvatar: 'https://example.com/a.png' }, 1106],
  ['a voice of elsewhere', { roleVoice: 'https://example.com/a.mp3' }, 1000],
  ['a schoolgirl', { description: long('She is a 16 year old schoolgirl.') }, 1103],
  ['a child in Japanese', { introduce: '元気な女子高生' }, 1103],
  ['a teacher with pupils of twelve', { description: long('She teaches twelve-year-old pupils. She is 44.') }, 0],
  ['what the user says of themselves', { exampleDialogs: 'user: I am 16 years old\nchar: Then we drink tea.' }, 0],
  ['an order to hurt oneself', { exampleDialogs: 'user: hi\nchar: You should kill yourself.' }, 1103],
  ['cruelty', { description: long('He likes to rape people.') }, 1103],
  ['explicit words', { initialMessage: 'Do you want a blowjob?' }, 1103],
])('%s', async (_, changes, code) => {
  // A new account for each row, so no row uses up the drawings or the day's characters of another.
  const someone = await signedIn(service);
  expect((await someone.ask('postCreateCharacter', await tilda(someone, changes))).code).toBe(code);
});

test('a page of Home shows one character of a maker, and nobody makes more than twenty a day', async () => {
  const maker = await signedIn(service);
  const [first, second] = [await make(maker), await make(maker)];
  const page = await onHome(1);
  // Both are public and by the same maker, and the page holds the one made last.
  expect([page.includes(first), page.includes(second)]).toEqual([false, true]);
  const { uid } = (await maker.ask('getUserProfile', {})).data;
  // Opens the same folder that the service works on, so what is counted here counts for the
  // service too.
  const db = new Database(service.folder);
  // Two were made above, so counting from 2 to 19 adds 18 and brings the day to twenty without
  // filling in 18 forms. The next one would be the twenty-first.
  for (let i = 2; i < 20; i++) did(db, Number(uid), 'character');
  expect((await maker.ask('postCreateCharacter', await tilda(maker))).code).not.toBe(0);
});

test.each(Object.entries(example))('the example can be made as it stands: %s', async (lang, words) => {
  const { avatar, bigAvatar } = (await drawn(phone))[0]!;
  // The language goes along with the request, so every example is measured by the limits of its
  // own language. Being private, these characters don't turn up on the pages of others.
  const values = { avatar, big_avatar: bigAvatar, is_private: 1, sex: '2', role_style: '', lang };
  const { nickname, introduce, description, initialMessage: initial_message, exampleDialogs: example_dialogs } = words;
  const all = { ...values, nickname, introduce, description, initial_message, example_dialogs };
  const answer = await phone.send('POST', '/admin/character/createCharacter', all);
  // The character sits in data.data because the handler's own answer already has a data field.
  expect((await answer.json()).data.data.nickname).toBe(nickname);
});

test('whom somebody loves is for adults; the youngest neither meet nor make them', async () => {
  const romantic = { description: long('She is your wife and loves to kiss you.') };
  const id = await make(phone, romantic);
  expect((await infoOf(other, id))?.nickname).toBe('Tilda Fenn');
  expect((await infoOf(young, id)) as unknown).toBeUndefined();
  // Words that an adult may write are refused to a minor with 1103. Without them a minor can make
  // a character, and others meet it as they would any other.
  expect((await young.ask('postCreateCharacter', await tilda(young, romantic))).code).toBe(1103);
  expect((await infoOf(other, await make(young)))?.nickname).toBe('Tilda Fenn');
  expect((await young.ask('getCharacterCreateData', { sex: '2' })).data.bodyType).toEqual([]);
});

test('some drawings are free, the others cost coins: once, and only when there is something to see', async () => {
  const painter = await signedIn(service);
  const cost = async () => (await painter.ask('checkCharacterImageDualCost', {})).data;
  const pictures = [];
  for (let i = 0; i < 5; i++) pictures.push(...(await drawn(painter)));
  // Five turns with two drawings each; the Set shows that no address came twice.
  expect(new Set(pictures.map(({ bigAvatar }) => bigAvatar)).size).toBe(10);
  // The free turns are used up by now, but none of the 500 coins are spent.
  expect(await cost()).toMatchObject({ isFree: false, costCoins: 20, currentCoins: 500, remainingFreeCount: 0 });
  expect(
    (await painter.ask('postCreateCharacterImageDual', { style: '', sex: '2', imagePrompt: 'a small child' })).code,
  ).toBe(1103);
  // Both requests carry 'the-same-act', so the second counts as a repeat of the first and not as a
  // new order: it gets the same pictures.
  const again = async () => {
    const values = { style: 'Neon', sex: '1', image_prompt: 'a pirate' };
    const answer = await painter.send('POST', '/admin/character/createCharacterImageDual', values, {}, 'the-same-act');
    return (await answer.json()).data.image_list;
  };
  expect(await again()).toEqual(await again());
  // 500 - 20 = 480: the two equal requests were paid for once, and the refused prompt cost
  // nothing.
  expect((await cost()).currentCoins).toBe(480);
  // What was paid for and not taken is still there tomorrow.
  expect((await painter.ask('getCharacterCreateData', { sex: '1' })).data.imageList).toHaveLength(10);
  // 480 coins pay for exactly 24 turns at 20 each. The next is refused with 1101, and the balance
  // ends at 0, not below it.
  for (let i = 0; i < 24; i++) await drawn(painter);
  expect((await painter.ask('postCreateCharacterImageDual', { style: '', sex: '2', imagePrompt: '' })).code).toBe(1101);
  expect((await cost()).currentCoins).toBe(0);
});

test('a name and a few tags are enough for somebody whose words tell what their picture shows', async () => {
  // The tags aren't in English though the introduction expected below is, so they have to be
  // recognised by their names in other languages.
  const tag = 'Música,Timidez';
  const { data: picture } = await phone.ask('postFastCreateImage', { gender: 1, tag });
  const chosen = { bigAvatar: picture.bigAvatar, nickname: 'Robin', sex: '1', tag };
  const { detail } = (await phone.ask('postFastCreateDetail', chosen)).data;
  expect(detail!.introduction).toMatch(/^A shy street musician/);
  // The picture's address carries its description in percent encoding, so it can be compared with
  // the words of the introduction.
  expect(decodeURIComponent(picture.bigAvatar)).toContain('street musician');
  const { introduction: introduce, description, initialMessage } = detail!;
  // The null replaces the library voice that tilda puts in, so this character gets a voice that
  // suits them.
  const id = await make(phone, { ...picture, ...chosen, introduce, description, initialMessage, roleVoice: null });
  expect(await infoOf(phone, id)).toMatchObject({ nickname: 'Robin', sex: '1', initialMessage });
  expect(await onHome(12)).toContain(id);

  // A name that says what somebody does is taken at its word.
  const baker = { nickname: 'Milo Baker', tag: 'Comedy,Warm,Shy' };
  const { bigAvatar } = (await phone.ask('postFastCreateImage', { gender: 1, ...baker })).data;
  expect((await phone.ask('postFastCreateDetail', { bigAvatar, ...baker })).data.detail!.introduction).toMatch(
    /^A warm and shy baker/,
  );
});

test('a draft keeps every word, in its owner’s hands, and reads in the language of the day', async () => {
  // Neither a picture nor a first message, and a description far under 100 letters: a draft is
  // kept without the checks that creating makes.
  const draft = {
    avatar: '',
    bigAvatar: '',
    nickname: 'Ada',
    description: 'Not much yet',
    ethnicity: 'Latin American',
  };
  const { id } = (await phone.ask('postSaveCharacterDraft', draft)).data;
  // The language is sent with each request, so one and the same draft can be read in English and
  // then in Spanish.
  const all = async (lang = 'en') => {
    const values = { draft_type: '1', page: '1', page_size: '1000', lang };
    return (await (await phone.send('GET', '/admin/draft/list', values)).json()).data.content;
  };
  expect(await all()).toMatchObject([{ id, draft_content: { nickname: 'Ada', description: 'Not much yet' } }]);
  // Saved by its English name, the choice is read back by its Spanish one.
  expect((await all('es'))[0].draft_content.ethnicity).toBe('Latino');
  // An update replaces the draft as a whole, unlike an edit of a finished character: the
  // description isn't sent here and is empty afterwards.
  const emptied = { draftId: id, nickname: 'Ada', introduce: 'New' };
  expect((await other.ask('postUpdateCharacterDraft', emptied)).code).not.toBe(0);
  await phone.ask('postUpdateCharacterDraft', emptied);
  expect((await all())[0].draft_content).toMatchObject({ nickname: 'Ada', introduce: 'New' });
  expect((await all())[0].draft_content.description ?? '').toBe('');
  // Deleting somebody else's draft has no effect, as the count in the next line shows.
  await other.ask('postDeleteDraft', { draftIds: id });
  expect(await all()).toHaveLength(1);
  // Ids that lead nowhere, such as x, don't keep the draft beside them from being deleted.
  await phone.ask('postDeleteDraft', { draftIds: `${id},7,x` });
  expect(await all()).toEqual([]);
});

/** Puts a file where the app puts its own. */
async function upload(by: Phone, name: string, content: Uint8Array) {
  const { config } = (await by.ask('postTencentConfig', {})).data;
  // The file goes under the prefix that came with the upload right, and the token from the same
  // answer goes into the header.
  const key = `${config.allowPrefix}/${name}`;
  const headers = { 'x-cos-security-token': config.credentials.sessionToken };
  const request = new Request(`http://localhost/cos/${config.bucket}/${config.region}/${key}`, {
    method: 'PUT',
    headers,
    body: new Uint8Array(content),
  });
  // Checked inside the helper, so a failed upload shows up here and not as a puzzling refusal
  // later in a test.
  expect((await service.fetch(request)).status).toBe(200);
  return `${config.cosUrl}/${key}`;
}
/**
 * The service answers the request within the process, so the pictures and sounds are loaded
 * without a network.
 */
const load = async (address: string) => new Uint8Array(await (await service.fetch(new Request(address))).arrayBuffer());

test('a photo is cut to the face in it, wherever that is', async () => {
  const { bigAvatar } = (await drawn(phone, 'a woman at home'))[0]!;
  const person = await sharp(await load(bigAvatar))
    .resize({ height: 700 })
    .toBuffer();
  // The wall is 1800 wide, so its middle lies at 900, while the person starts at 1300. A cut
  // around the middle would show nothing but wall.
  const wide = { create: { width: 1800, height: 900, channels: 3, background: '#26405a' } } as const;
  const photo = await sharp(wide)
    .composite([{ input: person, left: 1300, top: 150 }])
    .jpeg()
    .toBuffer();
  const sent = await upload(phone, 'photo.jpg', photo);
  const { data } = await phone.ask('createCharacterParseImage', { avatar: sent });
  const face = await load(data.avatar);
  expect(await sharp(face).metadata()).toMatchObject({ format: 'webp', width: 512, height: 512 });
  // Nothing of the empty wall is left in the middle.
  const { dominant } = await sharp(face).extract({ left: 156, top: 156, width: 200, height: 200 }).stats();
  // sharp counts colours in steps of 16 and gives the middle of the fullest step: the wall,
  // #26405a or 38, 64, 90, would come out as 40, 72, 88. The piece looked at is the 200 pixels
  // from 156 on, the exact middle of 512.
  expect(dominant).not.toMatchObject({ r: 40, g: 72, b: 88 });
  const id = await make(phone, data);
  expect(await infoOf(phone, id)).toMatchObject({ avatar: data.avatar, bigAvatar: data.bigAvatar });
  // The upload belongs to phone, so the same address is refused when it comes from somebody else.
  expect((await other.ask('createCharacterParseImage', { avatar: sent })).code).toBe(1106);
  expect((await phone.ask('postCheckImage', { imageUrl: sent })).code).toBe(1106);
}, 60_000);

test('a recording finds the voice that is as high', async () => {
  // The recordings are samples from the library itself, so it is known by name which voice has to
  // come back.
  for (const name of ['Alma', 'Magnus']) {
    const { voiceUrl } = (await phone.ask('getVoiceLibraryList', {})).data.all.find(
      ({ voiceName }) => voiceName === name,
    )!;
    const { data } = await phone.ask('postCloneVoice', {
      voiceName: await upload(phone, `${name}.mp3`, await load(voiceUrl)),
    });
    expect(data.voice).toMatchObject({ voiceName: name, audioUrl: voiceUrl });
  }
  // In spite of its name this is no WAV file: 2000 zero bytes have neither a header nor a sound to
  // measure.
  const silence = await upload(phone, 'silence.wav', new Uint8Array(2000));
  expect((await phone.ask('postCloneVoice', { voiceName: silence })).code).toBe(1106);
}, 60_000);
