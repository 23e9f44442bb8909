/*
 * Builds the page of a character, the card of a creator and the paged lists of a creator's works.
 * Each answer first looks up its subject as this user may see it and goes no further if that is
 * refused; only then does it gather works and counts. Characters and stories by a creator come
 * from the same two helpers for the card and for the lists, so both leave out private works, even
 * when creators look at themselves.
 */
import type { Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { characterCard, storyCard } from '../../store/cards';
import { characterFor, charactersFor } from '../../store/characters';
import type { Database } from '../../store/Database';
import { characterFans, fansCount, followCount, follows } from '../../store/follows';
import { members } from '../../store/meeting';
import { pageOf, shortCount } from '../../store/numbers';
import { somebody } from '../../store/somebody';
import { storiesFor } from '../../store/stories';
import { allTalks } from '../../store/talks';
import { answers } from '../feature';
import { say } from './texts';

/** How many works stand on a card. */
const SHOWN = 6;
/** The tabs of a creator's page. */
const CHARACTERS = 1;

/**
 * Taken from pageOf, so the helpers accept whatever it returns; a limit with an offset written by
 * hand fits, too.
 */
type Part = ReturnType<typeof pageOf>;

/**
 * Looks among the members as this viewer sees them, so an account hidden from the viewer is
 * refused in the same words as one that doesn't exist. An id that isn't a number is looked up as
 * 0.
 */
const creatorFor = (db: Database, user: Account, id: string) =>
  db.one<Account>(`SELECT * FROM ${members} WHERE viewer = ? AND uid = ?`, user.uid, Number(id) || 0) ??
  refuse(say('This account isn’t here any more'));

/** What everybody sees of what they made, newest first. */
const charactersBy = (db: Database, user: Account, creator: Account, part?: Part) =>
  charactersFor(db, user, { where: 'creator = ? AND private = 0', values: [creator.uid], order: 'id DESC', ...part });

/**
 * The part is required here, unlike in charactersBy, which the card also calls without one.
 */
const storiesBy = (db: Database, user: Account, creator: Account, language: Language, part: Part) =>
  storiesFor(db, user, { where: 'creator = ? AND private = 0', values: [creator.uid], order: 'id DESC', ...part }).map(
    story => storyCard(story, language),
  );

/** The sample world knows who is in its stories; those of users name them. */
const storiesWith = (db: Database, user: Account, character: string) =>
  storiesFor(db, user, {
    where: 'private = 0 AND (work IS NULL OR instr(work, ?))',
    values: [JSON.stringify(character)],
    order: 'id DESC',
  }).filter(({ cast }) => cast.some(({ id }) => id === character));

export const pageAnswers = answers({
  // The stories are narrowed twice. SQL looks for the id with its JSON quotes, so "12" isn't found
  // inside "112"; then the cast decides, since the quoted text may stand elsewhere in the work.
  // Stories without a work pass the first test and depend on the cast alone.
  getRoleInfoPage({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    const { id, person } = character;
    return {
      roleInfo: {
        ...somebody(character),
        roleDesc: person.introduction,
        isFollowed: follows(db, user.uid, 'character', id),
      },
      storyList: storiesWith(db, user, String(id)).map(({ id, title, cover, abstract, author }) => ({
        id,
        name: title,
        picture: cover,
        abstract,
        authorName: author,
      })),
    };
  },

  // The characters are asked for without a part, because the talks are summed over all of them and
  // not only over those on the card.
  postCreatorSheetInfo({ db, user, language, params }) {
    const creator = creatorFor(db, user, params.targetUid);
    const characters = charactersBy(db, user, creator);
    // 6 / 2 = 3 of each at most, characters first. Neither half fills up the other: one character
    // and ten stories make 1 + 3 = 4 cards.
    const works = [
      ...characters.slice(0, SHOWN / 2).map(character => characterCard(db, character, language)),
      ...storiesBy(db, user, creator, language, { limit: SHOWN / 2, offset: 0 }),
    ];
    // Starting from 0 keeps the sum valid for a creator without characters.
    const talks = characters.reduce((sum, character) => sum + allTalks(db, character), 0);
    return {
      workData: works,
      userInfo: {
        uid: String(creator.uid),
        name: creator.alias,
        picture: creator.avatar,
        userAccount: String(creator.uid),
        introduction: creator.introduction,
        userState: 1,
        isFollowed: follows(db, user.uid, 'account', creator.uid),
        chat: shortCount(talks),
        fansCount: shortCount(fansCount(db, creator)),
        followCount: shortCount(followCount(db, creator)),
        roleFansCount: shortCount(characterFans(db, creator)),
      },
    };
  },
  // Every workType but 1 gets the stories; an unknown tab is not refused.
  postCreatorWorkList({ db, user, language, params }) {
    const creator = creatorFor(db, user, params.targetUid);
    const part = pageOf(params);
    return {
      workData:
        params.workType === CHARACTERS
          ? charactersBy(db, user, creator, part).map(character => characterCard(db, character, language))
          : storiesBy(db, user, creator, language, part),
    };
  },
});
