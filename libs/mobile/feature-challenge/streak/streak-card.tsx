import { saveStreak, streakState, tellFailure } from '@sylva/data-access';
import { ChallengeProgressCard, pictures, StreakCircle, SyTrans, Text } from '@sylva/ui-kit';
import dayjs from 'dayjs';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeekend } from './streak';
import { useStreak } from './use-streak';

/** The first letter of a weekday's name. Monday is 0. */
const letterOf = (weekday: number, language: string) =>
  dayjs()
    .day(weekday + 1)
    .toDate()
    .toLocaleDateString(language, { weekday: 'long' })
    .charAt(0)
    .toUpperCase();

/**
 * The user's streak with the days of this week. Shows the stored one until the reviews are there. Stores it anew each
 * time they have been fetched.
 */
export function StreakCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t, i18n } = useTranslation();
  const streak = useStreak(({ count }) => void saveStreak(count).catch(tellFailure));
  const stored = useAtomValue(streakState);
  const count = streak?.count ?? stored;
  return (
    <ChallengeProgressCard
      image={pictures.fire}
      style={style}
      title={
        <SyTrans
          t={t}
          i18nKey="challenge.streak-title"
          count={count}
          values={{ streak: count }}
          components={{ bold: <Text type="tabTextSelected" /> }}
        />
      }
    >
      <View style={own.week}>
        {Array.from({ length: 7 }, (_, day) => (
          <StreakCircle
            key={day}
            title={letterOf(day, i18n.language)}
            isStreak={streak?.week[day]}
            weekend={isWeekend(day)}
          />
        ))}
      </View>
    </ChallengeProgressCard>
  );
}

// On small phones the circles are closer together.
const own = StyleSheet.create({
  week: { flexDirection: 'row', justifyContent: 'space-between', maxWidth: 190 },
});
