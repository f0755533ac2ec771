/*
 * Checks how the sheet marks an hour, and when it reports that it closed. The library's sheet is
 * mocked by one that draws its children directly, so the number of radio buttons tells whether the
 * sheet is open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { draw } from '../test-kit';
import { SheetsOverScreens } from './sheets/over-screens';
import { TimeSelection } from './time-selection';

/**
 * Holds the latest `onClose`, so that a test can close the sheet as a swipe would. Jest lets the
 * factory of a mock use this outer variable only because its name starts with `mock`.
 */
let mockSwipeAway: (() => void) | undefined;
jest.mock('@gorhom/bottom-sheet', () => {
  const { ScrollView } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    __esModule: true,
    ...jest.requireActual('@gorhom/bottom-sheet'),
    BottomSheetScrollView: ScrollView,
    default: ({ onClose, children }: Record<string, never>) => {
      mockSwipeAway = onClose;
      return children;
    },
  };
});

const setReviewTime = jest.fn();
const onDismiss = jest.fn();
const sheet = (open: boolean, reviewTime = '07:00') => (
  <>
    <TimeSelection {...{ open, reviewTime, setReviewTime, onDismiss }} />
    <SheetsOverScreens />
  </>
);
const hours = () => screen.queryAllByRole('radio');

// Both functions are shared by the tests, so calls from one would count in the next.
beforeEach(() => jest.clearAllMocks());

it('marks the hour that is set, and stays open for another', () => {
  draw(sheet(true));
  expect(hours()).toHaveLength(24);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([hours()[7]]);
  fireEvent.press(screen.getByRole('radio', { name: '17:00' }));
  expect(setReviewTime).toHaveBeenCalledWith('17:00');
  expect(onDismiss).not.toHaveBeenCalled();
  // Without its zero, the time matches no hour. Its index is then -1 and `startAt` becomes (-1 -
  // 2) / 24 = -0.125, yet all hours must still be drawn.
  screen.rerender(sheet(true, '7:00'));
  expect(hours()).toHaveLength(24);
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});

it('closes at once, says so once, and opens again after `open` has been false', () => {
  draw(sheet(false));
  expect(hours()).toEqual([]);
  screen.rerender(sheet(true));
  expect(hours()).toHaveLength(24);
  screen.rerender(sheet(false));
  expect(hours()).toEqual([]);
  expect(onDismiss).toHaveBeenCalledTimes(1);

  screen.rerender(sheet(true));
  act(() => mockSwipeAway?.());
  expect(hours()).toEqual([]);
  expect(onDismiss).toHaveBeenCalledTimes(2);
  // The swipe was reported already. Now `open` only catches up with it, which must not count as
  // another closing.
  screen.rerender(sheet(false));
  expect(onDismiss).toHaveBeenCalledTimes(2);
  screen.rerender(sheet(true));
  expect(hours()).toHaveLength(24);
});
