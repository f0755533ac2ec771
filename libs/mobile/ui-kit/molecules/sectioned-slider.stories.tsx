/*
 * The args give five units of 50. The variants give none, as 300 is more than the 250 available,
 * and 142 units of 7, which share one section.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SectionedSlider as Component } from './sectioned-slider';

export default {
  component: Component,
  args: { initialValue: 100, min: 0, availableSeedlings: 250, cost: 50, onSet: undefined },
  decorators: [withScrollView()],
} satisfies Description;

export const SectionedSlider: Story = {
  decorators: [
    withVariants((story) => ({
      tooFewSeedlings: story({ cost: 300 }),
      lowCost: story({ availableSeedlings: 1000, cost: 7, initialValue: 500 }),
    })),
  ],
};
