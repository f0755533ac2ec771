/*
 * Shows the streak card with a text chosen for the length of the streak, then hands the route's
 * parameters on unchanged to the daily reward. The streak is read from shared state, not from the
 * parameters. `tierOf` turns it, together with the theme, into a translation key and the number
 * that the text may use.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { streakState, useTheme } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, CenteredModal, Heading, Text, useLowScreen } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { StreakCard } from './streak-card';
import { tierOf } from './tier-text';

type Props = NativeStackScreenProps<Routes, ScreenName.challengeStreak>;

/** Praises a streak before the reward. */
export function ChallengeStreakOverlay({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { id: theme, colors } = useTheme();
  const streak = useAtomValue(streakState);
  const { text, third } = tierOf(streak, theme);
  const { isLowest } = useLowScreen();
  // Both ways out lead to the reward, so closing the overlay does not skip it. The button replaces
  // this screen, while dismissing navigates.
  return (
    <CenteredModal
      style={[own.content, isLowest && own.dense]}
      onDismiss={() => navigation.navigate(ScreenName.dailyReward, params)}
    >
      <Heading type="h1">{t('streak-overlay.title')}</Heading>
      <Text type="p" style={own.text}>
        {t('streak-overlay.text')}
      </Text>
      <StreakCard style={[own.card, { borderColor: colors.text.alt }]} />
      <Text type="p" style={own.text}>
        {t(text, { streak: String(streak), third: String(third) })}
      </Text>
      <Button size="medium" onPress={() => navigation.replace(ScreenName.dailyReward, params)}>
        {t('streak-overlay.cta')}
      </Button>
    </CenteredModal>
  );
}

/**
 * `dense` follows `content` in the style list, so on the lowest screens its gap of 8 wins over 16.
 */
const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 8, paddingBottom: 8 },
  dense: { gap: 8 },
  text: { paddingBottom: 0, textAlign: 'center' },
  card: { borderWidth: 2 },
});
