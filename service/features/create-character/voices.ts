/*
 * Puts the library's voices into the app's shape, in the user's language and split by gender, and
 * lets a user find the one nearest to their own. A recording is matched with a library voice whose
 * sample address is kept in the setting own_voice. Both list answers read that setting back, so a
 * match shows up in each from then on.
 */
import { codes } from '#wire';
import { type NamedVoice, namedVoice, nearestVoice, sampleOf, voiceFrom, voiceLibrary, voiceOf } from '#world';
import { inLanguage, type Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import { characterFor } from '../../store/characters';
import { setSetting, setting } from '../../store/settings';
import { answers, type Call } from '../feature';
import { say } from './texts';

const shown = (voice: NamedVoice, language: Language) => ({
  voiceId: voice.name.toLowerCase(),
  voiceName: voice.name,
  voiceGender: voice.gender === 'man' ? 'male' : 'female',
  voiceDescription: inLanguage(voice.sounds, language),
  voiceUrl: sampleOf(voice),
});

/** The voice that was found for the user's own. */
function nearestIn({ db, user, language }: Pick<Call<'getVoiceLibraryList'>, 'db' | 'user' | 'language'>) {
  // The setting holds a sample's address, not a name, so it is turned back before namedVoice can
  // look it up. If either step finds nothing, the list is empty and nobody is refused.
  const found = voiceFrom(setting(db, user.uid, 'own_voice') ?? '');
  const voice = found && namedVoice(found);
  return { selfCreatedVoice: voice ? [shown(voice, language)] : [] };
}

function libraryIn(language: Language) {
  const all = voiceLibrary.map(voice => shown(voice, language));
  const of = (gender: string) => all.filter(({ voiceGender }) => voiceGender === gender);
  return { all, male: of('male'), female: of('female') };
}

export const voiceAnswers = answers({
  getVoiceLibraryList: call => ({ ...libraryIn(call.language), ...nearestIn(call) }),

  /** Beside the library the character's own voice, and the one that was found for the user's. */
  getChatVoiceList(call) {
    const { db, user, language, params } = call;
    const { person, id } = characterFor(db, user, params.roleId);
    const { all, male, female } = libraryIn(language);
    const isNamed = person.voice && namedVoice(person.voice);
    const own = {
      voiceId: String(id),
      voiceName: person.name,
      voiceGender: person.gender === 'man' ? 'male' : 'female',
      voiceDescription: say('As they have always sounded')[language],
      voiceUrl: voiceOf(person.voice ?? String(id), `Hello, I’m ${person.name}.`),
    };
    // A character whose voice is in the library already isn't listed twice. Otherwise theirs comes
    // first, in all and in one gender's list: for a woman, male stays as it was.
    const withOwn = (list: typeof all, gender = own.voiceGender) =>
      isNamed || gender !== own.voiceGender ? list : [own, ...list];
    return {
      all: withOwn(all),
      male: withOwn(male, 'male'),
      female: withOwn(female, 'female'),
      ...nearestIn(call),
    };
  },

  async postCloneVoice({ db, user, uploads, params }) {
    // A function, so that the refusal happens only where a step has come back with nothing: no
    // upload under this name, or no voice near it.
    const unheard = () => refuse(say('Nobody can be heard in this recording. Please try again'), codes.uploadRefused);
    const recording = uploads.read(user.uid, params.voiceName) ?? unheard();
    const voice = (await nearestVoice(recording)) ?? unheard();
    const audioUrl = sampleOf(voice);
    setSetting(db, user.uid, 'own_voice', audioUrl);
    return { voice: { audioUrl, voiceId: voice.name.toLowerCase(), voiceName: voice.name } };
  },
});
