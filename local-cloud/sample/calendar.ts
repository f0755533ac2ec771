import { dayOf } from '../backend/streak';

export const DAY = 86_400_000;

/** How long a challenge lasts. */
export const CHALLENGE_DAYS = 30;

/** When the first two challenges began, at every company. */
export const EARLY = { winter: new Date('2024-01-22T12:00:00Z'), spring: new Date('2024-03-08T12:00:00Z') };

/** The time zone of everybody in the sample world, in minutes east of UTC. */
export const TIME_ZONE = 60;

/** The days around which the sample world is built, so that a challenge is always running. */
export function calendarFor(now: Date) {
  const today = dayOf(now, TIME_ZONE);
  /** Day 4 was a Monday. */
  const monday = today - ((today - 4) % 7);
  /** A moment on a local day, at lunch unless said otherwise. */
  const on = (day: number, hour = 12) => new Date(day * DAY + (hour * 60 - TIME_ZONE) * 60_000);
  const start = monday - 14;
  return {
    today,
    on,
    start,
    end: start + CHALLENGE_DAYS,
    last: { start: start - 60, end: start - 60 + CHALLENGE_DAYS },
    next: start + CHALLENGE_DAYS + 11,
  };
}
export type Calendar = ReturnType<typeof calendarFor>;
