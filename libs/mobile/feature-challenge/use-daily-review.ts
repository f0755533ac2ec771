import {
  customerIdState,
  fetchDailyReview,
  REVIEWED,
  type ReviewReward,
  teamChallengeOf,
  tellFailure,
  useMyTeam,
} from '@sylva/data-access';
import type { ButtonState } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';

interface Reward extends ReviewReward {
  /** The reviewed challenge. */
  habit: string;
}

/** Sends the day's answer to the team's challenge: 0 for a Yes, 4 for a No. */
export function useDailyReview(onSuccess: (reward: Reward) => void) {
  const habit = teamChallengeOf(useMyTeam().data);
  const customer = useAtomValue(customerIdState);
  const { mutate, isPending, isSuccess } = useMutation({
    meta: { stale: REVIEWED },
    mutationFn: async (review: 0 | 4) => {
      if (!habit || !customer) throw new Error('Missing challengeId or customer');
      return { habit, ...(await fetchDailyReview({ habit, review, customer })) };
    },
    onSuccess: (reward) => onSuccess(reward),
    onError: tellFailure,
  });
  const buttonState: ButtonState = isPending ? 'active' : isSuccess ? 'disabled' : 'enabled';
  return { answer: mutate, buttonState };
}
