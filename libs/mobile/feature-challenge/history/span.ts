import type { GroupChallenge, PastChallenge } from '@sylva/data-access';
import dayjs, { type Dayjs } from 'dayjs';

/** The start and end of a challenge, in the device's time zone. */
export interface Span {
  start: Dayjs;
  end: Dayjs;
}

/** Undefined while the record has no end. */
export const spanOf = ({
  endTimestamp: end,
  startTimestamp: start = end,
}: Pick<PastChallenge, 'startTimestamp' | 'endTimestamp'>): Span | undefined =>
  start && end && { start: dayjs(start.toDate()), end: dayjs(end.toDate()) };

/** The timestamp of an old record is the start if the duration is negative, and the end if it is positive. */
export function spanOfGroup({
  timestamp,
  challengeDuration,
}: Pick<GroupChallenge, 'timestamp' | 'challengeDuration'>): Span {
  const known = dayjs(timestamp?.toDate());
  const other = known.subtract(challengeDuration || -1, 'day');
  return other.isBefore(known) ? { start: other, end: known } : { start: known, end: other };
}

/** The whole days between start and end, plus one: people count both the first and the last day. */
export const daysOf = (span: Span | undefined) => (span?.end.diff(span.start, 'day') ?? 0) + 1;
