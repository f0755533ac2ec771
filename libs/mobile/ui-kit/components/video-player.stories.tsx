/*
 * Sets up the stories of the player: with a poster, paused from the start, and failing to load.
 * The last two drop the poster, since with one the video is not mounted before the first press.
 */
import { APP_ENGINE_URL } from '@sylva/platform';
import { withScrollView, withVariants } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { VideoPlayer as Component } from './video-player';

export default {
  component: Component,
  args: {
    source: `${APP_ENGINE_URL}/art/growing.mp4`,
    poster: `${APP_ENGINE_URL}/art/forest.png`,
    onPauseOrPlay: undefined,
  },
  decorators: [withScrollView()],
} satisfies Description;

export const VideoPlayer: Story = {
  decorators: [
    withVariants((story) => ({
      shouldPause: story({ shouldPause: true, poster: undefined }),
      failure: story({ source: `${APP_ENGINE_URL}/art/none.mp4`, poster: undefined }),
    })),
  ],
};
