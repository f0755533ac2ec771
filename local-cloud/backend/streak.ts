const DAY = 86_400_000;
const MINUTE = 60_000;

/** The local day at `time`, as the number of days since 1 January 1970. `timeZone` is in minutes east of UTC. */
export const dayOf = (time: Date, timeZone = 0): number =>
  Math.floor((time.getTime() + timeZone * MINUTE) / DAY);

/** Day 0 was a Thursday. */
const isWeekend = (day: number) => [2, 3].includes(day % 7);

/**
 * Days in a row up to today on which somebody reviewed. A weekend without a review does not end the row. Rewards go by
 * this; the streak that users see is counted by the app.
 */
export function streakOn(today: number, reviewed: number[]): number {
  const days = new Set(reviewed);
  let streak = days.has(today) ? 1 : 0;
  for (let day = today - 1; days.has(day) || isWeekend(day); day -= 1) if (days.has(day)) streak += 1;
  return streak;
}
