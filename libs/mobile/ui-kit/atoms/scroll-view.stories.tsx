/*
 * Shows `ScrollView` around a page 3000 high, so that there is something to scroll. Each layer has
 * its own shade: the frame is the darker grey, the content container with its padding the lighter
 * one, and the page is white.
 */
import { type ComponentProps, use } from 'react';
import { View } from 'react-native';
import { IsAmongOthers } from '../storybook/decorators';
import type { Description, Story } from '../storybook/story';
import { ScrollView as Component } from './scroll-view';

/**
 * Among other stories it gets a fixed height, because a view that only flexes has no height of its
 * own to scroll in.
 */
const LongPage = ({ style, contentContainerStyle, ...props }: ComponentProps<typeof Component>) => (
  <View style={use(IsAmongOthers) ? { height: 300 } : { flex: 1 }}>
    <Component
      {...props}
      style={[{ backgroundColor: '#dddddd' }, style]}
      contentContainerStyle={[{ backgroundColor: '#eeeeee' }, contentContainerStyle]}
    >
      <View style={{ height: 3000, backgroundColor: '#ffffff' }} />
    </Component>
  </View>
);

export default { component: LongPage } satisfies Description;

export const ScrollView: Story = {};
