/*
 * Gets a sound file of the user's voice from one of two sources and gives undefined when none
 * comes of it. A fresh recording goes through the record sheet and is then turned into WAV; a
 * picked file is returned as it is.
 */
import { Mic, Upload } from 'lucide-react';
import { openChoices, openSheet, permitted, toast } from '#/kit';
import { S } from '../texts';
import { RecordSheet } from './RecordSheet';
import { toWav } from './recording';

/** Asks for a recording of the user's voice, made now or before. */
export async function askForVoice(): Promise<File | undefined> {
  const way = await openChoices(
    [
      { id: 'record', title: S.melvoRecordASound, icon: <Mic /> },
      { id: 'upload', title: S.melvoUploadAnAudio, icon: <Upload /> },
    ] as const,
    S.YourVoice,
  );
  if (way === 'upload') return pickSound();
  // Permission is asked for before the sheet opens, as recording starts with the sheet.
  if (way !== 'record' || !(await permitted('microphone'))) return undefined;
  const recorded = await openSheet<Blob>(close => <RecordSheet close={close} />, { title: S.melvoRecordASound });
  if (!recorded) return undefined;
  const sound = await toWav(recorded).catch(() => undefined);
  if (!sound) toast(S.AudioUploadFailed);
  return sound;
}

function pickSound() {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept: '.mp3,.wav' });
  return new Promise<File | undefined>(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    // Without this the promise would stay pending when the picker is dismissed.
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}
