/*
 * Opens the date and time picker in the current language and shows the chosen moment written for
 * that language.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Button, showDateTimePicker } from '#/kit';
import { texts } from '#/texts';
import { Group } from './Group';

/**
 * Months count from 0, so 11 is December and the upper limit is local midnight at the start of 31
 * December 2100.
 */
const pick = (locale: string) =>
  showDateTimePicker({
    currentTime: new Date(),
    minTime: new Date(),
    maxTime: new Date(2100, 11, 31),
    locale,
  });

export const Pickers = observer(() => {
  // Undefined until a first choice. A null or undefined answer from the picker falls back to the
  // former time, so closing it without choosing doesn't wipe the display.
  const [time, setTime] = useState<Date>();
  return (
    <Group title="Day and time">
      <Button onClick={async () => setTime((await pick(texts.code)) ?? time)}>Pick a time</Button>
      <p className="text-14 text-ink-soft">{time ? time.toLocaleString(texts.code) : 'None yet'}</p>
    </Group>
  );
});
