// What the people of Melvo sound like.
import { people, type Voice } from '../people';

/** Only what is spoken: no *actions*, no markup. */
export const speechOf = (text: string): string =>
  text
    .replace(/\*[^*]*\*|<[^>]*>|[_`#~]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/** Somebody without a voice of their own gets one that stays theirs. */
function ownVoice(id: string): Voice {
  const number = Number(id) || 0;
  return (
    people.find(person => person.id === id)?.voice ?? {
      base: (['slt', 'rms', 'awb'] as const)[number % 3] ?? 'slt',
      pitch: 0.9 + (number % 7) * 0.04,
      pace: 0.94 + (number % 5) * 0.04,
    }
  );
}

/** The address of a text as somebody says it. */
export function voiceOf(who: string | Voice, text: string): string {
  const { base, pitch, pace } = typeof who === 'string' ? ownVoice(who) : who;
  return `/media/voices/${base}.wav?${new URLSearchParams({ pitch: String(pitch), pace: String(pace), text: speechOf(text) })}`;
}
