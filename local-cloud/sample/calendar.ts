import { dayOf } from '../backend/streak';

export const DAY = 86_400_000;

/** How long a challenge lasts. */
export const CHALLENGE_DAYS = 30;

/** When the first two challenges began, at every company. */
export const EARLY = { winter: new Date('2024-01-22T12:00:00Z'), spring: new Date('2024-03-08T12:00:00Z') };

/** Everybody in the sample world lives in this machine's time zone, as its browser does. In minutes east of UTC. */
export const TIME_ZONE = -new Date().getTimezoneOffset();

/** The days around which the sample world is built, so that a challenge is always running. */
export function calendarFor(now: Date) {
  const today = dayOf(now, TIME_ZONE);
  /** Day 4 was a Monday. */
  const monday = today - ((today - 4) % 7);
  /** A moment on a local day, at lunch unless said otherwise. */
  const on = (day: number, hour = 12) => new Date(day * DAY + (hour * 60 - TIME_ZONE) * 60_000);
  /** A challenge from its first day to its last. */
  const challengeFrom = (start: number) => ({ start, end: start + CHALLENGE_DAYS - 1 });
  const running = challengeFrom(monday - 14);
  return {
    today,
    on,
    ...running,
    last: challengeFrom(running.start - 60),
    next: running.end + 12,
  };
}
export type Calendar = ReturnType<typeof calendarFor>;
