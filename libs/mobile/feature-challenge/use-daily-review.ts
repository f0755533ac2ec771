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

/** 0 for a Yes, 4 for a No. */
type Answer = 0 | 4;

interface Reward extends ReviewReward {
  /** The reviewed challenge. */
  habit: string;
}

/** Sends the day's answer to the team's challenge. */
export function useDailyReview(onSuccess: (reward: Reward, answer: Answer) => void, onFail?: () => void) {
  const habit = teamChallengeOf(useMyTeam().data);
  const customer = useAtomValue(customerIdState);
  const { mutate, isPending, isSuccess } = useMutation({
    meta: { stale: REVIEWED },
    mutationFn: async (review: Answer) => {
      if (!habit || !customer) throw new Error('Missing challengeId or customer');
      return { habit, ...(await fetchDailyReview({ habit, review, customer })) };
    },
    onSuccess,
    onError: () => {
      tellFailure();
      onFail?.();
    },
  });
  const buttonState: ButtonState = isPending ? 'active' : isSuccess ? 'disabled' : 'enabled';
  return { answer: mutate, buttonState };
}
