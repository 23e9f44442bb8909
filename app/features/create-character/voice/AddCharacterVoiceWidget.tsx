/*
 * Shows the character's voice in the form, or a button to add one. A tap on the voice plays or
 * stops it, and the arrow opens the page of voices, whose answer is written back into content. The
 * error colours the border of the empty button and has no effect once there is a voice.
 */
import { ChevronRight, Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FieldTitle, Tap } from '#/kit';
import { MyAudioPlayer } from '#/media';
import type { Content } from '../content';
import { S } from '../texts';
import { openVoices } from './openVoices';
import { PlaySign } from './PlaySign';

/** The voice that somebody has been given, to be heard or changed. */
export const AddCharacterVoiceWidget = observer(({ content, error }: { content: Content; error?: string }) => {
  // Made in a state initialiser so that one player lasts for all renders; a new one each time
  // would lose hold of the sound being played.
  const [player] = useState(() => new MyAudioPlayer());
  // Leaving the form stops the sound, which would otherwise outlive the widget.
  useEffect(() => () => player.stop(), [player]);
  const { roleVoice, roleVoiceName, sex } = content;
  const choose = async () => {
    // Stopped first, since the page of voices plays samples with a player of its own.
    player.stop();
    const voice = await openVoices({ voice: roleVoice, sex });
    // Without an answer both fields stay as they were. Address and name are set together so that
    // the label belongs to the voice heard; an address without a name is labelled S.YourVoice.
    if (voice) Object.assign(content, { roleVoice: voice.voiceUrl, roleVoiceName: voice.voiceName });
  };
  return (
    <section data-field="roleVoice" aria-label={S.CharactersVoice} className="pt-24">
      <FieldTitle required>{S.CharactersVoice}</FieldTitle>
      {roleVoice ? (
        <div className="flex h-52 items-center rounded-12 bg-surface">
          <Tap
            rapid
            className="flex h-full min-w-0 flex-1 items-center gap-10 ps-14 text-start"
            onClick={() =>
              player.state === 'stop' || player.state === 'completed' ? player.playUrl(roleVoice) : player.stop()
            }
          >
            <PlaySign player={player} />
            <span className="truncate font-medium text-14">{roleVoiceName || S.YourVoice}</span>
          </Tap>
          <Tap aria-label={S.CharactersVoice} className="grid h-full w-52 place-items-center" onClick={choose}>
            <ChevronRight className="size-18 text-ink-soft rtl:-scale-x-100" />
          </Tap>
        </div>
      ) : (
        <Tap
          className={`flex h-52 w-full items-center justify-center gap-8 rounded-12 border bg-surface text-14 ${error ? 'border-main' : 'border-transparent'}`}
          onClick={choose}
        >
          <Plus className="size-18 text-main" />
          {S.melvoAddVoice}
        </Tap>
      )}
    </section>
  );
});
