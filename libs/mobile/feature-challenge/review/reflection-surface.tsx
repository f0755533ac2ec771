/*
 * Shows the day's question with a countdown, and puts two answer buttons in place of a blank strip
 * once few enough seconds are left. The running challenge gives the habit and the dates, by which
 * the reviews are fetched and the question is chosen. A press goes to the parent's callback. Only
 * if that returns true is the answer remembered, so that its button can show the sending while the
 * other one is disabled.
 */
import { challengeReviewsQuery, useChallenge } from '@sylva/data-access';
import { Button, ButtonRow, type ButtonState, Text, useAnnounced, useFetchedAhead } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { pictures } from '../assets';
import { useRewardPicture } from '../reward/use-reward-picture';
import { ReviewHeader } from './review-header';
import { questionFor } from './review-question';
import { useCountdown } from './use-countdown';
import { useRunningChallenge } from '../use-running-challenge';

/** The countdown begins with this number of seconds, and shows it for two. */
const LONGEST = 10;
/** The buttons appear when fewer seconds than this are left. */
const THOUGHT = 6;

interface Props {
  /** Both return whether the press counts. A second one does not. */
  onPressPositive: () => boolean;
  onPressNegative: () => boolean;
  buttonState: ButtonState;
  style?: StyleProp<ViewStyle>;
}

/** Asks the day's question of the running challenge, and gives some time to think. */
export function ReflectionSurface({ onPressPositive, onPressNegative, buttonState, style }: Props) {
  const { t } = useTranslation('challenge');
  const { height, fontScale } = useWindowDimensions();
  const { habit, start, end } = useRunningChallenge();
  const { data: challenge } = useChallenge(habit);
  const { data: reviews } = useQuery(challengeReviewsQuery(habit, start));
  // While `reviews` is undefined, this gives 'daily', or 'outro' on the last day. The title can
  // therefore still change to the intro question when an empty list arrives.
  const question = questionFor({ habit, end: end?.toDate(), reviews, now: new Date() });
  const left = useCountdown(LONGEST + 1);
  // Stays set after a failed sending. That does not matter, because it is compared only while
  // `buttonState` is 'active', and the next press that counts overwrites it.
  const [pressed, setPressed] = useState<'yes' | 'no'>();
  // `left` starts at 11 and must fall to 5, so the buttons come about six seconds after mounting.
  const canAnswer = left < THOUGHT;
  useAnnounced(canAnswer && `${t('reflection-sheet.cta-no')}, ${t('reflection-sheet.cta-yes')}`);

  // What follows the answer shows one of these.
  useFetchedAhead(pictures.hand);
  useFetchedAhead(useRewardPicture());

  // The order here is the order on the screen. The names also end the translation keys `cta-no`
  // and `cta-yes`.
  const answers = [
    ['no', onPressNegative],
    ['yes', onPressPositive],
  ] as const;

  return (
    <ReviewHeader
      title={challenge?.review?.[question]}
      text={t('reflection-sheet.text')}
      image={challenge?.image}
      style={[own.surface, style]}
    >
      <Text type="p" role="timer" style={[own.clock, height > 700 * fontScale && own.higher]}>
        {`00:${String(Math.min(left, LONGEST)).padStart(2, '0')}`}
      </Text>
      {canAnswer ? (
        <Animated.View entering={FadeIn.duration(180)}>
          <ButtonRow>
            {answers.map(([answer, tell]) => (
              <Button
                key={answer}
                type="secondary"
                size="medium"
                state={buttonState === 'active' && answer !== pressed ? 'disabled' : buttonState}
                onPress={() => tell() && setPressed(answer)}
              >
                {t(`reflection-sheet.cta-${answer}`)}
              </Button>
            ))}
          </ButtonRow>
        </Animated.View>
      ) : (
        <View style={own.soon} />
      )}
    </ReviewHeader>
  );
}

/**
 * `higher` applies only if the height exceeds 700 times the font scale, for example 1050 at a
 * scale of 1.5. `soon` holds a strip of 56 where the buttons will appear.
 */
const own = StyleSheet.create({
  surface: { flexGrow: 1, justifyContent: 'space-between', gap: 8 },
  clock: { textAlign: 'center' },
  higher: { marginTop: -20 },
  soon: { height: 56 },
});
