const MINUTE = 60_000;
const HOUR = 60;
const DAY = 24 * HOUR;

/** Milliseconds in whole days, hours and minutes: "3d : 4h : 12min". */
export function countdownText(left: number): string {
  const minutes = Math.floor(left / MINUTE);
  return `${Math.floor(minutes / DAY)}d : ${Math.floor((minutes % DAY) / HOUR)}h : ${minutes % HOUR}min`;
}
