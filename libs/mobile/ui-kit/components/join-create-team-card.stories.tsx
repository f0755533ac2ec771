/*
 * Shows the card for joining, which is the default, and for creating a team. The variant brings
 * its own `content`, because `type` changes only the heading and the button.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { JoinCreateTeamCard as Component } from './join-create-team-card';

export default {
  component: Component,
  args: { content: 'Join a team to get in the game and challenge your colleagues!', onPress: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const JoinCreateTeamCard: Story = {
  decorators: [
    withVariants((story) => ({
      create: story({ type: 'create', content: 'Start collaborating with your teammates!' }),
    })),
  ],
};
