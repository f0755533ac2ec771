/*
 * Shows a slider from 1 to 100 that starts at 50, and the variant `none`, whose range has only the
 * value 0.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SySlider as Component } from './sy-slider';

export default {
  component: Component,
  args: { initialValue: 50, min: 1, max: 100, onSet: undefined },
  decorators: [withScrollView()],
} satisfies Description;

export const SySlider: Story = {
  decorators: [withVariants((story) => ({ none: story({ initialValue: 0, min: 0, max: 0 }) }))],
};
