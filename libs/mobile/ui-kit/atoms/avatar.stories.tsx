/*
 * Shows a wrapping row of avatars at the size set in the args. None gets a `picture`, so each is
 * drawn from its name alone.
 */
import { atoms } from '@sylva/ui-kit/tokens';
import { View } from 'react-native';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Avatar as Component } from './avatar';

/**
 * Each name also serves as the React key, so none may appear twice.
 */
const NAMES = ['mira', 'jonas', 'noor', 'rosa', 'Eco Avengers', 'Green Commuters', 'Moss', 'Otters', 'Watts'];

export default {
  component: Component,
  args: { size: 56 },
  decorators: [withScrollView()],
  background: 'background',
  render: ({ size }) => (
    <View style={[atoms.row, atoms.wrap, { gap: 12 }]}>
      {NAMES.map((name) => (
        <Component key={name} name={name} size={Number(size)} />
      ))}
    </View>
  ),
} satisfies Description;

export const Avatar: Story = {};
