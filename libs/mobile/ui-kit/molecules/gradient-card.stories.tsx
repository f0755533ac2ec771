/*
 * Shows the card with a picture and two sample texts. All of them come from `args`, so the story
 * needs no `render` of its own.
 */
import { pictures } from '../assets';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { GradientCard as Component } from './gradient-card';

export default {
  component: Component,
  args: {
    image: pictures.profileImage,
    heading: 'Tip of the day',
    content: 'Take the stairs. Your legs and the planet will thank you.',
  },
  decorators: [withScrollView()],
} satisfies Description;

export const GradientCard: Story = {};
