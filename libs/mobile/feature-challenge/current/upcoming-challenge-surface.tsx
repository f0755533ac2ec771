/*
 * Announces the company's next challenge with name, picture, countdown and description. The
 * upcoming challenge query gives the habit and the start. The habit then leads to the content, so
 * the texts arrive in a second step, and the styles reserve room for name, picture and countdown.
 * Notice works apart from this and depends only on the notification permission.
 */
import {
  customerIdState,
  upcomingChallengeQuery,
  useChallenge,
  useNotificationsPermission,
} from '@sylva/data-access';
import { Awaited, Button, Card, color, Heading, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from '../assets';
import { ChallengePicture } from '../challenge-picture';
import { countdownText } from './countdown-text';
import { useTimeLeft } from './use-time-left';

/** The company's next challenge, with a countdown to its start. */
export function UpcomingChallengeSurface() {
  const { t } = useTranslation('challenge');
  const { data: next } = useQuery(upcomingChallengeQuery(useAtomValue(customerIdState)));
  const { habits, startTimestamp } = next?.teamChallenge ?? {};
  // Only the first habit is presented. It is undefined until the query has answered, but the hooks
  // below must still run on every render, so they accept a missing habit or start.
  const habit = habits?.[0];
  const content = useChallenge(habit);
  // An unknown start counts as 0, which makes the time left negative. The countdown is then hidden
  // by the same check that hides it once the start has passed.
  const left = useTimeLeft(startTimestamp?.toMillis() ?? 0);
  return (
    <>
      <Heading type="h2" variant="alt">
        {t('upcoming-challenge.heading')}
      </Heading>
      <Card style={own.card}>
        {habit && (
          <>
            <Heading type="h1" style={own.name}>
              {content.data?.name}
            </Heading>
            <View style={own.picture}>
              <Awaited query={content} />
              <ChallengePicture
                picture={content.data?.image}
                substitute={pictures.challengeOverviewDefault}
                isLoading={!content.dataUpdatedAt}
                style={StyleSheet.absoluteFill}
              />
            </View>
          </>
        )}
        <Heading type="h4">{t('upcoming-challenge.subheading')}</Heading>
        <View style={own.countdown}>
          {left > 0 && (
            <Text type="h1" role="timer">
              {countdownText(left)}
            </Text>
          )}
        </View>
        <Text type="p" style={own.text}>
          {content.data?.description}
        </Text>
        <Notice />
      </Card>
    </>
  );
}

/** Says whether a notification will announce the start. If not, a button turns notifications on. */
function Notice() {
  const { t } = useTranslation('challenge');
  const [isOn, { mutate, isPending }] = useNotificationsPermission();
  // While a change is pending the button stays, in its active state, even if the permission
  // already reads as on. The text switches only when the change is settled.
  if (isOn && !isPending)
    return (
      <Text type="p" style={own.text}>
        {t('upcoming-challenge.text-notifications-enabled')}
      </Text>
    );
  return (
    <>
      <Text type="p" style={own.text}>
        {t('upcoming-challenge.text-notifications-disabled')}
      </Text>
      <Button size="medium" state={isPending ? 'active' : 'enabled'} onPress={() => mutate(true)}>
        {t('upcoming-challenge.cta')}
      </Button>
    </>
  );
}

/**
 * Half of this is the corner radius, which makes the frame a circle. The picture fills the frame,
 * and the hidden overflow cuts it to that shape.
 */
const PICTURE = 200;

const own = StyleSheet.create({
  card: { flexGrow: 0 },
  // They keep their places while nothing is known.
  name: { minHeight: 50 },
  picture: {
    alignSelf: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    width: PICTURE,
    height: PICTURE,
    marginBottom: 24,
    borderRadius: PICTURE / 2,
    backgroundColor: color.screenBackground,
  },
  countdown: { minHeight: 57, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
