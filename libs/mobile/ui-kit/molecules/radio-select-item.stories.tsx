/*
 * Shows one radio row in both of its states. The shared args give the title, and each variant adds
 * its own state and a top margin.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { RadioSelectItem } from './radio-select-item';

export default {
  component: RadioSelectItem,
  args: { title: 'English', onSelect: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const radioSelectItem: Story = {
  decorators: [
    withVariants((story) => ({
      selected: story({ isSelected: true, style: { marginTop: 12 } }),
      unselected: story({ isSelected: false, style: { marginTop: 12 } }),
    })),
  ],
};
