// Voices to choose from, for people whom users invent.
import type { Voice } from '../people';
import { toneOf } from './hear';
import { voiceOf } from './index';

/**
 * Voice is what an entry is recognised by: namedVoice compares base, pitch and pace, so two
 * entries with the same three would both be found as the earlier one.
 */
export interface NamedVoice {
  name: string;
  /**
   * Plays no part in nearestVoice, which goes by height alone: a man recorded at 139 Hz gets Alma,
   * whose 165 * 0.84 is 138.6.
   */
  gender: 'woman' | 'man';
  sounds: string;
  voice: Voice;
  /** What one hears of it. */
  says: string;
}

/**
 * Pitch and pace have to stay between 0.5 and 2. They travel as text in the sample's address, and
 * voiceFrom pulls anything outside into that range, after which namedVoice, which compares
 * exactly, would no longer find the entry.
 */
const voice = (base: Voice['base'], pitch: number, pace: number): Voice => ({ base, pitch, pace });

/**
 * Changed numbers or a changed sentence give another sample address, and a voice that somebody was
 * given with the old numbers is no longer found by namedVoice. Where two entries are equally near
 * to a recording, the earlier one wins.
 */
export const voiceLibrary: readonly NamedVoice[] = [
  {
    name: 'Alma',
    gender: 'woman',
    sounds: 'Low and unhurried',
    voice: voice('slt', 0.84, 0.9),
    says: 'I’m Alma. Take your coat off. The night is long, and so is the story.',
  },
  {
    name: 'Greta',
    gender: 'woman',
    sounds: 'Low and brisk',
    voice: voice('slt', 0.9, 1.12),
    says: 'Greta. You’re late, the soup is hot, and I have questions. Sit.',
  },
  {
    name: 'Nell',
    gender: 'woman',
    sounds: 'Warm and even',
    voice: voice('slt', 0.97, 0.95),
    says: 'I’m Nell. I kept you a seat by the window. The tea is still warm.',
  },
  {
    name: 'Ruth',
    gender: 'woman',
    sounds: 'Clear and calm',
    voice: voice('slt', 1.03, 0.9),
    says: 'I’m Ruth. Whatever it is, we will look at one half first, and then at the other.',
  },
  {
    name: 'Vera',
    gender: 'woman',
    sounds: 'Clear and lively',
    voice: voice('slt', 1.06, 1.1),
    says: 'Vera! I found the key, I found the door, and they have never met. Are you coming?',
  },
  {
    name: 'Wren',
    gender: 'woman',
    sounds: 'Light and gentle',
    voice: voice('slt', 1.13, 0.94),
    says: 'I’m Wren. You don’t have to say anything. I like it when people are just here.',
  },
  {
    name: 'Pia',
    gender: 'woman',
    sounds: 'Light and quick',
    voice: voice('slt', 1.17, 1.14),
    says: 'Pia here. Short version: it worked. Long version: it worked twice, and then the roof was gone.',
  },
  {
    name: 'Lotte',
    gender: 'woman',
    sounds: 'High and playful',
    voice: voice('slt', 1.25, 1.04),
    says: 'I’m Lotte. Guess what’s behind my back. No. No. Not even close, and now it’s awake.',
  },
  {
    name: 'Magnus',
    gender: 'man',
    sounds: 'Very deep and slow',
    voice: voice('rms', 0.82, 0.92),
    says: 'I am Magnus. I have waited for a hundred years. I can wait until you’ve finished your biscuit.',
  },
  {
    name: 'Silas',
    gender: 'man',
    sounds: 'Deep and dry',
    voice: voice('rms', 0.91, 1.04),
    says: 'Silas. I was told that this would be fun. I’ve read the list, and fun isn’t on it.',
  },
  {
    name: 'Hugh',
    gender: 'man',
    sounds: 'Calm and close',
    voice: voice('rms', 1, 0.94),
    says: 'I’m Hugh. Breathe out. The rest of the evening belongs to nobody but us.',
  },
  {
    name: 'Felix',
    gender: 'man',
    sounds: 'Bright and quick',
    voice: voice('rms', 1.15, 1.14),
    says: 'Felix! Don’t look down, don’t look back, and whatever you do, don’t look in the oven.',
  },
  {
    name: 'Angus',
    gender: 'man',
    sounds: 'Weathered, from the north',
    voice: voice('awb', 0.88, 0.92),
    says: 'I’m Angus. The sea was in a mood this morning. I told it that it wasn’t the only one.',
  },
  {
    name: 'Ewan',
    gender: 'man',
    sounds: 'Friendly, from the north',
    voice: voice('awb', 1, 1.03),
    says: 'Ewan’s the name. I know a shortcut. It takes longer, but there’s a bakery on the way.',
  },
  {
    name: 'Callum',
    gender: 'man',
    sounds: 'Eager and restless',
    voice: voice('awb', 1.14, 1.14),
    says: 'Callum! I’ve packed the rope, the map and the cheese. What else could one possibly need?',
  },
  {
    name: 'Bolt',
    gender: 'man',
    sounds: 'A machine with good manners',
    voice: voice('kal16', 1, 1),
    says: 'I am Bolt. I have counted the stars for you. There is one too many. I will look into it.',
  },
];

/** One hears a voice by its sample; characters are given theirs by the sample's address. */
export const sampleOf = ({ voice, says }: NamedVoice): string => voiceOf(voice, says);

/** The one of the library that somebody has. */
export const namedVoice = (one: Voice): NamedVoice | undefined =>
  voiceLibrary.find(
    ({ voice: { base, pitch, pace } }) => base === one.base && pitch === one.pitch && pace === one.pace,
  );

/** How high each speaks by itself, in Hertz. */
const tones: Record<Voice['base'], number> = { slt: 165, rms: 102, awb: 125, kal16: 98 };

/** The voice that is as high as the one in a recording, or nearly so. */
export async function nearestVoice(recording: Uint8Array): Promise<NamedVoice | undefined> {
  const tone = await toneOf(recording);
  // Without a tone there is nothing to compare with, so silence or too short a recording gives no
  // voice instead of an arbitrary one.
  if (!tone) return undefined;
  // The base's own height times pitch is what is heard, since speak.mjs plays the sound faster by
  // that factor. The logarithm compares ratios, as the ear does: half and double the height are
  // equally far away. For 120 Hz, Felix with 102 * 1.15 = 117.3 is at 0.023 and Ewan with 125 at
  // 0.041, so Felix is nearer.
  const distance = ({ voice: { base, pitch } }: NamedVoice) => Math.abs(Math.log((tones[base] * pitch) / tone));
  // Sorts a copy, because the library is shared and its order settles ties. There is no limit to
  // the distance: a voice of 300 Hz still gets Lotte, the highest with about 206.
  return voiceLibrary.toSorted((one, other) => distance(one) - distance(other))[0];
}
