/*
 * Describes the modal for the storybook in the form that asks for an answer, with two buttons.
 */
import { withRoute, withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { TeamSuccess as Component } from './team-success';

export default {
  component: Component,
  args: {
    title: 'Welcome!',
    subtitle: 'You are in Eco Avengers',
    caption: 'Small habits grow best together.',
    isInvite: true,
    primaryButton: undefined,
    // Does nothing, but has to be set: `isInvite` alone would show a single button.
    secondaryButton: () => {},
  },
  decorators: [withScrollView(), withRoute],
} satisfies Description;

export const TeamSuccess: Story = {};
