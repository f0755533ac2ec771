/*
 * Tests the host together with the shared slot: messages go in through `showToast`, and fake
 * timers decide when they leave.
 */
import { hideToast, showToast } from '@sylva/ui-kit/toast';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '../test-kit';
import { ToastHost } from './toast';

jest.useFakeTimers();

const shown = () => screen.queryByText(/./);

it('shows the newest message, for a while', () => {
  draw(<ToastHost />);
  expect(shown()).toBeNull();
  act(() => showToast('First'));
  act(() => jest.advanceTimersByTime(3000));
  act(() => showToast('Second', 'success'));
  // At 6000 ms the first message's 4000 ms are over, but its timer was cleared at 3000. The second
  // stays until 7000.
  act(() => jest.advanceTimersByTime(3000));
  expect(shown()).toHaveTextContent('Second');
  act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toBeNull();
});

it('draws the types that its caller adds, and goes with `hideToast`', () => {
  draw(<ToastHost types={{ coachMark: ({ text1 }) => <Text>Coach: {text1}</Text> }} />);
  act(() => showToast('Swipe', 'coachMark'));
  expect(shown()).toHaveTextContent('Coach: Swipe');
  act(hideToast);
  expect(shown()).toBeNull();
});
