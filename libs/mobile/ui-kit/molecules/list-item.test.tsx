/*
 * Checks when a list item acts as a checkbox, and that it draws a position of 0.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { draw } from '../test-kit';
import { ListItem } from './list-item';

const icon = <Text>icon</Text>;

it('can be pressed only when there is something to choose', () => {
  const onPress = jest.fn();
  draw(<ListItem title="Moss" icon={icon} selected={null} onPress={onPress} />);
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.getByText('icon')).toBeOnTheScreen();

  // `false` is an open choice, unlike `null`, so the checkbox appears and takes the icon's place.
  screen.rerender(<ListItem title="Moss" icon={icon} selected={false} onPress={onPress} />);
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('icon')).toBeNull();
});

// 0 is falsy, so a plain truth test on `left` would drop it.
it('shows the position 0', () => {
  draw(<ListItem title="Moss" left={0} />);
  expect(screen.getByText('0')).toBeOnTheScreen();
});
