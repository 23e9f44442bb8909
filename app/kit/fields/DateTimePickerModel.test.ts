/*
 * Checks the picker's model without drawing it: a test opens it at a time, turns wheels by row and
 * compares `finalTime()`. The last test covers how `formatDate` names days and writes single
 * elements.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DateTimePickerModel, type DateTimePickerParam } from './DateTimePickerModel';
import { formatDate } from './formatDate';

/**
 * Text without a zone is read as local time, which is also what the model's hours and minutes use.
 */
const at = (text: string) => new Date(`${text}:00`);
const open = (currentTime: string, bounds: Partial<DateTimePickerParam> = {}) =>
  new DateTimePickerModel({ currentTime: at(currentTime), locale: 'en', ...bounds });

// Gives the real clock back after the test that fixes it, even when that one fails.
afterEach(() => void vi.useRealTimers());

test('on the earliest day the wheels begin with the earliest hour and minute', () => {
  // The start equals the earliest time, and a bound that is only met still counts.
  const now = at('2026-03-02T14:35');
  const picker = open('2026-03-02T14:35', { minTime: now, maxTime: at('2100-12-31T00:00') });
  expect(picker.finalTime()).toEqual(now);
  expect([picker.hours, picker.minutes]).toEqual([
    [14, 23],
    [35, 59],
  ]);
  // Row 1 after 14 is 15, no longer the earliest hour, so the minutes begin at 00 again.
  picker.setMiddleIndex(1);
  expect([picker.middleStringAtIndex(1), picker.rightStringAtIndex(0)]).toEqual(['15', '00']);
  expect(picker.days[0]).toBe(0);
  // The last day allows only 00:00, so hour row 1 is pulled back to 0.
  picker.setLeftIndex(picker.days[1]);
  expect(picker.finalTime()).toEqual(at('2100-12-31T00:00'));
});

test('back on the earliest day, hour and minute stay within the day', () => {
  const picker = open('2026-03-02T22:50', { minTime: at('2026-03-02T22:50') });
  picker.setLeftIndex(1);
  picker.setMiddleIndex(20);
  picker.setRightIndex(45);
  // The hours are now 22 to 23, so row 20 becomes row 1, which is 23. That hour has all its
  // minutes, and 45 stays.
  picker.setLeftIndex(0);
  expect(picker.finalTime()).toEqual(at('2026-03-02T23:45'));
  // In hour 22 the minutes run from 50 to 59, so row 45 becomes row 9: 50 + 9 = 59.
  picker.setMiddleIndex(0);
  expect(picker.finalTime()).toEqual(at('2026-03-02T22:59'));
});

test('both bounds hold when they lie on one day', () => {
  const picker = open('2026-03-02T10:20', { minTime: at('2026-03-02T10:10'), maxTime: at('2026-03-02T12:05') });
  expect(picker.finalTime()).toEqual(at('2026-03-02T10:20'));
  expect([picker.days, picker.hours]).toEqual([
    [0, 0],
    [10, 12],
  ]);
  // Row 2 is 12 o'clock, where minutes end at 05. The minute row was 10, from 20 - 10, and is cut
  // to 5.
  picker.setMiddleIndex(2);
  expect(picker.finalTime()).toEqual(at('2026-03-02T12:05'));
});

test('a bound that the starting time breaks is dropped', () => {
  // The earliest time lies after the start and the latest before it, so neither is kept and the
  // days are endless.
  const picker = open('2026-03-02T10:20', { minTime: at('2026-03-03T00:00'), maxTime: at('2026-03-01T00:00') });
  expect(picker.days).toEqual([Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY]);
  expect(picker.finalTime()).toEqual(at('2026-03-02T10:20'));
});

test('days follow the calendar over leap days and changes of the clock', () => {
  const picker = open('2028-02-28T23:30');
  const days = [1, 2, 30, 366].map(row => {
    picker.setLeftIndex(row);
    return picker.finalTime();
  });
  expect(days).toEqual(['2028-02-29', '2028-03-01', '2028-03-29', '2029-02-28'].map(day => at(`${day}T23:30`)));
});

test('a day is named as its language does', () => {
  // `ymdw` compares with the current day and year, so the clock must stand still: December 31 goes
  // without its year, January 5 needs it.
  vi.useFakeTimers({ now: at('2026-12-29T12:00') });
  const name = (day: string, locale = 'en') => formatDate(at(`${day}T00:00`), ['ymdw'], locale);
  expect([name('2026-12-29'), name('2026-12-31'), name('2027-01-05')]).toEqual([
    'Today',
    'Thur Dec 31',
    'Tue Jan 05, 2027',
  ]);
  expect([name('2026-12-29', 'ar'), name('2026-12-28', 'ar'), name('2026-12-29', 'vi')]).toEqual([
    'اليوم',
    'الإثنين ديسمبر 28',
    'Today',
  ]);
  expect([name('2026-12-31', 'ja'), name('2027-01-05', 'ko'), name('2027-01-05', 'es')]).toEqual([
    '12月31日(木)',
    '2027년01월05일 (화)',
    'mar, 5 ene 2027',
  ]);
  // Separators are no elements and stay as they are; `d` is not padded, while `hh` turns 15 into
  // 03.
  expect(formatDate(at('2026-02-03T15:04'), ['yyyy', '-', 'mm', '-', 'd', ' ', 'hh', ':', 'nn', ' ', 'am'], 'en')).toBe(
    '2026-02-3 03:04 PM',
  );
});
