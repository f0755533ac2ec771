/*
 * Fills the challenge tab with a fixed message, a heading above a card with a picture and text. It
 * takes no props and loads no data, so it has no loading or error state.
 */
import { Card, Heading, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { pictures } from '../assets';

/** Says that no challenge is scheduled. */
export function NoChallengeSurface() {
  const { t } = useTranslation('challenge');
  return (
    <>
      <Heading type="h2" variant="alt">
        {t('no-challenge.heading')}
      </Heading>
      <Card style={own.card}>
        <Heading type="h1">{t('no-challenge.heading-card')}</Heading>
        <Image source={pictures.questionInBubble} style={own.picture} />
        <Text type="p" style={own.text}>
          {t('no-challenge.text')}
        </Text>
      </Card>
    </>
  );
}

/**
 * The card is as high as its content and does not stretch over the free space.
 */
const own = StyleSheet.create({
  card: { flexGrow: 0, alignItems: 'center' },
  picture: { width: 200, height: 200 },
  text: { marginTop: 20, paddingBottom: 0, textAlign: 'center' },
});
