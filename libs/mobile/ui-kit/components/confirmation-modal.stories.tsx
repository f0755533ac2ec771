/*
 * Shows the modal with sample texts for leaving a team. `isLoading` is false, so the primary
 * button starts enabled; true puts the spinner on it.
 */
import { withRoute, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { ConfirmationModal as Component } from './confirmation-modal';

export default {
  component: Component,
  args: {
    title: 'Leave the team?',
    subtitle: 'Your seedlings stay with you.',
    primaryText: 'Leave',
    secondaryText: 'Cancel',
    isLoading: false,
    onPressPrimary: undefined,
    onPressSecondary: undefined,
  },
  decorators: [withScrollView(), withRoute],
} satisfies Description;

export const ConfirmationModal: Story = {};
