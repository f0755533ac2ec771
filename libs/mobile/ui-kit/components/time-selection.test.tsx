import { act, fireEvent, screen } from '@testing-library/react-native';
import { draw } from '../test-kit';
import { TimeSelection } from './time-selection';

const mockPresent = jest.fn();
const mockDismiss = jest.fn();
let mockSwipeAway: (() => void) | undefined;
let mockRise: ((from: number, to: number) => void) | undefined;
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  const { ScrollView } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    BottomSheetScrollView: ScrollView,
    BottomSheetModal: ({ ref, onAnimate, onDismiss, children }: Record<string, never>) => {
      useImperativeHandle(ref, () => ({ present: mockPresent, dismiss: mockDismiss }));
      mockSwipeAway = onDismiss;
      mockRise = onAnimate;
      return children;
    },
  };
});

const setReviewTime = jest.fn();
const onDismiss = jest.fn();
const sheet = (open: boolean, reviewTime = '07:00') => (
  <TimeSelection {...{ open, reviewTime, setReviewTime, onDismiss }} />
);

beforeEach(() => jest.clearAllMocks());

it('marks the hour that is set, and stays open for another', () => {
  draw(sheet(true));
  expect(mockPresent).toHaveBeenCalledTimes(1);
  const hours = screen.getAllByRole('radio');
  expect(hours).toHaveLength(24);
  expect(screen.getAllByRole('radio', { checked: true })).toEqual([hours[7]]);
  fireEvent.press(screen.getByRole('radio', { name: '17:00' }));
  expect(setReviewTime).toHaveBeenCalledWith('17:00');
  expect(mockDismiss).not.toHaveBeenCalled();
  screen.rerender(sheet(true, '7:00'));
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);
});

it('closes when `open` becomes false, but not a second time after the user has swiped it away', () => {
  draw(sheet(false));
  screen.rerender(sheet(true));
  screen.rerender(sheet(false));
  // The library ignores `dismiss()` before the sheet rises.
  expect(mockDismiss).not.toHaveBeenCalled();
  act(() => mockRise?.(-1, 0));
  expect(mockDismiss).toHaveBeenCalledTimes(1);

  screen.rerender(sheet(true));
  act(() => mockSwipeAway?.());
  expect(onDismiss).toHaveBeenCalledTimes(1);
  screen.rerender(sheet(false));
  expect(mockDismiss).toHaveBeenCalledTimes(1);
});
