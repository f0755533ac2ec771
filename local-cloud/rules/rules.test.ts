/*
 * Checks the access rules as two tables, one for reading and one for writing, by calling
 * `isAllowed` directly without a server. Each row names a user, a path and the expected answer,
 * with the stored fields where a rule looks at them.
 */
import type { Documents, Fields } from '../documents/documents';
import { isAllowed } from './rules';

const GROUP = { admins: ['mira'], members: ['mira', 'jonas'], name: 'Elm', seedlings: 5 };
/**
 * Stands in for the document store with a single group. The cast is enough because the rules call
 * nothing but `get`.
 */
const documents = { get: (path: string) => (path === 'groups/g' ? GROUP : undefined) } as Documents;

/**
 * Holds all four fields that a user may not change once they have a value, plus `bio`, which is
 * free.
 */
const USER = { offset: { seedlings: 5 }, seedlingsEarned: 5, groups: ['g'], customer: 'birch', bio: '' };
const NOTE = { uid: 'mira', read: false };

/**
 * `changes` lists only the fields that differ; the writing test lays them over `before`.
 */
type Case = [who: string | undefined, path: string, isAllowed: boolean, before?: Fields, changes?: Fields];

// A star as the last part stands for a query. There `before` holds the fields that the query's
// conditions fix, so asking for notifications without fixing `uid` is refused. Paths without a
// read rule, like "push/mira", are refused even for the user they name.
test.each<Case>([
  ['mira', 'users/mira', true],
  ['jonas', 'users/mira', false],
  [undefined, 'users/mira', false],
  ['mira', 'users/mira/dailyFootprints/2025-06-08', true],
  ['jonas', 'users/mira/dailyFootprints/*', false],
  ['jonas', 'publicProfiles/mira', true],
  [undefined, 'publicProfiles/mira', false],
  ['jonas', 'groups/g/publicProfiles/mira', true],
  ['mira', 'notifications/*', true, { uid: 'mira', read: false }],
  ['mira', 'notifications/*', false, { read: false }],
  ['mira', 'reviews/*', true, { uid: 'mira' }],
  ['mira', 'reviews/*', false, { uid: 'jonas' }],
  ['mira', 'seedlings/allSeedlings', true],
  ['mira', 'push/mira', false],
  ['mira', 'elsewhere/mira', false],
])('%s reads %s: %s', (...[uid, path, expected, before]) => {
  expect(isAllowed('read', path, { uid, before, documents })).toBe(expected);
});

// Sending a protected field again with an equal value is allowed, since values are compared in
// depth. In the second row `offset` is null and the others are missing, so they may be filled in.
// A group event has no `before`, and the right to create it comes from the group that its
// `groupId` names.
test.each<Case>([
  ['mira', 'users/mira', true, USER, { bio: 'Hi', offset: { seedlings: 5 }, customer: 'birch' }],
  ['mira', 'users/mira', true, { bio: '', offset: null }, { offset: {}, seedlingsEarned: 0, groups: [] }],
  ['mira', 'users/mira', false, USER, { offset: { seedlings: 6 } }],
  ['mira', 'users/mira', false, USER, { seedlingsEarned: undefined }],
  ['mira', 'users/mira', false, USER, { groups: ['g', 'h'] }],
  ['mira', 'users/mira', false, USER, { customer: 'oak' }],
  ['jonas', 'users/mira', false, USER, { bio: 'Hi' }],
  ['mira', 'publicProfiles/mira', true, {}, { profilePicture: 'new' }],
  ['jonas', 'publicProfiles/mira', false, {}, { profilePicture: 'new' }],
  ['mira', 'groups/g', true, GROUP, { name: 'Oak', image: 'i', isLocked: true, admins: ['mira', 'jonas'] }],
  ['mira', 'groups/g', false, GROUP, { seedlings: 6 }],
  ['jonas', 'groups/g', false, GROUP, { name: 'Oak' }],
  ['jonas', 'groups/g/publicProfiles/jonas', true, {}, { profilePicture: 'new' }],
  ['mira', 'groups/g/publicProfiles/jonas', false, {}, { profilePicture: 'new' }],
  ['mira', 'groupEvents/e', true, undefined, { groupId: 'g', type: 'makeAdmin' }],
  ['jonas', 'groupEvents/e', false, undefined, { groupId: 'g', type: 'makeAdmin' }],
  ['mira', 'notifications/n', true, NOTE, { read: true }],
  ['mira', 'notifications/n', false, NOTE, { read: true, texts: {} }],
  ['jonas', 'notifications/n', false, NOTE, { read: true }],
  ['mira', 'seedlings/s', false, undefined, { uid: 'mira', amount: 9 }],
  ['mira', 'push/mira', false, undefined, { dailyReview: '15' }],
])('%s writes %s: %s', (...[uid, path, expected, before, changes]) => {
  // A change to undefined overwrites the stored value, so `seedlingsEarned` goes from 5 to
  // undefined and counts as changed. Spreading an undefined `before` adds nothing, which leaves
  // just the changes of a new document.
  expect(isAllowed('write', path, { uid, before, after: { ...before, ...changes }, documents })).toBe(
    expected,
  );
});
