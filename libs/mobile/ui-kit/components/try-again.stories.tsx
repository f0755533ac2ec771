/*
 * Sets up a single story of the panel for a failed load, with no press handler.
 */
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { TryAgain as Component } from './try-again';

export default {
  component: Component,
  args: { onPress: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const TryAgain: Story = {};
