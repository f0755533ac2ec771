/*
 * Describes the modal for the storybook, with a line of text as its content.
 */
import { Text } from '../atoms/text';
import { withRoute, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { SyFullscreenModal as Component } from './sy-fullscreen-modal';

export default {
  component: Component,
  decorators: [withScrollView(), withRoute],
  // The text stands between the tags, so it wins over any `children` in `args`.
  render: (args) => (
    <Component {...args}>
      <Text type="p">Covers all of its route.</Text>
    </Component>
  ),
} satisfies Description;

export const SyFullscreenModal: Story = {};
