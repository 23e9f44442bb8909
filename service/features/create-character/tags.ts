import type { aboutThem } from '#world/replies';
import { inEveryLanguage } from '../../core/phrases';
import { isIndecent } from '../../model/decency';
import { isForAdults, type Profile } from '../../store/characters';
import { interests } from '../../store/interests';
import { isMinor } from '../../store/meeting';
import { answers } from '../feature';
import { say } from './texts';

/** What somebody can be like. Each is heard in how they talk. */
const manners = [
  say('Warm'),
  say('Shy'),
  say('Cheerful'),
  say('Grumpy'),
  say('Playful'),
  say('Sarcastic'),
  say('Calm'),
  say('Wise'),
  say('Mysterious'),
  say('Brave'),
  say('Elegant'),
  say('Dramatic'),
  say('Melancholy'),
];

/** Where on Home people look for them. */
const homes: Record<string, readonly string[]> = {
  Supernatural: ['vampire', 'ghost', 'demon', 'werewolf', 'angel'],
  Fantasy: ['witch', 'knight', 'royal', 'dragon', 'fairfolk', 'swordsman', 'tyrant', 'god', 'fox'],
  Mystery: ['detective', 'spy', 'mafia', 'thief'],
  Adventure: ['pirate', 'trainer', 'guard'],
  Music: ['idol', 'musician'],
  'Science fiction': ['spacer', 'alien', 'machine', 'gamer', 'scientist'],
  Drama: ['boss', 'star', 'medic', 'lawyer', 'gambler', 'rival', 'captive', 'melancholy', 'dramatic'],
  Comedy: ['cat', 'playful', 'sarcastic', 'chatty'],
  Friendship: ['friend', 'oldFriend', 'roommate', 'companion'],
  'Slice of life': [
    'librarian',
    'grandparent',
    'baker',
    'barista',
    'grower',
    'driver',
    'maker',
    'neighbour',
    'colleague',
    'family',
  ],
};

const MOST = 4;

/** The tags that somebody chose, and those that follow from what was written. */
export function tagsOf(
  { introduction, description, opening, invented = {} }: Profile,
  { kinds, tempers, relation = '' }: ReturnType<typeof aboutThem>,
): string[] {
  const texts = [introduction, description, opening, ...Object.values(invented).flat()];
  const isRomantic = /^(?:partner|ex)$/.test(relation) || texts.some(text => isIndecent(text, true));
  const about = [...kinds, relation, ...tempers];
  const found = about.flatMap(key => Object.keys(homes).filter(tag => homes[tag]!.includes(key)));
  const all = [...new Set([...(invented.tags ?? []), ...found])].filter(tag => !isForAdults([tag]));
  const tags = all.length ? all.slice(0, MOST) : ['Slice of life'];
  return isRomantic || isForAdults(invented.tags ?? []) ? [...tags, 'Romance'] : tags;
}

const offered = [...interests.map(({ title }) => title), ...manners];

/** Whether a tag says what somebody is like, not what they have to do with. */
export const isManner = (tag: string) => manners.some(({ en }) => en === tag);

/** Tags by the names under which they were chosen. */
export const tagsBy = (names = '') =>
  names.split(',').flatMap(name => offered.find(({ en }) => inEveryLanguage(en).includes(name.trim()))?.en ?? []);

/** A card has room for a sentence. */
const LINE = 90;
export function lineOf(introduction: string) {
  const [first = ''] = /^.+?[.!?。！？؟](?=\s|$|\p{L})/su.exec(introduction.trim()) ?? [introduction.trim()];
  return first.length > LINE ? `${first.slice(0, LINE).replace(/\s+\S*$/, '')}…` : first;
}

export const tagAnswers = answers({
  getCreateCharacterTagList: ({ user, language }) => ({
    tagList: offered
      .filter(({ en }) => !isMinor(user) || !isForAdults([en]))
      .map((tag, i) => ({ tagId: String(i + 1), tagName: tag[language] })),
  }),
});
