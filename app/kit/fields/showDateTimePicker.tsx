import { openSheet } from '../dialogs/Sheet';
import type { DateTimePickerParam } from './DateTimePickerModel';

/** Asks for a day and a time: `const time = await showDateTimePicker({ currentTime: new Date(), locale: texts.code })`. */
export async function showDateTimePicker(param: DateTimePickerParam): Promise<Date | undefined> {
  const { DateTimePicker } = await import('./DateTimePicker');
  return openSheet<Date>(close => <DateTimePicker {...param} close={close} />, { bare: true });
}
