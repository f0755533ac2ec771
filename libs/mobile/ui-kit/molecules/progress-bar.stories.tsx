/*
 * Shows the bar with its third step open, which fills 60% of the default five segments.
 */
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { ProgressBar as Component } from './progress-bar';

export default {
  component: Component,
  args: { progress: 2 },
  decorators: [withScrollView()],
} satisfies Description;

export const ProgressBar: Story = {};
