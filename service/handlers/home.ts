/*
 * Fills the home page: a list of cards for each tab, one recommended character, and the counts of
 * cards seen and tapped. Both choices start from `publicCharacters` and compare the names of the
 * user's interests with the tags of a character, so the two must be spelled alike. `feedCard` then
 * gives a character the shape of a card.
 */
import { handlers } from '../core/handlers';
import { type Character, publicCharacters } from '../store/characters';
import { count } from '../store/days';
import { chatsBefore, shortCount } from '../store/numbers';
import { pictureOf } from '../world';
import { FOR_YOU, interests } from './interests';

const PAGE = 10;

/** The app's code for the gender of a character. */
export const sexOf = { man: 1, woman: 2, androgynous: 0 };

export const feedCard = ({ id, person, creator, creator_name }: Character) => ({
  type: 1,
  objectId: String(id),
  title: person.name,
  describe: person.tag,
  tag: person.tags[0],
  coverImage: pictureOf(String(id), 'card'),
  avatar: pictureOf(String(id), 'avatar'),
  gender: sexOf[person.gender],
  createByUid: String(creator),
  createByName: creator_name,
  num: shortCount(chatsBefore(id)),
  chatType: 'character',
});

export const homeHandlers = handlers({
  getHomeList({ db, user, params: { taleType, page } }) {
    const everybody = publicCharacters(db, user);
    const topic = interests.find(({ id }) => id === taleType)?.name;
    // The user's interests are ids joined by commas: '2,5' becomes Romance and Comedy. An unknown
    // id becomes undefined, which matches no tag.
    const liked = user.interest_tags.split(',').map(id => interests.find(tag => String(tag.id) === id)?.name);
    const score = ({ person }: Character) => person.tags.filter(tag => liked.includes(tag)).length;
    // An interest's tab filters by its tag, FOR_YOU keeps everybody with the most shared tags
    // first, and any other tab is empty. The sort is stable, so equal scores keep their order.
    const shown = topic
      ? everybody.filter(({ person }) => person.tags.includes(topic))
      : taleType === FOR_YOU
        ? everybody.sort((a, b) => score(b) - score(a))
        : [];
    // Pages count from 1: page 3 takes the places 20 to 29, and a page past the end is an empty
    // list.
    return { list: shown.slice((page - 1) * PAGE, page * PAGE).map(feedCard) };
  },

  postRecommendCharacter({ db, user }) {
    const liked = user.interest_tags.split(',').map(id => interests.find(tag => String(tag.id) === id)?.name);
    // One shared tag is enough, and the first such character is taken; the number of shared tags
    // plays no part.
    const [best] = publicCharacters(db, user).filter(({ person }) => person.tags.some(tag => liked.includes(tag)));
    return { roleId: best ? String(best.id) : '' };
  },

  /** Cards that were seen or tapped; their makers like to know. */
  homeEventExposure({ db, params }) {
    db.together(() => {
      for (const { eventType, objectId } of params.events)
        if (objectId) count(db, eventType ? 'tapped' : 'seen', objectId);
    });
  },
});
