/*
 * Shows the card with a team name, and then with an empty one, where the placeholder and the error
 * message appear together.
 */
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { EditTeamCard as Component } from './edit-team-card';

export default {
  component: Component,
  args: { teamName: 'Eco Avengers', onChangeImage: undefined, onChangeTeamName: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

export const EditTeamCard: Story = {
  decorators: [withVariants((story) => ({ isError: story({ teamName: '', isError: true }) }))],
};
