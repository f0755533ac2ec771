/*
 * Checks how long an item must be read, how a reading ends, and which claims survive the end of
 * the app. The first tests call the pure functions with plain numbers. Those for a phone drive
 * `startReading` with fake timers, a fake `AppState` and a replaceable user. There the clock and
 * the timers move separately, because a phone in the background stops timers while time goes on.
 */
import { Env } from '@sylva/types';
import { DAY } from '@sylva/util';
import { AppState, type AppStateStatus } from 'react-native';
import { keepReading, takeInterruptedReadings } from './interrupted-reading';
import { outcomeOf, readingWindow, startReading } from './reading';

const mockOpen = jest.fn();
let mockUser: string;
// Jest lifts this call above the imports, and lets the factory use only outer variables whose
// names begin with "mock". They are read inside functions, because they have no value yet when the
// factory runs.
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  ...jest.requireActual('../../platform/foreground'),
  openPage: (address: string) => mockOpen(address),
  accounts: { currentUser: () => ({ uid: mockUser }) },
}));

it('takes half a minute for each minute of an article, up to five', () => {
  const minutes = [0, 1, 3, 5, 12];
  expect(minutes.map((each) => readingWindow(each, Env.production))).toEqual([
    0, 30_000, 90_000, 150_000, 150_000,
  ]);
  expect(readingWindow(12, Env.dev)).toBe(5000);
});

const WINDOW = 30_000;
const [away, back] = [true, false];
const [atOnce, atReturn] = [false, true];

// The limit itself counts as read: 30,000 ms earns the reward, 29,999 ms does not. Once the time
// is over, only a user who is away and whose reward waits for the return stays undecided.
it.each([
  ['comes back early', WINDOW - 1, back, atOnce, 'too-soon'],
  ['comes back early', WINDOW - 1, back, atReturn, 'too-soon'],
  ['comes back in time', WINDOW, back, atOnce, 'earned'],
  ['comes back in time', WINDOW, back, atReturn, 'earned'],
  ['comes back after days', 100 * WINDOW, back, atReturn, 'earned'],
  ['reads on', WINDOW, away, atOnce, 'earned'],
  ['reads on', WINDOW, away, atReturn, 'open'],
  ['has just left', 0, away, atOnce, 'open'],
] as const)('a user who %s after %i ms (away: %s, reward waits for the return: %s): %s', (...row) => {
  const [, passed, isAway, waitsForReturn, outcome] = row;
  expect(outcomeOf({ passed, window: WINDOW, isAway, waitsForReturn })).toBe(outcome);
});

const CLAIM = { contentId: 'article_1', customerId: 'birch', amount: 2, company: 'Birch' };

