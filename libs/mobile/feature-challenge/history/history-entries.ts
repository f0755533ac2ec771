import type { GroupChallenge, PastChallenge } from '@sylva/data-access';
import { type Span, spanOf, spanOfGroup } from './span';

interface Entry {
  /** Whether it comes from a `PastChallenge`. Older challenges have `GroupChallenge` records. */
  newFormat: boolean;
  challengeId: string;
  habit?: string;
  span: Span | undefined;
}

/** A past challenge that can be listed: its habit is known. */
export type HistoryEntry = Required<Entry>;

const entryOf = (record: PastChallenge): Entry => ({
  newFormat: true,
  challengeId: record.id,
  habit: record.challengeSource,
  span: spanOf(record),
});

const entryOfGroup = (record: GroupChallenge): Entry => ({
  newFormat: false,
  challengeId: record.challengeId,
  habit: record.habits?.[0],
  span: spanOfGroup(record),
});

/** Challenges without an end come last. */
const endOf = ({ span }: Entry) => span?.end.valueOf() ?? Number.MAX_SAFE_INTEGER;

const isNamed = (entry: Entry): entry is HistoryEntry => !!entry.habit;

/** Past challenges in the order in which they ended. With records from two teams, a challenge is listed once. */
export function historyOf(
  records: PastChallenge[] = [],
  groupRecords: GroupChallenge[] = [],
): HistoryEntry[] {
  const entries = [...records.map(entryOf), ...groupRecords.map(entryOfGroup)].filter(isNamed);
  const byId = new Map(entries.map((entry) => [entry.challengeId, entry]));
  return [...byId.values()].sort((one, other) => endOf(one) - endOf(other));
}
