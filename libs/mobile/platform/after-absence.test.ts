import { AppState, type AppStateStatus } from 'react-native';
import { afterAbsence } from './after-absence';
import { fromOutside } from './outside-answers';

const MINIMUM = 30_000;

const onReturn = jest.fn();
let change: (state: AppStateStatus) => void;

beforeEach(() => {
  jest.useFakeTimers();
  onReturn.mockClear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener;
    return { remove: jest.fn() };
  });
  afterAbsence(MINIMUM, onReturn);
});

function stayIn(state: AppStateStatus, milliseconds: number) {
  change(state);
  jest.advanceTimersByTime(milliseconds);
  change('active');
}

it('counts only time in the background', () => {
  stayIn('background', MINIMUM - 1);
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
