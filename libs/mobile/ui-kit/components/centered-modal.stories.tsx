/*
 * Shows the modal with a short heading in its card. `render` passes the args on as props and
 * supplies the heading as `children`.
 */
import { Heading } from '../atoms/heading';
import { withRoute, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { CenteredModal as Component } from './centered-modal';

export default {
  component: Component,
  args: { onDismiss: undefined },
  decorators: [withScrollView(), withRoute],
  render: (args) => (
    <Component {...args}>
      <Heading type="card">You reached a streak of 5 days!</Heading>
    </Component>
  ),
} satisfies Description;

export const CenteredModal: Story = {};
