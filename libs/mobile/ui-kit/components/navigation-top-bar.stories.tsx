import type { Description, Story } from '../storybook/story';
import { BackButton } from '../molecules/back-button';
import { NavigationTopBar as Component } from './navigation-top-bar';

export default {
  component: Component,
  args: { route: { name: 'settings' }, options: { title: 'Settings', headerLeft: () => <BackButton /> } },
} satisfies Description;

export const NavigationTopBar: Story = {};
