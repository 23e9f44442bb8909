import { page } from '#/nav';
import type { VoiceLibraryItem } from '#wire';

export interface VoicesParam {
  /** The address of the present one. */
  voice: string;
  /** Theirs come first: "1" male, "2" female. */
  sex: string;
  /** Somebody who has a voice already. */
  roleId?: string;
}

/** Lets the user choose how somebody sounds. No answer when they keep the voice they have. */
export const openVoices = page<VoicesParam, VoiceLibraryItem>(() => import('./CreateCharacterVoice'));
