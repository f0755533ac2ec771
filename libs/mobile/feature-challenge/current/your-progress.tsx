/*
 * Puts the user's streak beside the seedlings that the user has earned in the team. The team has
 * to load first, because its id and the user's id together select the member's profile. Until then
 * ProgressRow shows its default of 0.
 */
import { groupPublicProfileQuery, useMyTeam, userIdState } from '@sylva/data-access';
import { HeadingWithTooltip } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { usePlantingChance } from '../reward/use-planting-chance';
import { StreakCard } from '../streak/streak-card';
import { ProgressRow } from './progress-row';

/** The user's streak, and the seedlings that it has brought the team. */
export function YourProgress() {
  const { t } = useTranslation('challenge');
  // The smallest cost goes into the tooltip twice, as the text to show and as the count that
  // selects the plural form.
  const { smallestCost } = usePlantingChance();
  const { data: team } = useMyTeam();
  const { data: member } = useQuery(groupPublicProfileQuery(team?.id, useAtomValue(userIdState)));
  return (
    <View>
      <HeadingWithTooltip
        title={t('your-progress')}
        variant="alt"
        toolTipContent={t('challenge-rules', { cost: String(smallestCost), count: smallestCost })}
        width={240}
        height={184}
      />
      <ProgressRow seedlings={member?.seedlingsEarned} i18nKey="seedlings-earned">
        <StreakCard style={own.streak} />
      </ProgressRow>
    </View>
  );
}

/**
 * The streak card fills the width beside the seedlings card.
 */
const own = StyleSheet.create({ streak: { flexGrow: 1, flexShrink: 1 } });
