/*
 * Checks the slider by its role, value and actions, as a screen reader meets it, and by the
 * sections it draws.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { draw } from '../test-kit';
import { SectionedSlider } from './sectioned-slider';

/**
 * Unless told otherwise, the slider starts at all that is available, which it then rounds down to
 * whole units.
 */
const open = (availableSeedlings: number, cost: number, initialValue = availableSeedlings) => {
  const onSet = jest.fn();
  draw(<SectionedSlider min={0} {...{ availableSeedlings, cost, initialValue, onSet }} />);
  const slider = screen.getByRole('adjustable', { name: 'Seedlings' });
  const move = (actionName: string) =>
    fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });
  return { onSet, slider, move };
};

// 250 seedlings pay for two units of 100, so 200 is the end. The second increment stays there and
// must not call `onSet`: three moves, two calls.
it('moves by what one unit costs', () => {
  const { onSet, slider, move } = open(250, 100, 100);
  expect(slider).toHaveAccessibilityValue({ min: 0, max: 200, now: 100 });
  expect(screen.getByText('200')).toBeOnTheScreen();
  move('increment');
  move('increment');
  move('decrement');
  expect(onSet.mock.calls).toEqual([[200], [100]]);
});

it('does nothing when nothing can be bought', () => {
  const { onSet, slider, move } = open(50, 100);
  move('increment');
  expect(onSet).not.toHaveBeenCalled();
  expect(slider).toBeDisabled();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

// Sections are counted by their colour, so no other part may have it. Without a unit there are 3
// placeholders.
it.each([
  [250, 100, 2],
  [50, 100, 3],
  [1000, 7, 1],
])('with %d seedlings at %d each it has %d sections', (available, cost, sections) => {
  open(available, cost);
  expect(JSON.stringify(screen.toJSON()).match(/"#f3f7f7"/g)).toHaveLength(sections);
});
