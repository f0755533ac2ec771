/*
 * Shows a past challenge as a row: the picture on the left, then the dates, the name and a button.
 * The habit leads to the picture and the name, while the id of the challenge is needed only to
 * open its results.
 */
import { useNavigation } from '@react-navigation/native';
import { useChallenge } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { Button, Card, Heading, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '../assets';
import { ChallengePicture } from '../challenge-picture';
import { useChallengeName } from './use-challenge-name';

interface Props {
  /**
   * Decides which of the two details screens opens.
   */
  newFormat: boolean;
  /**
   * Past challenges can share a habit, so only `challengeId` tells them apart.
   */
  habit: string;
  challengeId: string;
  /** The dates of the challenge, if they are known. */
  duration: string | undefined;
  style?: StyleProp<ViewStyle>;
}

/** A past challenge, with a button that opens its results. */
export function HistoryCard({ newFormat, habit, challengeId, duration, style }: Props) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  // Used for the picture only. The name comes from `useChallengeName`, which can fall back on the
  // app's own texts.
  const { data: challenge, isLoading } = useChallenge(habit);
  // The screen for older challenges needs the habit as well, under the name `challengeSource`. The
  // one for newer challenges gets the id alone.
  const open = () =>
    newFormat
      ? navigation.navigate(ScreenName.challengeHistoryDetailsNew, { challengeId })
      : navigation.navigate(ScreenName.challengeHistoryDetails, { challengeSource: habit, challengeId });
  // `useChallengeName` is a hook although it is called within the JSX. It has to run on every
  // render, so it must not move behind a condition like the one for `duration`.
  return (
    <Card style={[own.card, style]}>
      <ChallengePicture
        picture={challenge?.imageAlt}
        substitute={pictures.notPublished}
        isLoading={isLoading}
        style={own.picture}
      />
      <View style={own.texts}>
        {duration && <Text type="tabText">{duration}</Text>}
        <Heading type="h4" numberOfLines={2} style={own.name}>
          {useChallengeName(habit)}
        </Heading>
        <Button style={own.button} onPress={open}>
          {t('challenge.challenge-history-screen.button')}
        </Button>
      </View>
    </Card>
  );
}

const own = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, flexGrow: 0, paddingVertical: 16 },
  picture: { width: 96, height: 96, resizeMode: 'contain' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  // As high as one line, so that nothing moves once it is known.
  name: { minHeight: 20, textAlign: 'left' },
  button: { alignSelf: 'flex-start', marginHorizontal: 0, marginBottom: 0 },
});
