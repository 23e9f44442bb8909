import { pictureOf } from '#world';
import type { Language } from '../../core/phrases';
import type { Account } from '../../store/accounts';
import { type Character, isKnown, publicCharacters } from '../../store/characters';
import { count } from '../../store/counts';
import { dayOf } from '../../store/days';
import { forYou, interests } from '../../store/interests';
import { chatsBefore, shortCount, steady } from '../../store/numbers';
import { answers } from '../feature';

const PAGE = 10;

/** The app's code for the gender of a character. */
export const sexOf = { man: 1, woman: 2, androgynous: 0 };

const feedCard = ({ id, person, creator, creator_name }: Character) => ({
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

/** How many of the user's interests a character shares. */
function affinity({ interest_tags }: Account) {
  const liked = interests
    .filter(({ id }) => interest_tags.split(',').includes(String(id)))
    .map(({ title }) => title.en as string);
  return ({ person }: Character) => person.tags.filter(tag => liked.includes(tag)).length;
}

/** Every day three other people stand out among the cards. */
function operations(others: Character[], language: Language) {
  const day = dayOf(Date.now());
  const chosen = others.sort((a, b) => steady(day + a.id) - steady(day + b.id)).slice(0, 3);
  const tagOf = ({ person }: Character) => interests.find(({ title }) => title.en === person.tags[0])?.title[language];
  return {
    list: chosen.map(character => ({ ...feedCard(character), tag: tagOf(character) })),
    bgColorList: chosen.map(() => '0x59000000'),
  };
}

export const feedAnswers = answers({
  getHomeList({ db, user, language, params: { taleType, page } }) {
    const everybody = publicCharacters(db, user);
    const topic = interests.find(({ id }) => id === taleType)?.title.en;
    const score = affinity(user);
    const shown = topic
      ? everybody.filter(({ person }) => person.tags.includes(topic))
      : taleType === forYou.id
        ? everybody.sort((a, b) => score(b) - score(a))
        : [];
    const list = shown.slice((page - 1) * PAGE, page * PAGE).map(feedCard);
    const first = page === 1 && taleType === forYou.id;
    return { list, operationList: first ? operations(shown.slice(PAGE), language) : undefined };
  },

  postRecommendCharacter({ db, user }) {
    const best = publicCharacters(db, user).find(affinity(user));
    return { roleId: best ? String(best.id) : '' };
  },

  /** Cards that were seen or tapped; their makers like to know. */
  homeEventExposure({ db, params }) {
    db.together(() => {
      for (const { eventType, objectId } of params.events)
        if (isKnown(db, objectId)) count(db, eventType ? 'tapped' : 'seen', objectId);
    });
  },
});
