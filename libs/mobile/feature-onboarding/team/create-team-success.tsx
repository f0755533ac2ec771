/*
 * Closes the creation of a team with a heading, the team's card and a button to its challenge. The
 * press runs `next`, which gathers the company's and the team's group, and then
 * `firstChallenge.begin`, which receives `onPressCTA`. The button shows as active through both
 * phases.
 */
import {
  companyChallengeOf,
  customerIdState,
  groupQuery,
  mainGroupQuery,
  teamChallengeOf,
  tellFailure,
} from '@sylva/data-access';
import { Button } from '@sylva/ui-kit';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useFirstChallenge } from '../use-first-challenge';
import { TeamOverviewCard } from './team-overview-card';
import { StepHeading } from './step-heading';

interface Props {
  /**
   * While this is undefined, the card is left out.
   */
  groupId: string | undefined;
  /** Opens the introduction to the team's challenge. */
  onPressCTA: () => void;
}

export function CreateTeamSuccess({ groupId, onPressCTA }: Props) {
  const { t } = useTranslation('onboarding');
  const queryClient = useQueryClient();
  const company = mainGroupQuery(useAtomValue(customerIdState));
  const firstChallenge = useFirstChallenge();
  // `ensureQueryData` fetches a group only if it is not cached yet. If either fails, `tellFailure`
  // runs and `begin` does not. The company's challenge is passed on only when the team has one
  // too.
  const next = useMutation({
    mutationFn: () =>
      Promise.all([queryClient.ensureQueryData(company), queryClient.ensureQueryData(groupQuery(groupId))]),
    // The company's challenge may run without the new team.
    onSuccess: ([mainGroup, team]) =>
      firstChallenge.begin(teamChallengeOf(team) && companyChallengeOf(mainGroup), onPressCTA),
    onError: tellFailure,
  });
  return (
    <>
      <StepHeading
        title={t('create-team-success-screen.title')}
        text={t('create-team-success-screen.text')}
      />
      {groupId && <TeamOverviewCard teamId={groupId} />}
      <Button
        size="large"
        state={next.isPending || firstChallenge.isPending ? 'active' : 'enabled'}
        onPress={() => next.mutate()}
        style={own.next}
      >
        {t('invite-members-screen.cta-button')}
      </Button>
    </>
  );
}

const own = StyleSheet.create({
  next: { marginTop: 24, marginHorizontal: 0 },
});
