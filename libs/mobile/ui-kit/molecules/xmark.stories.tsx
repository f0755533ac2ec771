/*
 * Shows the close button in its default size and colour; `onPress` is listed so that the story
 * view logs it.
 */
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Xmark as Component } from './xmark';

export default {
  component: Component,
  args: { onPress: undefined, style: { alignSelf: 'flex-start' } },
  decorators: [withScrollView()],
} satisfies Description;

export const Xmark: Story = {};
