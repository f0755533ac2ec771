/*
 * Describes the back button for the storybook and draws its arrow form as a variant. `alignSelf`
 * keeps the button from stretching across the view.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { BackButton as Component } from './back-button';

export default {
  component: Component,
  args: { onPress: undefined, style: { alignSelf: 'flex-start' } },
  decorators: [withScrollView()],
} satisfies Description;

export const BackButton: Story = {
  decorators: [withVariants((story) => ({ arrow: story({ type: 'arrow' }) }))],
};
