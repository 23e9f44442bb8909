/*
 * Creates and edits the characters that users make. Both handlers build a Profile and give it to
 * save, which checks it, derives age, tag line and tags from its words, stores it and reads it
 * back for the answer. A picture is looked up by pictureBy before the save and taken by
 * takePicture after it, so a refused form leaves it untaken. An edit begins with ownCharacter,
 * which lets through nobody but the maker.
 */
import { voiceFrom, voiceLibrary } from '#world';
import { aboutThem } from '#world/replies';
import { isOurs } from '../../core/addresses';
import type { Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import type { Account } from '../../store/accounts';
import { type Character, characterFor, type Profile, saveCharacter } from '../../store/characters';
import { did, timesDone } from '../../store/counts';
import type { Database } from '../../store/Database';
import { setSetting } from '../../store/settings';
import { genderOf, somebody } from '../../store/somebody';
import { answers } from '../feature';
import { checkPerson } from './decent';
import { pictureBy, takePicture } from './pictures';
import { lineOf, tagsBy, tagsOf } from './tags';
import { say } from './texts';

/** Letters that the form takes. */
const limits = { name: 25, introduction: 500, description: 100_000, opening: 100_000, dialogs: 100_000 };
/** Characters that somebody may make in a day. */
const A_DAY = 20;
/** In some languages as much is said with fewer. */
const least = (language: Language) => (['zh', 'ja', 'ko'].includes(language) ? 25 : 100);

/** The form says all this before: whoever hears it here has another app. */
function checkForm({ name, introduction, description, opening, invented }: Profile, language: Language) {
  // Text of nothing but spaces counts as missing, yet the lengths are measured untrimmed. They
  // count UTF-16 units, so many an emoji counts as two.
  if (!name.trim()) refuse(say('Please set your character’s name'));
  if (name.length > limits.name) refuse(say('This name is too long'));
  if (!introduction.trim()) refuse(say('Please set your character’s introduction'));
  if (introduction.length > limits.introduction) refuse(say('This introduction is too long'));
  // 99 letters are refused and 100 pass; for zh, ja and ko the border lies between 24 and 25. The
  // language is that of the call and isn't worked out from the text.
  if (description.length < least(language)) refuse(say('Please tell more in the description'));
  if (!opening.trim()) refuse(say('Please set your character’s first message'));
  const isLong =
    description.length > limits.description ||
    opening.length > limits.opening ||
    (invented?.dialogs ?? '').length > limits.dialogs;
  if (isLong) refuse(say('This text is too long'));
}

/**
 * The part of a call that the helpers need, so a handler can hand on its whole call as it is.
 */
interface Saving {
  db: Database;
  user: Account;
  language: Language;
}

/** Checks somebody and writes them down, with all that follows from what was written about them. */
function save(
  { db, user, language }: Saving,
  profile: Profile,
  { id, isPrivate }: { id?: number; isPrivate: boolean },
) {
  // Both checks stand before saveCharacter, so a refused profile isn't stored. An age found in the
  // words then wins over the one in the profile, which is just the fallback.
  checkForm(profile, language);
  checkPerson(profile, user);
  const about = aboutThem(profile);
  const person = {
    ...profile,
    age: about.age ?? profile.age,
    tag: lineOf(profile.introduction),
    tags: tagsOf(profile, about),
  };
  // Without an id somebody new is written down, with one the character of that id is changed.
  // Reading the result back through characterFor gives answerOf the same shape as any other
  // lookup.
  return characterFor(db, user, saveCharacter(db, { id, creator: user.uid, isPrivate, person }));
}

function answerOf(character: Character) {
  const { person } = character;
  // Somebody without invented details gets undefined for these fields instead of an error. Empty
  // parts of the hobbies drop out: 'tea,,chess' becomes tea and chess.
  const { invented = {} } = person;
  return {
    data: {
      ...somebody(character),
      roleDesc: person.introduction,
      rolePerformance: invented.personality,
      description: person.description,
      relationship: invented.relationship,
      occupation: invented.occupation,
      hobbies: invented.hobbies?.split(',').filter(Boolean),
    },
  };
}

/** A voice is told by a sample of it. Without one they get one that suits them. */
function voiceBy(address: string | undefined, gender: Profile['gender'], name: string) {
  // isOurs is asked first, so voiceFrom isn't given an address of elsewhere. An address of ours
  // that belongs to no voice is refused too.
  if (address) return (isOurs(address) && voiceFrom(address)) || refuse(say('This voice can’t be used'));
  const fitting = voiceLibrary.filter(voice => gender === 'androgynous' || voice.gender === gender);
  // The length of the name picks the voice, so the same name and gender get the same one: with 7
  // fitting voices, a name of 10 letters takes index 3. This needs at least one fitting voice,
  // since a remainder by 0 is NaN and finds nothing.
  return fitting[name.length % fitting.length]!.voice;
}

/** Somebody made by this user, as they were written down. */
function ownCharacter({ db, user }: Saving, id: string) {
  const character = characterFor(db, user, id);
  const { look, person, creator } = character;
  // A character whose look is a string can't be edited, not even by its creator. The check also
  // tells the compiler that look is an object in what is returned.
  if (creator !== user.uid || typeof look === 'string')
    return refuse(say('Only whoever made this character can change them'));
  // The id and creator are taken out, so an edit that spreads this profile doesn't write them into
  // the person again.
  const { id: _, creator: __, ...profile } = person;
  return {
    id: character.id,
    isPrivate: character.private === 1,
    picture: somebody(character).bigAvatar,
    profile: { ...profile, look },
  };
}

export const characterAnswers = answers({
  postCreateCharacter(call) {
    const { db, user, params } = call;
    // The day's count goes up through did after the save, so refused forms use up none of the
    // twenty; the twenty-first is what gets stopped here.
    if (timesDone(db, user.uid, 'character', 'today') >= A_DAY)
      refuse(say('You’ve made many characters today. Please go on tomorrow'));
    const gender = genderOf(params.sex ?? refuse(say('Please set your character’s gender')));
    const look = pictureBy(db, user.uid, params.bigAvatar);
    const character = save(
      call,
      {
        name: params.nickname,
        gender,
        look,
        introduction: params.introduce,
        description: params.description,
        opening: params.initialMessage ?? '',
        voice: voiceBy(params.roleVoice, gender, params.nickname),
        age: 30,
        tag: '',
        tags: [],
        suggestions: [],
        examples: [],
        lines: {},
        invented: {
          relationship: params.relationship,
          occupation: params.occupation,
          hobbies: params.hobbies,
          definition: params.definition,
          personality: params.personality,
          dialogs: params.exampleDialogs,
          tags: tagsBy(params.tag),
        },
      },
      { isPrivate: params.isPrivate },
    );
    takePicture(db, user.uid, params.bigAvatar);
    did(db, user.uid, 'character');
    // The style is kept as this user's setting for this one character, so it has to wait for the
    // id that the save gives.
    if (params.chatStyle) setSetting(db, user.uid, 'model', params.chatStyle, character.id);
    return answerOf(character);
  },

  /** What isn't sent stays as it is. */
  postEditCharacter(call) {
    const { db, user, params } = call;
    const { id, isPrivate, picture, profile: before } = ownCharacter(call, params.roleId);
    // The present picture is the default, so one comparison covers both a picture that wasn't sent
    // and one sent back unchanged. In either case the old look stays and pictureBy isn't asked.
    const { bigAvatar = picture } = params;
    const { invented = {} } = before;
    // The old profile is spread first, which carries over voice, examples and whatever else the
    // form doesn't send. With ?? an empty string counts as sent: it empties the dialogs, but for a
    // name checkForm refuses it.
    const character = save(
      call,
      {
        ...before,
        name: params.nickname ?? before.name,
        gender: params.sex === undefined ? before.gender : genderOf(params.sex),
        look: bigAvatar === picture ? before.look : pictureBy(db, user.uid, bigAvatar),
        introduction: params.roleDesc ?? before.introduction,
        description: params.background ?? before.description,
        opening: params.initialMessage ?? before.opening,
        invented: {
          relationship: params.relationship ?? invented.relationship,
          occupation: params.occupation ?? invented.occupation,
          hobbies: params.hobbies ?? invented.hobbies,
          definition: params.roleDefinition ?? invented.definition,
          personality: params.rolePerformance ?? invented.personality,
          dialogs: params.exampleDialogs ?? invented.dialogs,
          tags: invented.tags,
        },
      },
      { id, isPrivate: params.isPrivate ?? isPrivate },
    );
    takePicture(db, user.uid, bigAvatar);
    return answerOf(character);
  },
});
