/*
 * Plays the events of `AppState` by hand, on a faked clock, to check which absences make
 * `afterAbsence` call `onReturn`. The spy collects each handler in `listeners`, and `stayIn` sends
 * it a state, moves the clock and sends `active`. The spy must stand before `afterAbsence`
 * subscribes.
 */
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { afterAbsence } from './after-absence';
import { openPage } from './open-page';
import { fromOutside } from './outside-answers';

// The stub reports no links, so no link clears the time of leaving during a test.
jest.mock('./link-events', () => ({ onLink: () => ({ remove() {} }) }));

const MINIMUM = 30_000;

const onReturn = jest.fn();
const listeners = new Set<(state: AppStateStatus) => void>();
const change = (state: AppStateStatus) => listeners.forEach((listener) => listener(state));

beforeEach(() => {
  jest.useFakeTimers();
  onReturn.mockClear();
  listeners.clear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  afterAbsence(MINIMUM, onReturn);
});

function stayIn(state: AppStateStatus, milliseconds: number) {
  change(state);
  jest.advanceTimersByTime(milliseconds);
  change('active');
}

it('counts only time in the background', () => {
  // One millisecond short of the minimum does not count, while exactly 30,000 does, since the
  // comparison is `>=`.
  stayIn('background', MINIMUM - 1);
  // `inactive` sets no time of leaving, so even a long stay there ends without a call.
  stayIn('inactive', MINIMUM);
  expect(onReturn).not.toHaveBeenCalled();

  stayIn('background', MINIMUM);
  expect(onReturn).toHaveBeenCalledTimes(1);
});

it('does not count the time in which the user answers a question of the app elsewhere', async () => {
  let answer = (_picture: string) => {};
  const picture = fromOutside(new Promise<string>((resolve) => (answer = resolve)));
  stayIn('background', MINIMUM);
  expect(onReturn).not.toHaveBeenCalled();

  answer('picture');
  await picture;
  stayIn('background', MINIMUM);
  expect(onReturn).toHaveBeenCalledTimes(1);
});

it('does not count the time in which the user reads what the app has opened', async () => {
  jest.spyOn(Linking, 'openURL').mockResolvedValueOnce(true).mockRejectedValueOnce(new Error('no browser'));
  await openPage('https://a.example');
  stayIn('background', MINIMUM);
  expect(onReturn).not.toHaveBeenCalled();

  // An opening that fails must not excuse the next absence.
  await expect(openPage('https://b.example')).rejects.toThrow();
  stayIn('background', MINIMUM);
  expect(onReturn).toHaveBeenCalledTimes(1);
  // Just the handler of `afterAbsence` may be left over from both openings.
  expect(listeners.size).toBe(1);
});
