import { customerIdState, upcomingChallengeQuery, useMyTeam } from '@sylva/data-access';
import { Awaited } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { TopTabPage } from '../top-tab-page';
import { ChallengeSurface } from './challenge-surface';
import { NoChallengeSurface } from './no-challenge-surface';
import { surfaceFor } from './surface-for';
import { UpcomingChallengeSurface } from './upcoming-challenge-surface';

/** The running challenge, or else the next one. */
export function ChallengeScreen() {
  const team = useMyTeam();
  const next = useQuery(upcomingChallengeQuery(useAtomValue(customerIdState)));
  const surface = surfaceFor({ team: team.data, next: next.data });
  return (
    <TopTabPage>
      {!surface && <Awaited query={team.data === undefined ? team : next} />}
      {surface === 'running' && <ChallengeSurface />}
      {surface === 'upcoming' && <UpcomingChallengeSurface />}
      {surface === 'none' && <NoChallengeSurface />}
    </TopTabPage>
  );
}
