/*
 * Answers the two calls of the search page: what it offers before anything is typed, and what
 * matches the typed words. `find` gives bare numbers, the best first; each list is then narrowed
 * to what this user may see, cut to the asked page and turned into cards by the helpers above the
 * answers. The index behind `find` is brought up to date by `catchUp`, so the opening page already
 * does that work for the first search. Searches that found something go to `remember`, and
 * `searched` offers them again the next time the page opens.
 */
import { pictureOf } from '#world';
import { inLanguage, type Language } from '../../../core/phrases';
import type { Account } from '../../../store/accounts';
import { type Character, characters, charactersFor, isForAdults } from '../../../store/characters';
import type { Database } from '../../../store/Database';
import { follows } from '../../../store/follows';
import { interests } from '../../../store/interests';
import { isMinor, members } from '../../../store/meeting';
import { chatsBefore, pageOf, shortCount } from '../../../store/numbers';
import { type Reading, readingsFor } from '../../../store/readings';
import { member, somebody } from '../../../store/somebody';
import { allTalks, talksWith } from '../../../store/talks';
import { answers } from '../../feature';
import { inOrder, ranking, thisWeek } from '../rankings';
import { say } from '../texts';
import { find } from './find';
import { catchUp, type Kind } from './finds';
import { remember, searched } from './searches';

/**
 * The `limit` and `offset` that `pageOf` works out from the call's params.
 */
type Part = ReturnType<typeof pageOf>;

/**
 * The card fields that a found character and an author's best-loved character share. Without tags,
 * `tag` stays undefined, because `inLanguage` is called only when there is a first one.
 */
function work(character: Character, language: Language) {
  const { person, look } = character;
  const { id, name, picture, authorId, authorName } = somebody(character);
  return {
    type: 1,
    objectId: id,
    title: name,
    describe: person.tag,
    tag: person.tags[0] && inLanguage(person.tags[0], language),
    coverImage: pictureOf(look, 'card'),
    avatar: picture,
    createByUid: authorId,
    createByName: authorName,
  };
}

/**
 * The spread must come first: `describe` is then replaced by the introduction, while an author's
 * `relate` keeps the shorter tag line from `work`.
 */
const foundCharacter = (db: Database, character: Character, language: Language) => ({
  ...work(character, language),
  describe: character.person.introduction,
  num: shortCount(allTalks(db, character)),
  roleTag: character.person.tags.map(tag => inLanguage(tag, language)),
});

/** Whoever made something that this user may see, with what is loved most of it. */
function authors(db: Database, user: Account, ids: readonly number[], part: Part, language: Language) {
  // `place.key` is the position in `ids`, so sorting by it keeps the ranking of `find`. Whoever
  // has no public character visible to this viewer drops out before LIMIT and OFFSET, so pages
  // don't get gaps.
  const found = db.all<Account>(
    `SELECT them.* FROM json_each(?) AS place JOIN ${members} AS them ON them.uid = place.value
     WHERE viewer = ? AND EXISTS (SELECT 1 FROM ${characters} AS work WHERE viewer = them.viewer AND creator = them.uid AND NOT private)
     ORDER BY place.key LIMIT ? OFFSET ?`,
    JSON.stringify(ids),
    user.uid,
    part.limit,
    part.offset,
  );
  // SQL picks the 20 most talked-with public works by `talksWith`; the sort then puts the one with
  // the highest `allTalks` first. If the list is empty, `loved` and with it `relate` are
  // undefined.
  return found.map(author => {
    const { id, name, picture } = member(author);
    const works = charactersFor(db, user, {
      where: 'private = 0 AND creator = ?',
      order: `${talksWith('id')} DESC`,
      values: [author.uid],
      limit: 20,
    });
    const [loved] = works.sort((one, other) => allTalks(db, other) - allTalks(db, one));
    return {
      objectId: id,
      title: name,
      coverImage: picture,
      isFollow: follows(db, user.uid, 'account', author.uid),
      relate: loved && work(loved, language),
    };
  });
}

/**
 * Stories get type 0, novels 4. The category goes out twice, as a single tag and as a list of one.
 */
const foundReading = (
  { id, kind, title, abstract, cover, category, creator, author }: Reading & { author: string },
  language: Language,
) => ({
  type: kind === 'story' ? 0 : 4,
  objectId: id,
  indexId: id,
  title,
  describe: abstract,
  coverImage: cover,
  tag: inLanguage(category, language),
  category: [inLanguage(category, language)],
  createByUid: creator,
  createByName: author,
  num: shortCount(chatsBefore(Number(id))),
});

/**
 * Walks `ids` rather than the readings, to keep the order of the search. Numbers that this user
 * may not read vanish before the slice: with limit 10 and offset 10, page two holds the 11th to
 * 20th readable hits, not hits 11 to 20.
 */
function toRead(db: Database, user: Account, ids: readonly number[], { limit, offset }: Part) {
  const allowed = new Map(readingsFor(db, user).map(reading => [Number(reading.id), reading]));
  return ids.flatMap(id => allowed.get(id) ?? []).slice(offset, offset + limit);
}

/** Letters that the app lets somebody type. */
const LONGEST = 50;

export const searchAnswers = answers({
  getSearchInit({ db, user, language }) {
    // The first search shall not wait for it.
    catchUp(db);
    // Minors aren't offered interests whose English title counts as for adults.
    const topics = interests.filter(({ title }) => !isMinor(user) || !isForAdults([title.en]));
    // Own searches stand before the topics, and the Set keeps the first of equal texts: a past
    // search spelled exactly like a topic title shows once, at the front.
    const before = searched(db, user);
    return {
      keywords: {
        title: say('What are you looking for?')[language],
        list: [...new Set([...before, ...topics.map(({ title }) => title[language])])],
      },
      roleList: {
        title: say('In good company')[language],
        subTitle: say('Everybody is talking with them this week')[language],
        list: ranking(db, user, thisWeek(), 9).map(({ character }) => foundCharacter(db, character, language)),
      },
      storyList: {
        title: say('Something to read')[language],
        subTitle: say('Stories that are hard to put down')[language],
        list: readingsFor(db, user).map(reading => foundReading(reading, language)),
      },
    };
  },

  getSearchResultList({ db, user, language, params }) {
    const { category, page } = params;
    const keywords = params.keywords.slice(0, LONGEST);
    const part = pageOf(params);
    // 'all' passes each of these checks; another category passes only where it is named.
    const wanted = (...categories: (typeof category)[]) => category === 'all' || categories.includes(category);
    const roleList = wanted('role') ? inOrder(db, user, find(db, keywords, 'character'), part) : [];
    const authorList = wanted('author') ? authors(db, user, find(db, keywords, 'author'), part, language) : [];
    // Stories stand among the novels.
    const kinds: Kind[] = wanted('book') ? ['story', 'novel'] : wanted('story') ? ['story'] : [];
    // With no kinds `find` isn't called, since its query would hold an empty column filter. For
    // 'all' and 'book' both kinds are searched in one call, so stories and novels are ranked
    // together.
    const storyList = kinds.length ? toRead(db, user, find(db, keywords, ...kinds), part) : [];

    // Only the first page counts, so scrolling on doesn't store the search again, and words that
    // found nothing aren't offered later.
    if (page === 1 && roleList.length + authorList.length + storyList.length) remember(db, user, keywords);
    return {
      roleList: roleList.map(character => foundCharacter(db, character, language)),
      authorList,
      storyList: storyList.map(reading => foundReading(reading, language)),
    };
  },
});
