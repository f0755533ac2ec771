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
import { DATE_FORMAT } from '@sylva/util';
import { useMutation } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { atom, useAtomValue, useSetAtom } from 'jotai';

const keyOf = (habit: string | undefined) => `${habit} ${dayjs().format(DATE_FORMAT)}`;

/** The challenge that was reviewed last, with the day. */
const lastReviewState = atom('');

/** Whether this device has sent today's answer. */
export const useIsReviewed = (habit: string | undefined) => useAtomValue(lastReviewState) === keyOf(habit);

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
  const setLastReview = useSetAtom(lastReviewState);
  const { mutate, isPending, isSuccess } = useMutation({
    meta: { stale: REVIEWED },
    mutationFn: async (review: Answer) => {
      if (!habit || !customer) throw new Error('Missing challengeId or customer');
      return { habit, ...(await fetchDailyReview({ habit, review, customer })) };
    },
    onSuccess: (reward, review) => {
      setLastReview(keyOf(reward.habit));
      onSuccess(reward, review);
    },
    onError: () => {
      tellFailure();
      onFail?.();
    },
  });
  const buttonState: ButtonState = isPending ? 'active' : isSuccess ? 'disabled' : 'enabled';
  return { answer: mutate, buttonState };
}
