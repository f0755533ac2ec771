/*
 * Tests the document store and the order of its values without a server. Each test makes its own
 * store, so nothing carries over between them. Besides contents, they check what others rely on:
 * paths reported to watchers, the signal to save, and update times that keep rising.
 */
import type { Cloud, State } from '../cloud';
import { compareValues } from './order';
import { createDocuments } from './store';
import { toValue, type Value } from './value';

/**
 * The store gets a function that returns the cloud and not the cloud itself. Only `state` and
 * `changed` are filled in, so a store that uses more of the cloud at these calls would fail here.
 */
function emptyStore() {
  const state = { documents: {} } as State;
  const changed = jest.fn();
  return { documents: createDocuments(() => ({ state, changed }) as unknown as Cloud), state, changed };
}

test('values of all types stand in one order', () => {
  const ascending: Value[] = [
    { nullValue: null },
    toValue(false),
    toValue(true),
    toValue(NaN),
    toValue(-Infinity),
    toValue(1),
    toValue(1.5),
    toValue(2),
    toValue(10),
    { timestampValue: '2025-06-08T08:00:00Z' },
    { timestampValue: '2025-06-08T08:00:00.000001Z' },
    { timestampValue: '2025-06-08T08:00:00.1Z' },
    toValue(''),
    toValue('Z'),
    toValue('a'),
    toValue('\uffff'),
    toValue('🌱'),
    toValue(Buffer.from([1])),
    toValue(Buffer.from([1, 0])),
    { referenceValue: 'projects/p/databases/d/documents/a/b' },
    { referenceValue: 'projects/p/databases/d/documents/a-/b' },
    { geoPointValue: { latitude: -1, longitude: 9 } },
    { geoPointValue: { longitude: 1 } },
    toValue([1]),
    toValue([1, 'a']),
    toValue([2]),
    toValue({}),
    toValue({ a: 1 }),
    toValue({ a: 1, b: 1 }),
    toValue({ b: 0 }),
  ];
  // Sorting by the JSON text, backwards, gives a wrong order that is the same in every run, so a
  // failure can be repeated.
  const shuffled = [...ascending].sort((a, b) => (JSON.stringify(a) < JSON.stringify(b) ? 1 : -1));
  expect(shuffled.sort(compareValues)).toEqual(ascending);
  // Integers are kept as text and doubles as numbers, yet equal amounts have to compare as equal.
  expect(compareValues({ integerValue: '5' }, { doubleValue: 5 })).toBe(0);
});

test('a document keeps what it was given and changes by path', () => {
  const { documents } = emptyStore();
  const data = { id: 'u1', offset: { seedlings: 5, 'tree.co': 1.5 }, since: new Date(0), groups: ['g1'] };
  documents.set('users/u1', data);
  expect(documents.get('users/u1')).toEqual(data);

  // Keys are paths. Backticks keep "tree.co" one name despite its dot, `undefined` removes a
  // field, and the missing record `walking` is made on the way to `count`. Fields that are not
  // named, such as `groups`, stay.
  documents.update('users/u1', {
    'offset.seedlings': 7,
    'offset.`tree.co`': undefined,
    'walking.count': 1,
    since: undefined,
  });
  expect(documents.get('users/u1')).toEqual({
    id: 'u1',
    offset: { seedlings: 7 },
    groups: ['g1'],
    walking: { count: 1 },
  });
  expect(() => documents.update('users/u2', { id: 'u2' })).toThrow('No document to update');
});

test('finds the documents of one collection by conditions', () => {
  const { documents } = emptyStore();
  documents.set('groups/b', { members: ['u1'], seedlings: 5, offset: { trees: 1 } });
  documents.set('groups/a', { members: ['u1', 'u2'], seedlings: 5.5 });
  // The text "6" must not pass `>= 5`, since values of different types have no larger or smaller.
  documents.set('groups/c', { members: ['u2'], seedlings: '6' });
  // Lies below a document of `groups`, so a search in `groups` must not find it.
  documents.set('groups/a/publicProfiles/u1', { members: ['u1'] });
  const found = (...conditions: Parameters<typeof documents.find>[1][]) =>
    documents.find('groups', ...conditions).map(({ id }) => id);

  // The documents were stored as b, a, c and come back in order of their ids.
  expect(found()).toEqual(['a', 'b', 'c']);
  expect(found(['members', 'array-contains', 'u1'])).toEqual(['a', 'b']);
  // All conditions have to hold: b has enough seedlings but lacks "u2", c has "u2" but its
  // seedlings are text.
  expect(found(['seedlings', '>=', 5], ['members', 'array-contains', 'u2'])).toEqual(['a']);
  expect(found(['offset.trees', '==', 1])).toEqual(['b']);
  expect(documents.find('groups/a/publicProfiles').map(({ path }) => path)).toEqual([
    'groups/a/publicProfiles/u1',
  ]);
});

test('tells watchers what changed, and the disk that something did', () => {
  const { documents, changed } = emptyStore();
  const watcher = jest.fn();
  documents.set('groups/a', {});
  documents.set('groups/a/publicProfiles/u1', {});
  // Begins with the same letters as "groups/a" but does not lie below it, so it has to survive the
  // removal.
  documents.set('groups/ab', {});
  const stop = documents.watch(watcher);
  documents.remove('groups/a');
  // Removing a document takes along what lies below it, and the watcher hears of both in a single
  // call.
  expect(watcher.mock.calls).toEqual([[['groups/a', 'groups/a/publicProfiles/u1']]]);
  expect(documents.find('groups').map(({ id }) => id)).toEqual(['ab']);
  stop();
  documents.remove('groups/ab');
  expect(watcher).toHaveBeenCalledTimes(1);
  // Three `set` and two `remove` calls make five. The first removal deletes two documents but
  // counts once, and the signal comes with or without a watcher.
  expect(changed).toHaveBeenCalledTimes(5);
});

test('each change has a later time than the one before', () => {
  const { documents, state } = emptyStore();
  // A hundred writes take far less than a hundred milliseconds, so the clock's milliseconds alone
  // would repeat.
  const times = Array.from({ length: 100 }, () => {
    documents.set('users/u1', {});
    return state.documents['users/u1']?.updateTime ?? '';
  });
  expect(new Set(times).size).toBe(100);
  // Together with the count of distinct times, this proves that each is later than the last, and
  // that comparing them as text gives the order in time.
  expect([...times].sort()).toEqual(times);
  // Overwriting a document keeps the time at which it was first made.
  expect(state.documents['users/u1']?.createTime).toBe(times[0]);
});
