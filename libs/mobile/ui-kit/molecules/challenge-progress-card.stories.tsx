/*
 * Shows the card with a picture, a title and a figure as its content.
 */
import { pictures } from '../assets';
import { Heading } from '../atoms/heading';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { ChallengeProgressCard as Component } from './challenge-progress-card';

export default {
  component: Component,
  args: { image: pictures.seedling, title: 'Team seedlings' },
  decorators: [withScrollView()],
  background: 'background',
  // The picture and the empty title only satisfy the required props: `args` follow them and
  // replace them.
  render: (args) => (
    <Component image={pictures.seedling} title="" {...args}>
      <Heading type="h2">320</Heading>
    </Component>
  ),
} satisfies Description;

export const ChallengeProgressCard: Story = {};
