/*
 * Shows the bar with a short title, and with one long enough to need a second line. Both have the
 * same back button at the left, to show the title beside it.
 */
import { BackButton } from '../molecules/back-button';
import { withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { NavigationTopBar as Component } from './navigation-top-bar';

const headerLeft = () => <BackButton />;

export default {
  component: Component,
  args: { route: { name: 'settings' }, options: { title: 'Settings', headerLeft } },
} satisfies Description;

export const NavigationTopBar: Story = {
  decorators: [
    withVariants((story) => ({
      longTitle: story({
        options: { title: 'Birch & Company International Forestry Holding Teams', headerLeft },
      }),
    })),
  ],
};
