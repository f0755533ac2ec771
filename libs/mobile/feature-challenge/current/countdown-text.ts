import { DAY, HOUR, MINUTE } from '@sylva/util';

/** Milliseconds in whole days, hours and minutes: "3d : 4h : 12min". */
export const countdownText = (left: number) =>
  `${Math.floor(left / DAY)}d : ${Math.floor((left % DAY) / HOUR)}h : ${Math.floor((left % HOUR) / MINUTE)}min`;
