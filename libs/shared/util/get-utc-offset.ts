/** Minutes from UTC to local time at 7 in the morning, after 21:00 of the next day: clocks may change overnight. */
export function getUtcOffset(now = new Date()): number {
  const evening = new Date(now).setHours(21, 0, 0, 0);
  const morning = new Date(now);
  if (now.getTime() > evening) morning.setDate(morning.getDate() + 1);
  morning.setHours(7, 0, 0, 0);
  return 0 - morning.getTimezoneOffset();
}
