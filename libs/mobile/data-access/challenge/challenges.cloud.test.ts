/*
 * Reads past challenges of both kinds through the app's queries from a prepared cloud, and checks
 * that the lists of people do not get into the results.
 */
import { withApp } from '../test-app';

const members = ['mira', 'jonas', 'ben'];
/**
 * Pages have 5 records, so twelve need three pages. As 5 is odd, the first page ends between two
 * records with the same end.
 */
const ids = Array.from({ length: 12 }, (_, index) => `c${index}`);
const world = {
  accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
  documents: {
    'challenges/old': { challengeId: 'old', groupType: 'mainGroup', members },
    ...Object.fromEntries(
      ids.map((id, index) => [
        `challengesNew/${id}`,
        // The latest come first, and always two end at the same time.
        {
          id,
          participants: members,
          endTimestamp: { time: new Date(2025, 0, 12 - (index >> 1)).toISOString() },
        },
      ]),
    ),
  },
};

const my = withApp({ world, uid: 'mira' });

it('knows all challenges that are over, and how many took part but not who', async () => {
  const { queryClient, pastChallengesNewQuery, challengeGroupsQuery } = my.app.data;
  const past = await queryClient.fetchQuery(pastChallengesNewQuery('mira'));
  // Both sides are sorted, so this ignores the order but notices a record that is lost or read
  // twice.
  expect(past.map(({ id }) => id).toSorted()).toEqual(ids.toSorted());
  expect(past.every(({ participants }) => participants === 3)).toBe(true);
  const groups = await queryClient.fetchQuery(challengeGroupsQuery('mira', 'old'));
  expect(groups).toEqual([{ challengeId: 'old', groupType: 'mainGroup' }]);
});
