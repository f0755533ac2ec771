/*
 * Runs the app's query client against a local cloud and checks which records outlast a restart,
 * which go when the user changes, and what is fresh once a mutation ends. Before each test the
 * stored records are restored and kept from then on, with a shortened pause between writes.
 * `restart` waits for the last write before it starts the app again. Mutations are built straight
 * from the mutation cache, without React, and a `QueryObserver` with a subscriber plays the part
 * of a mounted screen.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { type Group, ZuzeProject } from '@sylva/types';
import { type MutationOptions, QueryObserver } from '@tanstack/react-query';
import { persistQueryClient } from '@tanstack/react-query-persist-client';
import { until } from '../../platform/test-device';
import { type Data, withApp } from '../test-app';

const START = Date.parse('2025-06-02T08:00:00Z');
const company = {
  id: 'birch',
  type: 'mainGroup',
  customer: 'birch',
  members: ['mira'],
  teamChallenge: { startTimestamp: { time: new Date(START).toISOString() } },
};
const team = { id: 'owls', type: 'team', customer: 'birch', members: ['jonas'], name: 'Owls' };
const world = {
  accounts: ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example`, customers: ['birch'] })),
  documents: {
    'users/mira': { customer: 'birch' },
    'groups/birch': company,
    'groups/owls': team,
    'groups/birch/publicProfiles/mira': { seedlingsEarned: 5 },
  },
};

const my = withApp({ world, uid: 'mira' });

/** Keeps the records on the device, as the app's root component does. */
async function keepRecords() {
  const { queryClient, persistOptions } = my.app.data;
  const [, isRestored] = persistQueryClient({ queryClient, ...persistOptions });
  await isRestored;
}

/** The app writes the records once a second. Here it waits only 10 ms. */
const { setTimeout } = global;
/**
 * Calls the timer that was taken from `global` above, before the spy replaces it; through `global`
 * it would call itself without end. Only a pause of exactly 1000 ms shrinks: 1000 becomes 10,
 * while 2000 stays 2000.
 */
const hurry = (run: () => void, ms?: number) => setTimeout(run, ms === 1000 ? 10 : ms);
/**
 * This `wait` comes from Node's own module, so the spy does not touch it. The 50 ms leave room for
 * the shortened pause of 10 ms and the write itself.
 */
const areWritten = () => wait(50);

async function restart() {
  await areWritten();
  await my.start();
  await keepRecords();
}

beforeEach(async () => {
  jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  await keepRecords();
});

it('keeps the records over restarts, even if refetches fail', async () => {
  const load = async () => {
    const { queryClient, mainGroupQuery, topMembersQuery } = my.app.data;
    // Without this the client's default would repeat a refused request up to three times, with
    // growing pauses, before `load` rejects.
    const once = { retry: false };
    return [
      await queryClient.fetchQuery({ ...mainGroupQuery('birch'), ...once }),
      await queryClient.fetchQuery({ ...topMembersQuery('birch', 'mira'), ...once }),
    ];
  };
  const loaded = await load();
  my.refuse('groups', 403);
  await restart();
  // The failed refetch leaves the query with an error but also with its old data. `isWorthKeeping`
  // looks at the data and its age, not at the status, so the next restart must still find both
  // records.
  await expect(load()).rejects.toThrow();
  await restart();

  const { queryClient, mainGroupQuery, topMembersQuery } = my.app.data;
  const group = queryClient.getQueryData(mainGroupQuery('birch').queryKey);
  expect([group, queryClient.getQueryData(topMembersQuery('birch', 'mira').queryKey)]).toMatchObject(loaded);
  expect(group?.teamChallenge?.startTimestamp?.toMillis()).toBe(START);
});

it('does not show the records to the next user', async () => {
  const { queryClient, mainGroupQuery, listenToSessionEnd } = my.app.data;
  const { queryKey } = mainGroupQuery('birch');
  const isOver = jest.fn();
  listenToSessionEnd(isOver);
  await queryClient.fetchQuery(mainGroupQuery('birch'));
  await areWritten();
  const records = my.device.stored.get('records') ?? '';
  // Shows that the records did reach the device. Otherwise the check after signing out would pass
  // without proving anything.
  expect(records).toContain('teamChallenge');

  await my.signIn('jonas');
  expect(isOver).toHaveBeenCalledTimes(1);
  expect(queryClient.getQueryData(queryKey)).toBeUndefined();
  await my.app.data.signOut();
  expect(isOver).toHaveBeenCalledTimes(2);
  await areWritten();
  expect(my.device.stored.get('records') ?? '').not.toContain('teamChallenge');

  // As if the app had ended before it deleted the records.
  my.device.stored.set('records', records);
  await my.signIn('jonas');
  await restart();
  expect(my.app.data.queryClient.getQueryData(queryKey)).toBeUndefined();
});

it('forgets records that are older than a week', async () => {
  const { queryClient, groupQuery } = my.app.data;
  const updatedAt = Date.now() - 8 * 24 * 60 * 60 * 1000;
  // The age counts for each record by itself: 8 days are more than `WEEK`, so `isWorthKeeping`
  // leaves it out of the next write. The data is null and not undefined, since a query without
  // data would be left out anyway.
  queryClient.setQueryData(groupQuery('owls').queryKey, null, { updatedAt });
  await restart();
  expect(my.app.data.queryClient.getQueryData(groupQuery('owls').queryKey)).toBeUndefined();
});

