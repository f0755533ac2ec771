/*
 * Checks `streakOf` on fixed calendars, passing `now` in so that the day of the run has no effect.
 * The two tables compare the counts, around weekends and gaps and across clock changes and a new
 * year. The last test checks the marks of the week.
 */
import { streakOf } from './streak';

/** Noon of days in June 2025; 2, 9 and 16 June were Mondays. */
const june = (...days: number[]) => days.map((day) => new Date(2025, 5, day, 12));
const workdays = [2, 3, 4, 5, 6];

// The columns after the name are reviews, start, today, `count` and `unbroken`. With the gap on a
// workday, Friday counts, the weekend is passed over and the missing Thursday stops the count at
// 1.
it.each([
  ['a full week, and today', june(...workdays, 9), 2, 9, 6, 1],
  ['a full week, and none yet today', june(...workdays), 2, 9, 5, 0],
  ['a gap on a workday', june(2, 3, 4, 6), 2, 9, 1, 0],
  ['a Sunday as well', june(...workdays, 8, 9), 2, 9, 7, 2],
  ['a Saturday, and none yet on Sunday', june(...workdays, 7), 2, 8, 6, 6],
  ['a start on a Saturday', june(...workdays, 9), 0, 9, 6, 1],
  ['a start today', june(9), 9, 9, 1, 1],
  ['no review at all', [], 9, 9, 0, 0],
  ['two reviews on one day', [...june(9, 10), new Date(2025, 5, 10, 20)], 2, 10, 2, 2],
])('counts %s', (_what, reviewed, start, today, count, unbroken) => {
  const now = new Date(2025, 5, today, 8);
  expect(streakOf(reviewed, new Date(2025, 5, start, 18), now)).toMatchObject({ count, unbroken });
});

it.each([
  ['in spring', new Date(2025, 2, 27), new Date(2025, 3, 2)],
  ['in autumn', new Date(2025, 9, 23), new Date(2025, 9, 29)],
  ['at the turn of the year', new Date(2025, 11, 29), new Date(2026, 0, 4)],
])('counts days from midnight to midnight %s', (_when, start, today) => {
  const reviewed = Array.from({ length: 7 }, (_, day) => {
    const time = new Date(start);
    time.setDate(start.getDate() + day);
    // Reviews alternate between 00:30 and 23:30, so neighbours lie about 1 or 47 hours apart and
    // only counting by calendar day gives 7.
    time.setHours(day % 2 ? 23 : 0, 30);
    return time;
  });
  for (const hour of [0, 23])
    expect(streakOf(reviewed, start, new Date(today.setHours(hour, 45)))).toMatchObject({
      count: 7,
      unbroken: 7,
    });
});

it('marks the days of this week, Monday first', () => {
  // Sunday the 8th still belongs to the week of Monday the 2nd, so the 9th and 11th stay unmarked.
  const week = (day: number) => streakOf(june(7, 8, 9, 11), june(2)[0]!, june(day)[0]!).week;
  expect(week(11)).toEqual([true, false, true, false, false, false, false]);
  expect(week(8)).toEqual([false, false, false, false, false, true, true]);
});
