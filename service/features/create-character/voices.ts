import { codes } from '#wire';
import { type NamedVoice, namedVoice, nearestVoice, sampleOf, voiceFrom, voiceLibrary, voiceOf } from '#world';
import { inLanguage, type Language } from '../../core/phrases';
import { refuse } from '../../core/refusal';
import { characterFor } from '../../store/characters';
import { setSetting, setting } from '../../store/settings';
import { answers } from '../feature';
import { say } from './texts';

const shown = (voice: NamedVoice, language: Language) => ({
  voiceId: voice.name.toLowerCase(),
  voiceName: voice.name,
  voiceGender: voice.gender === 'man' ? 'male' : 'female',
  voiceDescription: inLanguage(voice.sounds, language),
  voiceUrl: sampleOf(voice),
});

function libraryIn(language: Language) {
  const all = voiceLibrary.map(voice => shown(voice, language));
  const of = (gender: string) => all.filter(({ voiceGender }) => voiceGender === gender);
  return { all, male: of('male'), female: of('female') };
}

export const voiceAnswers = answers({
  getVoiceLibraryList: ({ language }) => libraryIn(language),

  /** Beside the library the character's own voice, and the one that was found for the user's. */
  getChatVoiceList({ db, user, language, params }) {
    const { person, id } = characterFor(db, user, params.roleId);
    const { all, male, female } = libraryIn(language);
    const found = setting(db, user.uid, 'own_voice');
    const nearest = found && voiceFrom(found);
    const named = nearest && namedVoice(nearest);
    const isNamed = person.voice && namedVoice(person.voice);
    const own = {
      voiceId: String(id),
      voiceName: person.name,
      voiceGender: person.gender === 'man' ? 'male' : 'female',
      voiceDescription: say('As they have always sounded')[language],
      voiceUrl: voiceOf(person.voice ?? String(id), `Hello, I’m ${person.name}.`),
    };
    const withOwn = (list: typeof all, gender = own.voiceGender) =>
      isNamed || gender !== own.voiceGender ? list : [own, ...list];
    return {
      all: withOwn(all),
      male: withOwn(male, 'male'),
      female: withOwn(female, 'female'),
      selfCreatedVoice: named ? [shown(named, language)] : [],
    };
  },

  async postCloneVoice({ db, user, uploads, params }) {
    const unheard = () => refuse(say('Nobody can be heard in this recording. Please try again'), codes.uploadRefused);
    const recording = uploads.read(user.uid, params.voiceName) ?? unheard();
    const voice = (await nearestVoice(recording)) ?? unheard();
    const audioUrl = sampleOf(voice);
    setSetting(db, user.uid, 'own_voice', audioUrl);
    return { voice: { audioUrl, voiceId: voice.name.toLowerCase(), voiceName: voice.name } };
  },
});
