import type { Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { characterCard, storyCard } from '../../store/cards';
import { characterFor, charactersFor } from '../../store/characters';
import type { Database } from '../../store/Database';
import { characterFans, fansCount, followCount, follows } from '../../store/follows';
import { members } from '../../store/meeting';
import { pageOf, shortCount } from '../../store/numbers';
import { readingsFor } from '../../store/readings';
import { somebody } from '../../store/somebody';
import { allTalks } from '../../store/talks';
import { answers } from '../feature';
import { say } from './texts';

/** How many works stand on a card. */
const SHOWN = 6;
/** The tabs of a creator's page. */
const CHARACTERS = 1;

const creatorFor = (db: Database, user: Account, id: string) =>
  db.one<Account>(`SELECT * FROM ${members} WHERE viewer = ? AND uid = ?`, user.uid, Number(id) || 0) ??
  refuse(say('This account isn’t here any more'));

/** What everybody sees of what they made, newest first. */
const charactersBy = (db: Database, user: Account, creator: Account, part = {}) =>
  charactersFor(db, user, { where: 'creator = ? AND private = 0', values: [creator.uid], order: 'id DESC', ...part });

const storiesBy = (db: Database, user: Account, { uid }: Account, language: Language) =>
  readingsFor(db, user)
    .filter(({ kind, creator }) => kind === 'story' && creator === String(uid))
    .map(story => storyCard(story, language));

export const pageAnswers = answers({
  getRoleInfoPage({ db, user, params }) {
    const character = characterFor(db, user, params.roleId);
    const { id, person } = character;
    const isIn = ({ cast }: { cast: readonly { id: string }[] }) => cast.some(one => one.id === String(id));
    return {
      roleInfo: {
        ...somebody(character),
        roleDesc: person.introduction,
        isFollowed: follows(db, user.uid, 'character', id),
      },
      storyList: readingsFor(db, user)
        .filter(reading => reading.kind === 'story' && isIn(reading))
        .map(({ id, title, cover, abstract, author }) => ({
          id,
          name: title,
          picture: cover,
          abstract,
          authorName: author,
        })),
    };
  },

  postCreatorSheetInfo({ db, user, language, params }) {
    const creator = creatorFor(db, user, params.targetUid);
    const characters = charactersBy(db, user, creator);
    const works = [
      ...characters.slice(0, SHOWN / 2).map(character => characterCard(db, character, language)),
      ...storiesBy(db, user, creator, language),
    ];
    const talks = characters.reduce((sum, character) => sum + allTalks(db, character), 0);
    return {
      workData: works.slice(0, SHOWN),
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
  postCreatorWorkList({ db, user, language, params }) {
    const creator = creatorFor(db, user, params.targetUid);
    const part = pageOf(params);
    return {
      workData:
        params.workType === CHARACTERS
          ? charactersBy(db, user, creator, part).map(character => characterCard(db, character, language))
          : storiesBy(db, user, creator, language).slice(part.offset, part.offset + part.limit),
    };
  },
});
