/*
 * Drives the polling in `readTags` with fake timers and a mocked OneSignal, whose answers change
 * while the wait runs. Each test moves time on by hand and relies on the pause of 500
 * milliseconds.
 */
import { OneSignal } from 'react-native-onesignal';
import { logIn, readTags } from './push';

// Jest lifts this above the imports. `./push` calls `initialize` as soon as it loads, so the mock
// must be there first.
jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    login: jest.fn(),
    User: { getTags: jest.fn(), getOnesignalId: jest.fn(), getExternalId: jest.fn() },
  },
}));

const { getTags, getOnesignalId, getExternalId } = jest.mocked(OneSignal.User);

beforeEach(() => {
  jest.useFakeTimers();
  getTags.mockReset().mockResolvedValue({ otters: 'group' });
  getOnesignalId.mockResolvedValue('known');
  getExternalId.mockResolvedValue('mira');
  logIn('mira');
});

it('waits for a tag that the library learns late', async () => {
  const tags = readTags('dailyReview');
  await jest.advanceTimersByTimeAsync(2000);
  getTags.mockResolvedValue({ otters: 'group', dailyReview: '06' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(await tags).toEqual({ otters: 'group', dailyReview: '06' });
});

it('takes a tag as not set once the service has known the user for a while', async () => {
  getOnesignalId.mockResolvedValue(null);
  const answer = jest.fn();
  const tags = readTags('dailyReview');
  void tags.then(answer);
  await jest.advanceTimersByTimeAsync(6000);
  getOnesignalId.mockResolvedValue('known');
  // The count starts only when the id is known, after 6 seconds. Thirty pauses then take 15 more,
  // so there is no answer at 20 seconds but one by 22.
  await jest.advanceTimersByTimeAsync(14_000);
  expect(answer).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await tags).toEqual({ otters: 'group' });
});

it('does not count the time that the phone sleeps', async () => {
  const tags = readTags('dailyReview');
  await jest.advanceTimersByTimeAsync(2000);
  // This moves the clock without firing timers. A limit measured by the clock would be over now.
  jest.setSystemTime(Date.now() + 60_000);
  await jest.advanceTimersByTimeAsync(2000);
  getTags.mockResolvedValue({ dailyReview: '06' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(await tags).toEqual({ dailyReview: '06' });
});

it.each([
  ['does not know the user yet', () => getOnesignalId.mockResolvedValue(null)],
  ['still has another user', () => getExternalId.mockResolvedValue('jonas')],
  ['never answers', () => getTags.mockReturnValue(new Promise(() => {}))],
])('fails when the service %s', async (_case, breakDown) => {
  breakDown();
  // Attached before time moves, so the rejection finds a handler. Eighty pauses last 40 seconds,
  // just under the 41 below.
  const failure = expect(readTags('dailyReview')).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(41_000);
  await failure;
});
