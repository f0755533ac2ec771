import { showChallengeEndState } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { openInTurnState } from './use-openings';

/** Opens the results of a challenge when the profile says that it has ended. That screen clears the profile's field. */
export function useChallengeEnd() {
  const openInTurn = useSetAtom(openInTurnState);
  const challengeId = useAtomValue(showChallengeEndState);

  useEffect(() => {
    if (!challengeId) return;
    openInTurn({
      name: ScreenName.challengeHistoryDetailsNew,
      params: { challengeId, isChallengeEnd: true },
    });
  }, [challengeId, openInTurn]);
}
