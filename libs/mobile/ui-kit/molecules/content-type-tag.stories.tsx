/*
 * Draws one picture for each content type, with the reward tag and the type tag on it, to show how
 * both share the space.
 */
import { loremPic } from '@sylva/ui-kit/tokens';
import { Image, View } from 'react-native';
import { ContentRewardTag } from '../components/content-reward-tag';
import { withScrollView } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { ContentTypeTag as Component } from './content-type-tag';

const types = ['article', 'video', 'podcast', 'report', 'nudge', 'update'];

export default {
  component: Component,
  decorators: [withScrollView()],
  // The wrapper clips the picture to round corners, and the type tag takes its position from it.
  // The index makes the content ids differ and gives amounts from 1 to 6.
  render: () =>
    types.map((type, index) => (
      <View key={type} style={{ marginBottom: 12, overflow: 'hidden', borderRadius: 12 }}>
        <Image source={loremPic} style={{ width: '100%', height: 110 }} />
        <ContentRewardTag contentId={`article_${index}`} amount={index + 1} />
        <Component type={type} />
      </View>
    )),
} satisfies Description;

export const ContentTypeTag: Story = {};
