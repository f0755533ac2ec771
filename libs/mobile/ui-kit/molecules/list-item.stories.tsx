/*
 * Draws the list item in its different roles: a team to join, a place on a leaderboard, a choice
 * and a row that still loads. Most leaderboard variants start from `second` and change one prop,
 * so that the effect of that prop stands out.
 */
import { loremPic } from '@sylva/ui-kit/tokens';
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { Button } from './button';
import { ListItem as Component } from './list-item';
import { Seedling } from './seedling';

const NAME = 'Mira Okafor';
const icon = <Component.Icon source={loremPic} />;
/**
 * Variants spread this first, so what they add after it wins, as the avatar does over `icon`.
 */
const second = { icon, title: NAME, left: '150', right: <Seedling amount={230} /> };

export default {
  component: Component,
  args: { title: 'Eco Avengers', onPress: undefined },
  decorators: [withScrollView()],
  background: 'background',
} satisfies Description;

/**
 * The long word has no space to break at, and shows how a title copes beside a button.
 */
export const ListItem: Story = {
  decorators: [
    withVariants((story) => ({
      JoinTeam: story({ icon, right: <Button>Join</Button> }),
      JoinTeamOfOneLongWord: story({
        icon,
        title: 'Klimaschutzbeauftragtenversammlungsteilnehmervertretung',
        right: <Button>Join</Button>,
      }),
      TeamLeaderboardItem: story({ icon, title: NAME, left: '10', right: <Seedling amount={20} /> }),
      TeamLeaderboardItemWithAvatar: story({ ...second, icon: <Component.Avatar name={NAME} /> }),
      HighlightedTeamLeaderboardItem: story({ ...second, highlighted: true }),
      SelectedTeamLeaderboardItem: story({ ...second, selected: true }),
      DeselectedTeamLeaderboardItem: story({ ...second, selected: false }),
      TeamLeaderboardItemLoading: story({ isLoading: true }),
    })),
  ],
};
