/*
 * Frames the picture of a content item and adds its tags. A remote image has no size of its own in
 * React Native, so it is stretched over the frame; the bundled tree keeps its size and is centred
 * instead.
 */
import type { ContentItem } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '../assets';
import { ContentTypeTag } from '../molecules/content-type-tag';
import { ContentRewardTag } from './content-reward-tag';

interface Props {
  /**
   * A `reward` of 0 gives no tag; the `!!` keeps the number itself from being rendered outside a
   * text.
   */
  item: Pick<ContentItem, 'contentId' | 'image' | 'type' | 'reward'>;
  style?: StyleProp<ViewStyle>;
}

/** The picture of an article or other content, with tags that tell its type and its reward. */
export const ContentPicture = ({ item: { contentId, image, type, reward }, style }: Props) => (
  <View style={[own.frame, style]}>
    {image ? (
      <Image source={{ uri: image }} style={StyleSheet.absoluteFill} />
    ) : (
      <Image source={pictures.treeGrow} />
    )}
    {type && <ContentTypeTag type={type} />}
    {!!reward && <ContentRewardTag contentId={contentId} amount={reward} />}
  </View>
);

/**
 * The ratio sets the height, as the absolute image cannot: 320 wide gives 200 high.
 */
const own = StyleSheet.create({
  frame: {
    aspectRatio: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: color.card,
  },
});