describe('on a phone', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();

  function turnTo(state: AppStateStatus) {
    // Set before the listeners run, so that code which reads the state during the event sees the
    // new one.
    Object.defineProperty(AppState, 'currentState', { value: state, configurable: true });
    listeners.forEach((listener) => listener(state));
  }

  /** Begins to read for 5 s, and notes how that ends. */
  function read(waitsForReturn: boolean) {
    const ends: unknown[] = [];
    const { isEarned, stop } = startReading(
      { url: 'https://a.example', readingTime: 1 },
      CLAIM,
      waitsForReturn,
    );
    isEarned.then(
      (end) => ends.push(end),
      (error) => ends.push(error.message),
    );
    const settled = async () => {
      // Moves the clock by nothing, but lets pending promise callbacks run. An empty `ends` then
      // means that the reading is still undecided.
      await jest.advanceTimersByTimeAsync(0);
      return ends;
    };
    return { settled, stop };
  }

  beforeEach(() => {
    jest.useFakeTimers();
    listeners.clear();
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) } as never;
    });
    turnTo('active');
    mockUser = 'mia';
    mockOpen.mockReset().mockResolvedValue(undefined);
  });

  it.each([atOnce, atReturn])(
    'gives one reward when the time ends as the user returns (reward waits for the return: %s)',
    async (when) => {
      for (const order of ['timer first', 'return first']) {
        const { settled } = read(when);
        turnTo('background');
        // The system pauses the timer, but not the clock.
        jest.setSystemTime(Date.now() + 60_000);
        // With the timer first, it fires while the user is away: `atOnce` is decided here,
        // `atReturn` stays open until the return. With the return first, 60,000 ms have passed on
        // the clock, which is over 5000, and the timer is cleared.
        if (order === 'timer first') jest.advanceTimersByTime(5000);
        turnTo('inactive');
        turnTo('active');
        jest.advanceTimersByTime(5000);
        expect(await settled()).toEqual([true]);
        expect(listeners.size).toBe(0);
      }
    },
  );

  it('does not count the end of a call or a notice as a return', async () => {
    const { settled } = read(atReturn);
    // Without "background" before it, "active" is no return, so the reading stays open. The real
    // return below comes after 0 ms and is too soon.
    turnTo('inactive');
    turnTo('active');
    expect(await settled()).toEqual([]);
    turnTo('background');
    turnTo('active');
    expect(await settled()).toEqual([false]);
  });

  it('rewards a user who reads beside the app', async () => {
    const { settled } = read(atReturn);
    jest.advanceTimersByTime(5000);
    expect(await settled()).toEqual([true]);
  });

  it('does not reward a user who has signed in meanwhile', async () => {
    const { settled } = read(atReturn);
    turnTo('background');
    jest.advanceTimersByTime(5000);
    // The time is long enough, so only the change of user keeps the promise from settling.
    mockUser = 'ben';
    turnTo('active');
    expect(await settled()).toEqual([]);
  });

  it.each([
    ['rewards a user who has read long enough after the system ended the app', 5000, 'mia', [CLAIM]],
    ['does not reward a user who has read too little', 4999, 'mia', []],
    ['does not reward the next user', 5000, 'ben', []],
  ])('%s', (_what, passed, user, claims) => {
    read(atReturn);
    mockUser = user;
    // The timer does not run, because the app has ended.
    jest.setSystemTime(Date.now() + passed);
    // The claim is due at the start plus 5000 ms, so 4999 is too early. The first call also
    // removes the user's unearned claims, hence the empty second answer.
    expect(takeInterruptedReadings()).toEqual(claims);
    expect(takeInterruptedReadings()).toEqual([]);
  });

  it('keeps a reward until its user signs in again, even if others read the same meanwhile', () => {
    read(atReturn);
    mockUser = 'ben';
    // Claims are kept by user and content, so stopping Ben's reading forgets his claim and leaves
    // Mia's for the same article.
    read(atReturn).stop();
    jest.setSystemTime(Date.now() + 5000);
    expect(takeInterruptedReadings()).toEqual([]);
    mockUser = 'mia';
    expect(takeInterruptedReadings()).toEqual([CLAIM]);
  });

  it('keeps a claim that is being sent when the next reading begins', async () => {
    const { settled, stop } = read(atOnce);
    jest.advanceTimersByTime(5000);
    expect(await settled()).toEqual([true]);
    keepReading(CLAIM);
    // The reading has already ended and forgotten its own claim. This later call must do nothing,
    // or it would delete the claim just kept under the same key.
    stop();
    expect(takeInterruptedReadings()).toEqual([CLAIM]);
  });

  it('keeps an earned reward when the clock is put back', () => {
    keepReading(CLAIM);
    // Without a time, `earnedAt` is 0, which is due on any present-day clock, even one put back
    // two days.
    jest.setSystemTime(Date.now() - 2 * DAY);
    expect(takeInterruptedReadings()).toEqual([CLAIM]);
  });

  it('gives no reward for an item that did not open, nor after `stop`', async () => {
    mockOpen.mockRejectedValueOnce(new Error('no browser'));
    const refused = read(atOnce);
    // Lets the failure arrive before the time is over. It stops the reading, so the timer adds no
    // second end.
    await refused.settled();
    jest.advanceTimersByTime(5000);
    expect(await refused.settled()).toEqual(['no browser']);

    const stopped = read(atOnce);
    stopped.stop();
    jest.advanceTimersByTime(5000);
    expect(await stopped.settled()).toEqual([]);
    expect(listeners.size).toBe(0);
  });
});
