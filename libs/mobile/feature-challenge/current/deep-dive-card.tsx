/*
 * Presents one content item as a card with picture, title, a line of description and a button. The
 * card keeps no state and does not open the item itself: the button calls the onPress that the
 * parent passes in.
 */
import type { ContentItem } from '@sylva/data-access';
import { Button, Card, contentLine, ContentPicture, Heading, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

interface Props {
  item: ContentItem;
  onPress: () => void;
}

/** Something to learn about a challenge. */
export function DeepDiveCard({ item, onPress }: Props) {
  const { t } = useTranslation('challenge');
  return (
    <Card style={own.card}>
      <ContentPicture item={item} style={own.picture} />
      <View style={own.texts}>
        <Heading type="h4">{item.title}</Heading>
        <Text type="p" style={own.description}>
          {contentLine(item, (values) => t('challenge.deep-dive-screen.content-description', values))}
        </Text>
        <Button size="medium" style={own.button} onPress={onPress}>
          {t('challenge.deep-dive-screen.action-learn')}
        </Button>
      </View>
    </Card>
  );
}

/**
 * The card gives up its own padding so that the picture reaches the edges. The texts bring their
 * padding themselves, and the button drops its margin because the gap and the description's
 * padding already space it.
 */
const own = StyleSheet.create({
  card: { flexGrow: 0, paddingVertical: 0, paddingHorizontal: 0 },
  // The card rounds the corners already.
  picture: { borderRadius: 0 },
  texts: { gap: 4, paddingHorizontal: 16, paddingVertical: 20 },
  description: { paddingBottom: 12, textAlign: 'center' },
  button: { margin: 0 },
});
