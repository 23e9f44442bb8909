/*
 * Fills the page of banners, novels and activities, and shows the people of a novel's collection.
 * What changes weekly is picked by turning fixed lists by the number of the week, so nothing about
 * the choice is stored and it stays the same until the week ends. Whatever names a character goes
 * through inOrder or charactersFor for this user, and readings and dramas are fetched for them
 * too, so two users can see different pages in the same week.
 */
import { artOf, pictureOf } from '#world';
import type { Language, Phrase } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { charactersFor, tagged } from '../../store/characters';
import type { Database } from '../../store/Database';
import { dramasFor } from '../../store/dramas';
import { type Reading, readingsFor } from '../../store/readings';
import { somebody } from '../../store/somebody';
import { allTalks, endOf } from '../../store/talks';
import { answers } from '../feature';
import { inOrder, thisWeek } from './rankings';
import { say } from './texts';

/** The app follows it like any other address; what it has no page for, it doesn't show. */
const link = (path: string) => `melvo://router${path}`;

/** Evenings with somebody. A picture has its event's name. */
const events = [
  {
    name: 'night-train',
    who: 1036,
    title: say('The night train'),
    words: say('Emil Brandt has kept you a seat. He won’t say where to.'),
  },
  {
    name: 'harbour-festival',
    who: 1004,
    title: say('Harbour festival'),
    words: say('Idris Marlow rows you out to the fireworks. The first crossing is free.'),
  },
  {
    name: 'library-at-night',
    who: 1029,
    title: say('The bookshop at night'),
    words: say('Rowan Thorne has locked up, and you’re still inside.'),
  },
  {
    name: 'masked-ball',
    who: 1035,
    title: say('Masked ball'),
    words: say('Isolde Varga plays the last waltz. Some of the dancers are alive.'),
  },
  {
    name: 'cooking-duel',
    who: 1002,
    title: say('Cooking duel'),
    words: say('Dante Ferreira needs somebody to taste, and to take his side.'),
  },
  {
    name: 'lighthouse-watch',
    who: 1001,
    title: say('Lighthouse watch'),
    words: say('Maren Holt has the night shift. Keep her company.'),
  },
];

/** Novels whose people have a picture together. */
const collections = ['3003', '3012', '3006', '3009'];
/**
 * Each id in collections needs its entry here, as the cover's name is built from it.
 */
const pictures: Record<string, string> = {
  3003: 'ting',
  3006: 'no-overtaking',
  3009: 'the-harbour-masters-armbands',
  3012: 'mud-at-eleven',
};

/**
 * Begins the list at another place and wraps around: three items a, b, c turned by 1 are b, c, a.
 * The number may be larger than the list but not negative, since % would then give an index below
 * 0.
 */
const turn = <T>(all: readonly T[], by: number) => all.map((_, i) => all[(i + by) % all.length]!);

const untilText = (language: Language) => {
  // The week ends at midnight in this time zone. In another one the same moment could fall on a
  // different day.
  const last = new Intl.DateTimeFormat(language, { day: 'numeric', month: 'long', timeZone: 'Asia/Singapore' });
  // The end itself is already Monday, 00:00. One millisecond earlier is still Sunday, the last day
  // on which the activity is there.
  return say('Until {day}')[language].replace('{day}', last.format(endOf(thisWeek()) - 1));
};

function banners(db: Database, user: Account): [picture: string, title: Phrase, path: string][] {
  // The first story that this user may read; without one the path has no id at its end.
  const story = readingsFor(db, user).find(({ kind }) => kind === 'story');
  return [
    ['banner-talk', say('Who is everybody talking with?'), '/creator_ranking'],
    ['banner-choose', say('Play a story your own way'), `/story/${story?.id ?? ''}`],
    ['banner-read', say('Read until the tea is cold'), '/books'],
    ['banner-create', say('Make somebody up'), '/create_character'],
  ];
}

