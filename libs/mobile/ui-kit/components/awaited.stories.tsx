/*
 * Shows both visible states of the component: the spinner from the default args, and the error
 * message from a variant whose query is no longer loading.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Awaited as Component } from './awaited';

export default {
  component: Component,
  args: { query: { isLoading: true, isLoadingError: false } },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const Awaited: Story = {
  decorators: [withVariants((story) => ({ failed: story({ query: { isLoadingError: true } }) }))],
};
