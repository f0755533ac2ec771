import type { ContentItem } from '@sylva/data-access';
import { analytics } from '@sylva/platform';
import { color, contentLine, ContentPicture, Heading, Tappable, Text, useSinglePress } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  item: ContentItem;
  onPress: (item: ContentItem) => void;
  style?: StyleProp<ViewStyle>;
}

/** An article or video in the feed. The whole card is one button. */
export function FeedCard({ item, onPress, style }: Props) {
  const { t } = useTranslation('home');
  const { title, type = '' } = item;
  const press = useSinglePress(() => {
    analytics.logEvent('click_feed_item', { type, heading: title });
    onPress(item);
  });
  return (
    <Tappable onPress={press} style={[own.card, style]}>
      <View style={own.text}>
        <Heading type="h4" style={own.title}>
          {title}
        </Heading>
        <Text type="tabText" variant="grey">
          {contentLine(item, (values) => t('article.description', values))}
        </Text>
      </View>
      <ContentPicture item={item} />
    </Tappable>
  );
}

/** Keeps the place of a card that is still to come. */
export const WaitingCard = () => <View aria-busy style={own.waiting} />;

const own = StyleSheet.create({
  // Screen readers begin with the title, which lies below the picture.
  card: { flexDirection: 'column-reverse', gap: 12 },
  text: { gap: 4 },
  title: { textAlign: 'left' },
  waiting: { aspectRatio: 1.6, marginBottom: 78, borderRadius: 12, backgroundColor: color.card },
});
