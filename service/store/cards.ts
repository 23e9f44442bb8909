/*
 * Turns characters, stories and novels into cards of nearly one shape, told apart by the number in
 * type. Ids become or stay strings, and tags are put into the reader's language. A character's num
 * comes from the talks in the database, that of a story or novel from its id alone, so that id has
 * to be the text of a number.
 */
import { pictureOf } from '#world';
import { inLanguage, type Language } from '../core/phrases';
import type { Character } from './characters';
import type { Database } from './Database';
import type { Book } from './novels';
import { chatsBefore, shortCount } from './numbers';
import type { Reading } from './readings';
import { sexOf, somebody } from './somebody';
import { allTalks } from './talks';
import { say } from './texts';

/** A character on a card, as the feed and their maker's page have it. */
export function characterCard(db: Database, character: Character, language: Language) {
  const { id, person, look } = character;
  const { name, picture, authorId, authorName } = somebody(character);
  return {
    type: 1,
    objectId: String(id),
    title: name,
    describe: person.tag,
    tag: person.tags[0] && inLanguage(person.tags[0], language),
    coverImage: pictureOf(look, 'card'),
    avatar: picture,
    gender: sexOf[person.gender],
    createByUid: authorId,
    createByName: authorName,
    num: shortCount(allTalks(db, character)),
    chatType: 'character',
  };
}

export const storyCard = (
  { id, title, hook, category, cover, creator, author }: Omit<Reading, 'kind'> & { author: string },
  language: Language,
) => ({
  type: 0,
  objectId: id,
  title,
  describe: hook,
  tag: inLanguage(category, language),
  coverImage: cover,
  createByUid: creator,
  createByName: author,
  num: shortCount(chatsBefore(Number(id))),
});

/**
 * The order matters: type stands after the spread, so 5 replaces the 0 that storyCard sets.
 */
export const novelCard = (novel: Book, language: Language) => ({
  ...storyCard(novel, language),
  type: 5,
  indexId: novel.id,
  actionType: say('Read')[language],
});
