import { withScrollView, withVariants } from '../../storybook/decorators';
import type { Description, Story } from '../../storybook/story';
import { BottomSheetHandle as Component } from './bottom-sheet-handle';

export default {
  component: Component,
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const BottomSheetHandle: Story = {
  decorators: [
    withVariants((story) => ({
      withArrow: story({ goBack: () => {} }),
      arrowAlone: story({ goBack: () => {}, showIndicator: false }),
    })),
  ],
};
