/*
 * Checks one whole cycle of the card: closed, opened by its title, a source followed, closed
 * again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { draw } from '../test-kit';
import { SyCollapseCard } from './sy-collapse-card';

it('opens to its answer and its sources, and closes again', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const onPress = jest.fn();
  const complain = jest.spyOn(console, 'error');
  // Equal addresses on purpose: keys made of the address alone would clash, and React would log an
  // error.
  const links = ['https://a.example', 'https://a.example'];
  draw(
    <SyCollapseCard title="Why?" text="<p>Note: first.</p><p>Second.</p>" links={links} onPress={onPress} />,
  );
  const title = () => screen.getByRole('button', { name: 'Why?' });
  expect(title()).toBeCollapsed();
  fireEvent.press(title());
  expect(title()).toBeExpanded();
  expect(screen.getByText('Note: first.\n\nSecond.')).toBeOnTheScreen();
  expect(screen.getAllByRole('link')).toHaveLength(2);
  fireEvent.press(screen.getAllByRole('link')[1]!);
  expect(openURL).toHaveBeenCalledWith('https://a.example');
  fireEvent.press(title());
  expect(screen.queryAllByRole('link')).toEqual([]);
  // One press on the title opened the card and one closed it. The press on the source must not
  // count.
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(complain).not.toHaveBeenCalled();
});
