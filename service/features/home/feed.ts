import { pictureOf } from '#world';
import type { Language } from '../../core/phrases';
import type { Account } from '../../store/accounts';
import { characterCard, novelCard, storyCard } from '../../store/cards';
import { type Character, charactersFor, isKnown, tagged } from '../../store/characters';
import { count } from '../../store/counts';
import type { Database } from '../../store/Database';
import { dayOf } from '../../store/days';
import { forYou, interests } from '../../store/interests';
import { novelsFor } from '../../store/novels';
import { pageOf, steady } from '../../store/numbers';
import { somebody } from '../../store/somebody';
import { isStory, storiesFor } from '../../store/stories';
import { answers } from '../feature';

/** How many of the user's interests a character shares, in SQL. */
function affinity({ interest_tags }: Account) {
  const liked = interests.filter(({ id }) => interest_tags.split(',').includes(String(id)));
  return {
    shared: liked.map(() => '(instr(tags, ?) > 0)').join(' + '),
    values: liked.map(({ title }) => tagged(title.en)),
  };
}

/**
 * The world's own people in their order, and behind every fourth of them somebody whom a user made up, the newest first.
 * In SQL.
 */
const MIXED = `CASE WHEN id < 5000000 THEN (id - 1000) * 1.25 ELSE 4 + 5 * ((SELECT MAX(id) FROM all_characters) - id) END`;

/** Nobody fills a page with whom they made up: of each maker it shows one. */
function oneOfEach(characters: readonly Character[]) {
  const makers = new Set<number>();
  return characters.filter(({ creator, look }) => {
    if (typeof look === 'string') return true;
    const isFirst = !makers.has(creator);
    makers.add(creator);
    return isFirst;
  });
}

/** Every day three other people stand out among the cards. */
function operations(db: Database, user: Account, first: Character[], language: Language) {
  const today = 1 + Math.floor(steady(dayOf(Date.now())) * 7918);
  const chosen = charactersFor(db, user, {
    where: 'private = 0 AND id NOT IN (SELECT value FROM json_each(?))',
    order: 'id * ? % 7919',
    values: [JSON.stringify(first.map(({ id }) => id)), today],
    limit: 3,
  });
  return {
    list: chosen.map(character => ({
      ...characterCard(db, character, language),
      coverImage: pictureOf(character.look, 'thumb'),
    })),
    bgColorList: chosen.map(() => '0x59000000'),
  };
}

/** Behind so many people stands something to read. */
const PEOPLE = 3;

/** What there is to read on a page of the feed, each behind the people before it. */
function withReadings<Card>(people: readonly Card[], readings: readonly Card[]): Card[] {
  const cards = [...people];
  readings.forEach((reading, i) => {
    cards.splice(PEOPLE * i + i + 2, 0, reading);
  });
  return cards;
}

/** So many stories and as many novels stand on a page. */
const READINGS = 2;

export const feedAnswers = answers({
  getHomeList({ db, user, language, params }) {
    const topic = interests.find(({ id }) => id === params.taleType)?.title.en;
    const isForYou = params.taleType === forYou.id;
    if (!topic && !isForYou) return { list: [] };
    const { shared, values } = affinity(user);
    const shown = oneOfEach(
      charactersFor(db, user, {
        ...(topic
          ? { where: 'private = 0 AND instr(tags, ?)', order: MIXED, values: [tagged(topic)] }
          : { where: 'private = 0', order: shared ? `${shared} DESC, ${MIXED}` : MIXED, values }),
        ...pageOf(params),
      }),
    );
    const part = { limit: READINGS, offset: (params.page - 1) * READINGS };
    const stories = storiesFor(db, user, {
      ...(topic ? { where: 'private = 0 AND category = ?', values: [topic] } : { where: 'private = 0' }),
      ...part,
    });
    const novels = novelsFor(db, user)
      .filter(({ category }) => !topic || category === topic)
      .slice(part.offset, part.offset + part.limit);
    const hasOperations = isForYou && params.page === 1;
    return {
      list: withReadings(
        shown.map(character => characterCard(db, character, language)),
        [...stories.map(story => storyCard(story, language)), ...novels.map(novel => novelCard(novel, language))],
      ),
      operationList: hasOperations ? operations(db, user, shown, language) : undefined,
    };
  },

  postRecommendCharacter({ db, user }) {
    const { shared, values } = affinity(user);
    if (!shared) return { roleId: '' };
    const [best] = charactersFor(db, user, { where: `private = 0 AND ${shared} > 0`, values, limit: 1 });
    return best ? { ...somebody(best), roleId: String(best.id) } : { roleId: '' };
  },

  /** Cards that were seen or tapped; their makers like to know. */
  homeEventExposure({ db, params }) {
    db.together(() => {
      for (const { eventType, objectId } of params.events)
        if (isKnown(db, objectId) || isStory(db, objectId)) count(db, eventType ? 'tapped' : 'seen', objectId);
    });
  },
});
