/*
 * Shows the circle of an ordinary day and, below it, a streak day, a weekend day and a weekend
 * streak. Each variant keeps the description's args except for those it changes, so `isStreak`
 * still has the title "M".
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { StreakCircle as Component } from './streak-circle';

export default {
  component: Component,
  args: { title: 'M', style: { alignSelf: 'flex-start', marginTop: 8 } },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const StreakCircle: Story = {
  decorators: [
    withVariants((story) => ({
      isStreak: story({ isStreak: true }),
      weekend: story({ weekend: true, title: 'S' }),
      weekendStreak: story({ weekend: true, isStreak: true, title: 'S' }),
    })),
  ],
};
