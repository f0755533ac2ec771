/*
 * Lets the user choose actions, reports them and goes on to the reward. The route brings the habit
 * and the reward earned so far. There are two ways out: a successful report adds its amount, the
 * number of actions and their impact to that reward, while skipping passes it on unchanged.
 * `isOver` and the pending state keep the two from both happening. After a failed report the
 * choice remains and the button works again.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ChallengeAction, fetchDailyActions, tellFailure, useChallenge } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Button, Card, elevationFromBelow, Heading, ScrollView, SkipButton, useStay } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { sum, toggled } from '@sylva/util';
import { useMutation } from '@tanstack/react-query';
import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionTile } from './action-tile';
import { useWayToReward } from './use-way-to-reward';

type Props = NativeStackScreenProps<Routes, ScreenName.challengeActions>;

/**
 * Height of the foot, which lies over the scroll view. The content has this much padding and 4
 * more below it, or the last tiles would stay covered.
 */
const FOOT = 116;

/** Follows a Yes in the review. Asks which of the challenge's actions the user has done. */
export function ChallengeActionsScreen({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  // The habit is for the request. What remains is handed on to the reward.
  const { habit, ...reward } = params;
  const { data: challenge } = useChallenge(habit);
  const way = useWayToReward(navigation);
  useStay();
  /** In the order in which they were chosen. */
  const [chosen, setChosen] = useState<number[]>([]);
  const [hasSkipped, setSkipped] = useState(false);

  // Empty until the challenge has loaded, so the screen shows no tiles at first.
  const all = challenge?.actions ?? [];
  const report = useMutation({
    // The request takes ids as strings, and an action without an impact counts as 0.
    mutationFn: (taken: ChallengeAction[]) =>
      fetchDailyActions({
        habit,
        actions: taken.map(({ id, impact = 0 }) => ({ id: String(id), impact })),
      }),
    // `taken` is what was sent, even if the user has tapped other tiles since. The new values must
    // follow `...reward`: with 50 so far and 20 from the report, the amount is 70, but the spread
    // would set it back to 50 if it came last.
    onSuccess: ({ amount }, taken) =>
      way.open({
        ...reward,
        amount: reward.amount + amount,
        numberOfActions: taken.length,
        impact: sum(taken.map(({ impact = 0 }) => impact)),
      }),
    onError: tellFailure,
  });

  // True once the reward has been asked for, by either way. From then on the button is disabled
  // and skipping does nothing.
  const isOver = hasSkipped || report.isSuccess;
  const skip = () => {
    // While a report is pending, its success is going to open the reward, so skipping now would
    // open it twice.
    if (isOver || report.isPending) return;
    setSkipped(true);
    way.open(reward);
  };
  // Has no dependency list on purpose: `skip` is new on each render, and the header needs the
  // latest one to see the current `isOver` and pending state.
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <SkipButton onPress={skip} /> }));

  // The button turns the chosen ids back into actions, in the order of choice. An id that is no
  // longer among the actions is left out.
  return (
    <View style={own.screen}>
      <ScrollView edges={['left', 'right']} contentContainerStyle={own.content}>
        <Heading type="h1">{t('actions.header-question')}</Heading>
        <Heading type="h2" variant="alt">
          {t('actions.header-actions')}
        </Heading>
        <View style={own.tiles}>
          {all.map((action) => (
            <ActionTile
              key={action.id}
              action={action}
              isChosen={chosen.includes(action.id)}
              onPress={() => setChosen(toggled(chosen, action.id))}
            />
          ))}
        </View>
      </ScrollView>
      <Card style={own.foot}>
        <Button
          size="medium"
          state={report.isPending ? 'active' : isOver || !chosen.length ? 'disabled' : 'enabled'}
          onPress={() => report.mutate(chosen.flatMap((id) => all.filter((action) => action.id === id)))}
        >
          {t('actions.cta-continue')}
        </Button>
      </Card>
    </View>
  );
}

/**
 * The negative margin of the tiles makes up for their own padding of 6, so their outer edges line
 * up with the headings.
 */
const own = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...readingWidth, paddingTop: 8, paddingBottom: FOOT + 4 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6, marginTop: 16 },
  foot: {
    ...elevationFromBelow(8),
    overflow: 'visible',
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: FOOT,
  },
});
