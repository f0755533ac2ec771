/*
 * Puts the team's position beside the average number of seedlings that its members have earned.
 * The average comes from the user's team, while TeamPosition loads the ranking by itself, so
 * either can appear first.
 */
import { useMyTeam } from '@sylva/data-access';
import { Heading } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ProgressRow } from './progress-row';
import { TeamPosition } from './team-position';

/** How the user's team does among the others. */
export function TeamProgress() {
  const { t } = useTranslation('challenge');
  const { data: team } = useMyTeam();
  return (
    <View>
      <Heading type="h2" variant="alt">
        {t('team-progress')}
      </Heading>
      <ProgressRow seedlings={team?.seedlingsEarnedPerMember} i18nKey="average-seedlings-earned">
        <TeamPosition style={own.position} />
      </ProgressRow>
    </View>
  );
}

/**
 * The position card takes the width that the seedlings card leaves free.
 */
const own = StyleSheet.create({ position: { flexGrow: 1, flexShrink: 1 } });