/** Two evenings and the people of a novel, others every week; among them the dramas. */
function activities(db: Database, user: Account, language: Language) {
  // Two steps a week through six events: weeks 0, 1 and 2 begin at events 0, 2 and 4, and week 3
  // at 0 again. An event whose character this user may not meet drops out before the cut, so the
  // next one moves up.
  const evenings = turn(events, thisWeek() * 2)
    .flatMap(event => inOrder(db, user, [event.who]).map(({ person }) => ({ ...event, person })))
    .slice(0, 2)
    .map(({ name, who, title, words, person }) => ({
      id: who,
      cover: artOf('panel', `event-${name}`),
      title: title[language],
      // It leads to their chat, wherever that has come to.
      description: `${words[language]}\n${say('Chat with {name}')[language].replace('{name}', person.name)}`,
      deeplink: link(`/chat/${who}`),
    }));
  const readable = readingsFor(db, user);
  // Turned by one each week, so the four novels take turns. One that this user can't read is
  // passed over for the next.
  const together = turn(collections, thisWeek())
    .flatMap(id => readable.find(reading => reading.id === id) ?? [])
    .slice(0, 1)
    .map(({ id, title }) => ({
      id: Number(id),
      cover: artOf('panel', `collection-${pictures[id]}`),
      title,
      description: say('Meet its people, and others who would fit in')[language],
      deeplink: link(`/collection/${id}?title=${encodeURIComponent(title)}`),
    }));
  // The novel goes between the two evenings. Only these three get an end; the dramas are added
  // afterwards and have none.
  const lasting = [...evenings.slice(0, 1), ...together, ...evenings.slice(1)].map(activity => ({
    ...activity,
    endDateTime: untilText(language),
  }));
  const toWatch = dramasFor(db, user).map(({ id, title, cover, hook }) => ({
    id: Number(id),
    cover,
    title,
    description: hook,
    deeplink: link(`/drama/${id}`),
  }));
  // With everything there, the order is evening, dramas, novel, evening.
  return [...lasting.slice(0, 1), ...toWatch, ...lasting.slice(1)];
}

/** Its own people first, then others of its kind. */
function peopleOf(db: Database, user: Account, { cast, category }: Reading) {
  const alike = charactersFor(db, user, {
    where: 'private = 0 AND instr(tags, ?)',
    values: [tagged(category)],
    limit: 10,
  });
  // The cast has its ids as text, so they become numbers first; otherwise the Set would keep
  // '1001' and 1001 as two people. It also keeps the order of insertion, which leaves the cast in
  // front.
  const ids = new Set([...cast.map(({ id }) => Number(id)), ...alike.map(({ id }) => id)]);
  // The limit counts after those whom this user may not meet are left out, so others of the kind
  // fill their places.
  return inOrder(db, user, [...ids], { limit: 10 });
}

export const activityAnswers = answers({
  getActivities: ({ db, user, language }) => ({
    banners: banners(db, user).map(([picture, title, path], i) => ({
      id: i + 1,
      url: artOf('panel', picture),
      title: title[language],
      deeplink: link(path),
    })),
    novels: readingsFor(db, user)
      .filter(({ kind }) => kind === 'novel')
      .slice(0, 3)
      .map(({ id, title, cover, hook }) => ({
        id: Number(id),
        title,
        cover,
        description: hook,
        deeplink: link(`/book/${id}`),
      })),
    activities: activities(db, user, language),
  }),

  getCollectionDetail({ db, user, params: { bookId } }) {
    // Any novel or story that the user may read will do, not just those in collections.
    const book =
      readingsFor(db, user).find(({ id }) => id === bookId) ?? refuse(say('This collection isn’t here any more'));
    return {
      bookId,
      characters: peopleOf(db, user, book).map(character => ({
        ...somebody(character),
        bigAvatar: pictureOf(character.look, 'card'),
        roleDesc: character.person.introduction,
        chatRound: allTalks(db, character),
      })),
    };
  },
});
