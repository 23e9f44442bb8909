// Speaking with a character.
import { post } from '../endpoint';
import { text } from '../fields';

export const call = {
  postLiveKitConfig: post('/base/aiChat/liveKitConfig', { characterId: text, voiceUrl: text }),
};
