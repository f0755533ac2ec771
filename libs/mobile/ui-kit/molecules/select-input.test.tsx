/*
 * Checks which option the field shows as first its caller and then the user picks one, and that an
 * empty list can be drawn.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { draw } from '../test-kit';
import { SelectInput } from './select-input';

const options = ['Oslo', 'Tokyo', 'London'].map((name) => ({ id: name.toLowerCase(), name }));
const onChange = jest.fn();
const select = (props: Partial<ComponentProps<typeof SelectInput>> = {}) => (
  <SelectInput options={options} isOpen onOpen={() => {}} onChange={onChange} {...props} />
);
/**
 * The label joins the first option's name and the shown one's, or gives one name when they are the
 * same.
 */
const shown = () => screen.getByRole('button').props.accessibilityLabel;
const chosen = () => screen.queryAllByRole('radio', { checked: true });

// `initialID` changes the field but checks no radio. Once London is pressed, a new `initialID` has
// no effect, and a second press on London still calls `onChange`.
it('follows its caller until the user has chosen', () => {
  draw(select());
  expect(shown()).toBe('Oslo');
  screen.rerender(select({ initialID: 'tokyo' }));
  expect(shown()).toBe('Oslo: Tokyo');
  expect(chosen()).toEqual([]);

  fireEvent.press(screen.getByRole('radio', { name: 'London' }));
  screen.rerender(select({ initialID: 'oslo' }));
  expect(shown()).toBe('Oslo: London');
  expect(chosen()).toHaveLength(1);
  fireEvent.press(screen.getByRole('radio', { name: 'London' }));
  expect(onChange.mock.calls).toEqual([['london'], ['london']]);
});

it('draws without options', () => {
  draw(select({ options: [] }));
  expect(shown()).toBe('');
});
