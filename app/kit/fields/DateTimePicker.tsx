/*
 * Connects three wheels to one model. Each wheel gets its row, range and labels from the model,
 * and a turn goes back through the model's setters, which may also pull the wheels after it into
 * range. Done closes with the model's time, cancel with nothing.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { i18nObjInLocale } from '#/texts/dates';
import { Tap } from '../buttons/Tap';
import { DateTimePickerModel, type DateTimePickerParam } from './DateTimePickerModel';
import { Wheel } from './Wheel';

/** The picker's sheet: day, hour and minute side by side, in this order in every language. It is white in both themes. */
export const DateTimePicker = observer(
  ({ close, ...param }: DateTimePickerParam & { close: (time?: Date) => void }) => {
    // Made once, so the chosen rows survive a redraw; the model does not see later changes of
    // `param`.
    const [model] = useState(() => new DateTimePickerModel(param));
    const words = i18nObjInLocale(param.locale);
    // The model gives hours and minutes as clock values, but the wheels count rows from 0: hours
    // [14, 23] become rows [0, 9]. Days are rows already and go in unchanged.
    const rowsFrom = ([first, last]: [number, number]): [number, number] => [0, last - first];
    // `Wheel` is no observer and calls the labels itself, so the indexes and ranges read here are
    // what redraws it after a turn.
    return (
      <section className="safe-bottom rounded-t-20 bg-white text-[#000046]">
        <header className="flex h-44 items-center justify-between text-16">
          <Tap className="h-full px-16 text-black/54" onClick={() => close()}>
            {words.cancel}
          </Tap>
          <Tap className="h-full px-16 font-medium text-[#2196f3]" onClick={() => close(model.finalTime())}>
            {words.done}
          </Tap>
        </header>
        <div dir="ltr" className="relative flex justify-between p-8 text-18">
          <div className="absolute inset-x-8 top-1/2 h-36 -translate-y-1/2 rounded-8 bg-black/5" />
          <Wheel
            className="flex-4"
            at={model.leftIndex}
            rows={model.days}
            label={model.leftStringAtIndex}
            onTurn={row => model.setLeftIndex(row)}
          />
          <Wheel
            className="flex-1"
            at={model.middleIndex}
            rows={rowsFrom(model.hours)}
            label={model.middleStringAtIndex}
            onTurn={row => model.setMiddleIndex(row)}
          />
          <span className="relative self-center">:</span>
          <Wheel
            className="flex-1"
            at={model.rightIndex}
            rows={rowsFrom(model.minutes)}
            label={model.rightStringAtIndex}
            onTurn={row => model.setRightIndex(row)}
          />
        </div>
      </section>
    );
  },
);
