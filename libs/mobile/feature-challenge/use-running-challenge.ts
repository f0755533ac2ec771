import { companyChallengeOf, teamChallengeOf, useMyCompany, useMyTeam } from '@sylva/data-access';

/** The challenge that the user's team takes part in. Its dates are those of the whole company. */
export function useRunningChallenge() {
  const { data: company } = useMyCompany();
  return {
    habit: teamChallengeOf(useMyTeam().data),
    start: company?.teamChallenge?.startTimestamp,
    end: company && companyChallengeOf(company) ? company.teamChallenge?.endTimestamp : undefined,
  };
}
