/*
 * Checks that both kinds of records end up in one list, without duplicates or entries that lack a
 * habit, and ordered by their end.
 */
import type { GroupChallenge, PastChallenge } from '@sylva/data-access';
import type { Timestamp } from '@sylva/types';
import { historyOf } from './history-entries';

/**
 * Has only `toDate`, the one method of a timestamp that the code for spans calls.
 */
const at = (day: string) => ({ toDate: () => new Date(day) }) as Timestamp;

const record = (id: string, end: string, challengeSource = 'lightsOff'): PastChallenge => ({
  id,
  challengeSource,
  participants: 2,
  startTimestamp: at('2024-01-01'),
  endTimestamp: at(end),
});

const teamRecord = (
  challengeId: string,
  timestamp: string,
  challengeDuration: number,
  habits = ['recycling'],
): GroupChallenge => ({
  challengeId,
  groupType: 'team',
  timestamp: at(timestamp),
  challengeDuration,
  habits,
});

it('lists the challenges of both kinds of records, sorted by their end', () => {
  // The ends are 15 February for winter, 20 February for february, 11 March for spring (30 days
  // after 10 February in a leap year) and 30 June for june. The nameless and the habitless record
  // have no habit and drop out.
  const entries = historyOf(
    [record('june', '2024-06-30'), record('february', '2024-02-20'), record('nameless', '2024-05-01', '')],
    [
      teamRecord('spring', '2024-02-10', -30),
      // A positive duration: the timestamp is the end.
      teamRecord('winter', '2024-02-15', 30),
      teamRecord('habitless', '2024-01-10', -5, []),
      // The same challenge in another team.
      teamRecord('spring', '2024-02-10', -30),
    ],
  );
  expect(entries.map(({ challengeId, habit, newFormat }) => [challengeId, habit, newFormat])).toEqual([
    ['winter', 'recycling', false],
    ['february', 'lightsOff', true],
    ['spring', 'recycling', false],
    ['june', 'lightsOff', true],
  ]);
  // Both lists may be left out, for example while they are loading.
  expect(historyOf()).toEqual([]);
});
