/*
 * Shows the heading without a variant and as `alt`. The `<bold>` in the sample text is one of the
 * tags that the component maps to a text style.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { HeadingWithTooltip as Component } from './heading-with-tooltip';

export default {
  component: Component,
  args: {
    title: 'Team Progress',
    toolTipContent: 'All seedlings that your team has earned <bold>since Monday</bold>.',
    width: 240,
    height: 80,
  },
  decorators: [withScrollView()],
} satisfies Description;

export const HeadingWithTooltip: Story = {
  decorators: [withVariants((story) => ({ alt: story({ variant: 'alt' }) }))],
};