it('does not keep records with a short `gcTime` on the device', async () => {
  const { queryClient, groupQuery, publicProfileQuery } = my.app.data;
  await queryClient.fetchQuery(groupQuery('owls'));
  await areWritten();
  const records = my.device.stored.get('records');
  await queryClient.fetchQuery({ ...publicProfileQuery('mira'), gcTime: 60_000 });
  await areWritten();
  // Such a record does not cause the others to be written again either.
  expect(my.device.stored.get('records')).toBe(records);
  await restart();
  expect(my.app.data.queryClient.getQueryData(publicProfileQuery('mira').queryKey)).toBeUndefined();
});

it('fetches what a change has made stale before the change counts as done', async () => {
  const { queryClient, myTeamQuery, joinTeamMutation } = my.app.data;
  const myTeam = new QueryObserver<Group | null>(queryClient, myTeamQuery('mira', 'birch') as never);
  myTeam.subscribe(() => {});
  await until(() => !myTeam.getCurrentResult().isPending);
  expect(myTeam.getCurrentResult().data).toBeNull();
  const joining = queryClient.getMutationCache().build(queryClient, joinTeamMutation);
  // The cache's `onSuccess` returns the promise of `makeStale`, and the mutation waits for it. So
  // the new team is there as soon as this resolves, with no further waiting.
  await joining.execute({ groupId: 'owls' });
  expect(myTeam.getCurrentResult().data?.name).toBe('Owls');
});

it('forgets the old board of a team that the user joins again', async () => {
  const { queryClient, joinTeamMutation, topMembersQuery } = my.app.data;
  const { queryKey } = topMembersQuery('owls', 'mira');
  queryClient.setQueryData(queryKey, [{ member: { id: 'jonas' }, rank: 1 }]);
  await queryClient.getMutationCache().build(queryClient, joinTeamMutation).execute({ groupId: 'owls' });
  // `getQueryData` returns stale data as well, so marking the board as stale would not be enough.
  // It has to be removed.
  expect(queryClient.getQueryData(queryKey)).toBeUndefined();
});

it('counts joining a team as done when the request fails but the user is a member', async () => {
  const { queryClient, joinTeamMutation } = my.app.data;
  const join = () =>
    queryClient.getMutationCache().build(queryClient, joinTeamMutation).execute({ groupId: 'owls' });
  my.refuse('/groups/joinGroupOrTeam', 403);
  await expect(join()).rejects.toThrow('403');
  // Nothing lifts the refusal. The second attempt can only resolve because the user is now among
  // the members.
  my.cloud.documents.update('groups/owls', { members: ['jonas', 'mira'] });
  await join();
});

const change = <Variables>(
  { queryClient }: Data,
  how: MutationOptions<void, Error, Variables>,
  variables: Variables,
) => queryClient.getMutationCache().build(queryClient, how).execute(variables);

// The last column holds the members that the group has once the backend has obeyed, or undefined
// when the group is gone. From Mira and Jonas, leaving keeps Jonas, and removing Jonas keeps Mira.
it.each([
  ['leaveGroup', (data: Data) => change(data, data.leaveGroupMutation, 'owls'), ['jonas']],
  ['deleteGroup', (data: Data) => change(data, data.deleteTeamMutation, { id: 'owls' }), undefined],
  [
    'removeMembers',
    (data: Data) => change(data, data.removeMembersMutation, { groupId: 'owls', members: ['jonas'] }),
    ['mira'],
  ],
])('counts %s as done when only the answer was lost', async (task, act, members) => {
  const { documents } = my.cloud;
  documents.update('groups/owls', { members: ['mira', 'jonas'] });
  my.refuse(`/groups/${task}`);
  await expect(act(my.app.data)).rejects.toThrow('500');
  // Does by hand what the backend would have done before its answer got lost. The refusal still
  // stands, so the second call has to find out from the group that the work is done.
  if (members) documents.update('groups/owls', { members });
  else documents.remove('groups/owls');
  await act(my.app.data);
});

it('refetches the plantings even when planting has failed', async () => {
  const { queryClient, plantedTreesQuery, plantSeedlingsMutation, seedlingQuery } = my.app.data;
  const planted = new QueryObserver(queryClient, plantedTreesQuery('mira') as never);
  planted.subscribe(() => {});
  // The empty list has to arrive before `p1` exists. Otherwise the first load could bring it, and
  // the test would not show a refetch.
  await until(() => !planted.getCurrentResult().isPending);
  my.cloud.documents.set('seedlings/p1', { id: 'p1', uid: 'mira', amount: -10 });
  my.refuse('/tasks/plantTrees');
  const planting = queryClient.getMutationCache().build(queryClient, plantSeedlingsMutation);
  await expect(planting.execute({ project: ZuzeProject.kenya, amount: 10 })).rejects.toThrow('500');
  expect(planted.getCurrentResult().data).toMatchObject([{ id: 'p1' }]);
  // Each planting in the list can be shown from then on, even without a connection.
  expect(new QueryObserver(queryClient, seedlingQuery('p1') as never).getCurrentResult().data).toMatchObject({
    amount: -10,
  });
});

it('removes an error message before the next attempt, but no other message', async () => {
  const { queryClient } = my.app.data;
  const { showToast, toastSlot } =
    jest.requireActual<typeof import('@sylva/ui-kit/toast')>('@sylva/ui-kit/toast');
  const changes = queryClient.getMutationCache();
  // Hides the helper of the same name above. The mutation does nothing itself, so it is the
  // cache's shared `onMutate` that removes the message.
  const change = () => changes.build(queryClient, { mutationFn: async () => {} }).execute(undefined);
  showToast('Sent', 'success');
  await change();
  expect(toastSlot.read()?.text1).toBe('Sent');
  showToast('Oops');
  await change();
  expect(toastSlot.read()).toBeUndefined();
});
