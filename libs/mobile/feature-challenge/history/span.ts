import type { GroupChallenge, PastChallenge } from '@sylva/data-access';
import dayjs, { type Dayjs } from 'dayjs';

/** From when to when a challenge went on, where the user is. */
export interface Span {
  start: Dayjs;
  end: Dayjs;
}

/** Nothing as long as its record does not say when it ended. */
export const spanOf = ({
  endTimestamp: end,
  startTimestamp: start = end,
}: Pick<PastChallenge, 'startTimestamp' | 'endTimestamp'>): Span | undefined =>
  start && end && { start: dayjs(start.toDate()), end: dayjs(end.toDate()) };

/** Old records count their days forward or back, as the sign says. */
export function spanOfGroup({
  timestamp,
  challengeDuration,
}: Pick<GroupChallenge, 'timestamp' | 'challengeDuration'>): Span {
  const known = dayjs(timestamp?.toDate());
  const other = known.subtract(challengeDuration || -1, 'day');
  return other.isBefore(known) ? { start: other, end: known } : { start: known, end: other };
}

/** The whole days between, and one more: people count the first and the last. */
export const daysOf = (span: Span | undefined) => (span?.end.diff(span.start, 'day') ?? 0) + 1;
