import { companyChallengeOf, teamChallengeOf, useMyCompany, useMyTeam } from '@sylva/data-access';

/** The challenge that the user's team takes part in. Its dates are those of the whole company. */
export function useRunningChallenge() {
  const company = useMyCompany();
  const team = useMyTeam();
  const dates = company.data?.teamChallenge;
  return {
    habit: teamChallengeOf(team.data),
    start: dates?.startTimestamp,
    end: company.data && companyChallengeOf(company.data) ? dates?.endTimestamp : undefined,
    /** Whether a fetch is running, after which another challenge may be the running one. */
    isFetching: company.isFetching || team.isFetching,
  };
}
