/*
 * Shows 20 at the start of the row, a 0, which is still written, and no amount, which leaves the
 * picture alone.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Seedling as Component } from './seedling';

export default {
  component: Component,
  args: { amount: 20, style: { justifyContent: 'flex-start' } },
  decorators: [withScrollView()],
} satisfies Description;

export const Seedling: Story = {
  decorators: [
    withVariants((story) => ({ none: story({ amount: 0 }), withoutAmount: story({ amount: undefined }) })),
  ],
};
