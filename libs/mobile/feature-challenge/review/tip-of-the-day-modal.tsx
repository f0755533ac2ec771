/*
 * Shows one randomly chosen action of the challenge and leads on to what follows the review. The
 * route's `habit` selects the challenge, and the other parameters are handed on unchanged to the
 * screen that `useWayToReward` chooses.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useChallenge } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Button, CenteredModal, GradientCard } from '@sylva/ui-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { pictures } from '../assets';
import { useWayToReward } from './use-way-to-reward';

type Props = NativeStackScreenProps<Routes, ScreenName.tipOfTheDay>;

/** Follows a No in the review. Suggests one of the challenge's actions. */
export function TipOfTheDayModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { habit, ...reward } = params;
  const { data: challenge } = useChallenge(habit);
  const way = useWayToReward(navigation);
  // Drawn once, on mounting, so that the tip does not change with each render. A chance of 0.5
  // among 5 actions gives index 2. Without actions the tip is undefined, and the card's content
  // stays empty.
  const [chance] = useState(Math.random);
  const actions = challenge?.actions ?? [];
  const tip = actions[Math.floor(chance * actions.length)];
  return (
    <CenteredModal style={own.content} onDismiss={() => way.open(reward)}>
      <GradientCard
        image={pictures.hand}
        heading={t('tip-of-the-day.header')}
        content={tip?.description ?? ''}
      />
      <Button size="medium" onPress={() => way.replace(reward)}>
        {t('tip-of-the-day.cta-got-it')}
      </Button>
    </CenteredModal>
  );
}

const own = StyleSheet.create({ content: { gap: 16, paddingTop: 4 } });
