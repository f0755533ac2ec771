import { DATE_FORMAT } from '@sylva/util';
import dayjs, { type Dayjs } from 'dayjs';

const keyOf = (day: Dayjs) => day.format(DATE_FORMAT);

/** Monday is 0, in every language. */
const weekdayOf = (day: Dayjs) => (day.day() + 6) % 7;

export const isWeekend = (weekday: number) => weekday > 4;

export interface Streak {
  /** Days in a row up to now. A weekend without a review does not end them. */
  count: number;
  /** The same, ended by any day without a review. */
  unbroken: number;
  /** Which days of this week have a review, Monday first. */
  week: boolean[];
}

/** Counts the streak in a challenge from the times of its reviews, in the device's time zone. */
export function streakOf(reviewed: Date[], start: Date, now: Date): Streak {
  const days = new Set(reviewed.map((time) => keyOf(dayjs(time))));
  const isReviewed = (day: Dayjs) => days.has(keyOf(day));
  // Every day has a noon, also where clocks change at midnight.
  const today = dayjs(now).hour(12);
  const monday = today.subtract(weekdayOf(today), 'day');

  const countBack = (isPause: (day: Dayjs) => boolean) => {
    let count = Number(isReviewed(today));
    for (let day = today.subtract(1, 'day'); !day.isBefore(start, 'day'); day = day.subtract(1, 'day')) {
      if (isReviewed(day)) count += 1;
      else if (!isPause(day)) break;
    }
    return count;
  };

  return {
    count: countBack((day) => isWeekend(weekdayOf(day))),
    unbroken: countBack(() => false),
    week: Array.from({ length: 7 }, (_, weekday) => isReviewed(monday.add(weekday, 'day'))),
  };
}
