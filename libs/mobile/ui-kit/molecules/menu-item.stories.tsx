/*
 * Puts one menu row, with a seedling picture, a divider and no press handler, into a scroll view
 * for Storybook.
 */
import { pictures } from '../assets';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { MenuItem } from './menu-item';

export default {
  component: MenuItem,
  args: { title: 'Setting', icon: pictures.seedling, hasDivider: true, onPress: undefined },
  decorators: [withScrollView()],
} satisfies Description;

export const Menu: Story = {};
