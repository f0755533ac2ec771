/** Minutes from UTC to local time, as they will be when the next working day begins. */
export function getUtcOffset(now = new Date()): number {
  const evening = new Date(now).setHours(21, 0, 0, 0);
  const morning = new Date(now);
  if (now.getTime() > evening) morning.setDate(morning.getDate() + 1);
  morning.setHours(7, 0, 0, 0);
  return 0 - morning.getTimezoneOffset();
}
