/*
 * Shows the button plain, loading, disabled and with a chevron. The last variant is a finished
 * element, so unlike the others it does not take over the description's args.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { TextButton as Component } from './text-button';
import { TextButtonWithChevron } from './text-button-with-chevron';

export default {
  component: Component,
  args: { title: 'Skip', onPress: undefined },
  decorators: [withScrollView()],
} satisfies Description;

export const TextButton: Story = {
  decorators: [
    withVariants((story) => ({
      isLoading: story({ isLoading: true, style: { alignSelf: 'flex-start' } }),
      disabled: story({ disabled: true, color: '#768389' }),
      withChevron: <TextButtonWithChevron title="See all teams" />,
    })),
  ],
};
