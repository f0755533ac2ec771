/*
 * Leads through the slides of the team's challenge to a review, with `step` as the one state that
 * picks the hills, the text, the progress and the header button. The team's data determines which
 * challenge is loaded, and its `intro` supplies the slide texts. Presses on the page or the skip
 * button move `step`; the answer to the review leaves the screen through `end`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { teamChallengeOf, useChallenge, useEndOfOnboarding, useMyTeam, useTheme } from '@sylva/data-access';
import { ReflectionSurface, useDailyReview } from '@sylva/feature-challenge';
import { type Routes, ScreenName } from '@sylva/navigation';
import { NO_INTRO_CHALLENGE_ID } from '@sylva/platform';
import { ProgressBar, SkipButton, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInRight, FadeOut } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FullscreenPressables } from './fullscreen-pressables';
import { splitAtMarks } from './marked-text';
import { SlideDecoration, SLIDES } from './slide-decoration';

type Props = NativeStackScreenProps<Routes, ScreenName.challengeIntro>;

/** Presents a challenge on some slides, and takes the first review. */
export function ChallengeIntroScreen({ navigation }: Props) {
  const { challengeIntro } = useTheme().colors;
  // Runs from 0 to `SLIDES`. With four slides, steps 0 to 3 are slides and step 4 is the review.
  const [step, setStep] = useState(0);
  const team = useMyTeam();
  const challenge = useChallenge(teamChallengeOf(team.data));
  // Only the first load shows a spinner. The page itself starts later ones, and a spinner would unmount it.
  const isAwaited = [team, challenge].some(({ isLoading, isFetched }) => isLoading && !isFetched);
  const end = useEndOfOnboarding();
  // The callback picks the screen after the review: the challenge's actions if the habit is
  // `NO_INTRO_CHALLENGE_ID`, the daily reward otherwise. Each gets only the params listed for it.
  const { answer, buttonState } = useDailyReview(({ habit, name: company, amount, isWelcomeReward }) =>
    end(
      habit === NO_INTRO_CHALLENGE_ID
        ? { name: ScreenName.challengeActions, params: { habit, company, amount } }
        : { name: ScreenName.dailyReward, params: { company, amount, isWelcomeReward } },
    ),
  );

  const isReview = step === SLIDES;
  // Colours are taken by position, so the order of the keys in the theme's `challengeIntro`
  // decides which slide gets which. A step beyond the last colour has no hills.
  const color = Object.values(challengeIntro)[step];
  // Undefined on the review step, and also when the challenge has no intro text for this step. In
  // both cases the review is rendered below.
  const slide = isReview ? undefined : challenge.data?.intro?.[step];

  // A layout effect updates the header before the new step is painted. Skipping jumps straight to
  // the review, where the button is gone.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => !isReview && <SkipButton onPress={() => setStep(SLIDES)} />,
      }),
    [navigation, isReview],
  );

  // The hills lie behind the page and take no touches. `key={step}` remounts hills and slide at
  // each step, which is what replays their entering and exiting animations. In the description,
  // pieces with an odd index were between marks and are underlined. The press zones lie over the
  // content and keep `step` within its range; without a slide they leave the lowest fifth free, so
  // that the review's buttons can be reached.
  return (
    <View style={own.screen}>
      <View style={own.behind}>{color && <SlideDecoration key={step} step={step} color={color} />}</View>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={own.screen}>
        <View style={own.column}>
          <ProgressBar progress={step} />
        </View>
        {isAwaited ? (
          <ActivityIndicator style={own.screen} />
        ) : (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={own.content}>
            {slide ? (
              <Animated.View
                key={step}
                entering={FadeInRight.duration(1200)}
                exiting={FadeOut.duration(300)}
                style={own.column}
              >
                <Text type="h1" role="heading">
                  {challenge.data?.name}
                </Text>
                <Text type="h1">
                  {splitAtMarks(slide.description).map((piece, index) => (
                    <Text key={index} variant={index % 2 ? 'underline' : undefined}>
                      {piece}
                    </Text>
                  ))}
                </Text>
              </Animated.View>
            ) : (
              <Animated.View
                entering={FadeIn.duration(1200)}
                exiting={FadeOut.duration(300)}
                style={[own.column, own.review]}
              >
                <ReflectionSurface
                  buttonState={buttonState}
                  onPressPositive={() => answer(0)}
                  onPressNegative={() => answer(4)}
                />
              </Animated.View>
            )}
            <FullscreenPressables
              previous={() => setStep(Math.max(step - 1, 0))}
              next={() => setStep(Math.min(step + 1, SLIDES))}
              progress={!slide}
            />
          </ScrollView>
        )}
      </SafeAreaView>
    </View>
  );
}

/**
 * `flexGrow` on `content` stretches a short page to the full height, and with it the press zones,
 * which fill their parent.
 */
const own = StyleSheet.create({
  screen: { flex: 1 },
  behind: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  column: { ...readingWidth, paddingHorizontal: 16 },
  content: { flexGrow: 1, paddingTop: 32, paddingBottom: 16 },
  review: { flexGrow: 1 },
});
