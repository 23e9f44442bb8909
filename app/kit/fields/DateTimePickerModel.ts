import { action, observable } from 'mobx';
import { daysBetween, digits, formatDate } from './formatDate';

export interface DateTimePickerParam {
  /** Where the wheels start. */
  currentTime: Date;
  /** The bounds. One that `currentTime` already breaks does not count. */
  minTime?: Date;
  maxTime?: Date;
  /** The language of the words: `ar`, or English for all others. */
  locale: string;
}

const dayAfter = (day: Date, days: number) => new Date(day.getFullYear(), day.getMonth(), day.getDate() + days);

/**
 * Three wheels of rows: day, hour and minute. Day row 0 is the starting day. On the earliest day the hours begin with
 * the earliest hour, and in that hour the minutes with the earliest minute.
 */
export class DateTimePickerModel {
  readonly locale: string;
  @observable accessor leftIndex = 0;
  @observable accessor middleIndex: number;
  @observable accessor rightIndex: number;
  private readonly currentTime: Date;
  private readonly minTime?: Date;
  private readonly maxTime?: Date;

  constructor({ currentTime, minTime, maxTime, locale }: DateTimePickerParam) {
    this.currentTime = currentTime;
    this.locale = locale;
    if (minTime && currentTime >= minTime) this.minTime = minTime;
    if (maxTime && currentTime <= maxTime) this.maxTime = maxTime;
    this.middleIndex = currentTime.getHours() - this.hours[0];
    this.rightIndex = currentTime.getMinutes() - this.minutes[0];
  }

  /** The first and the last row of the day wheel. */
  get days(): [number, number] {
    const { currentTime, minTime, maxTime } = this;
    return [
      minTime ? daysBetween(currentTime, minTime) : Number.NEGATIVE_INFINITY,
      maxTime ? daysBetween(currentTime, maxTime) : Number.POSITIVE_INFINITY,
    ];
  }

  /** The earliest and the latest hour of the chosen day. */
  get hours(): [number, number] {
    const [earliest, latest] = this.boundsOfDay;
    return [earliest?.getHours() ?? 0, latest?.getHours() ?? 23];
  }

  /** The earliest and the latest minute of the chosen hour. */
  get minutes(): [number, number] {
    const [earliest, latest] = this.boundsOfDay;
    const hour = this.hours[0] + this.middleIndex;
    return [
      earliest?.getHours() === hour ? earliest.getMinutes() : 0,
      latest?.getHours() === hour ? latest.getMinutes() : 59,
    ];
  }

  leftStringAtIndex = (index: number) => formatDate(dayAfter(this.currentTime, index), ['ymdw'], this.locale);
  middleStringAtIndex = (index: number) => digits(this.hours[0] + index, 2);
  rightStringAtIndex = (index: number) => digits(this.minutes[0] + index, 2);

  @action setLeftIndex(index: number) {
    this.leftIndex = index;
    const [first, last] = this.hours;
    this.setMiddleIndex(Math.min(this.middleIndex, last - first));
  }

  @action setMiddleIndex(index: number) {
    this.middleIndex = index;
    const [first, last] = this.minutes;
    this.setRightIndex(Math.min(this.rightIndex, last - first));
  }

  @action setRightIndex(index: number) {
    this.rightIndex = index;
  }

  finalTime(): Date {
    const time = dayAfter(this.currentTime, this.leftIndex);
    time.setHours(this.hours[0] + this.middleIndex, this.minutes[0] + this.rightIndex);
    return time;
  }

  /** The bounds that lie on the chosen day. */
  private get boundsOfDay() {
    const [first, last] = this.days;
    return [first === this.leftIndex ? this.minTime : undefined, last === this.leftIndex ? this.maxTime : undefined];
  }
}
