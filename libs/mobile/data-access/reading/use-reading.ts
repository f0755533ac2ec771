import { i18n } from '@sylva/i18n';
import { ScreenName } from '@sylva/navigation';
import { isInBackground, isNetworkFailure, isRefusal, openPage } from '@sylva/platform';
import { showToast } from '@sylva/ui-kit/toast';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { insistOnContentReward } from '../challenge/rewards';
import type { ContentItem } from '../content/content-item';
import { refreshContentReward } from '../forest/seedlings';
import { useMyCompany } from '../groups/own-groups';
import { customerIdState } from '../profile/profile';
import { tellFailure } from '../server/tell-failure';
import { openOverTabsState } from '../shell/over-tabs';
import { type Claim, keepReading, takeInterruptedReadings } from './interrupted-reading';
import { type Reading, startReading } from './reading';

/** The backend's message when the content has no reward, or when the user already has it. */
const NOTHING_TO_EARN = 'error';

function tellClaimFailure(error: Error) {
  if (isNetworkFailure(error)) showToast(i18n.t('common:errors.no-internet'));
  else if (error.message !== NOTHING_TO_EARN) tellFailure();
}

const mutationKey = ['claim-reading'];

/** Asks the backend for a reward for reading and shows it, whichever screen is open by then. */
export function useClaim() {
  const openOverTabs = useSetAtom(openOverTabsState);
  return useMutation({
    mutationKey,
    onMutate: (claim: Claim) => keepReading(claim),
    mutationFn: ({ contentId, customerId }: Claim) => insistOnContentReward({ contentId, customerId }),
    onSuccess: (_result, { amount, company }) =>
      openOverTabs({ name: ScreenName.contentReward, params: { amount, company } }),
    onError: tellClaimFailure,
    onSettled: (_result, error, claim, forget) => {
      // After any other failure the claim stays on the device, and the next start sends it again.
      if (!error || isRefusal(error)) forget?.();
      // Even if the request failed, the backend may have given the reward.
      refreshContentReward(claim.contentId);
    },
  });
}

/** Opens items outside the app. Only the last one can earn its reward, and only while the user stays on this screen. */
export function useReading() {
  const customerId = useAtomValue(customerIdState);
  const { data: group } = useMyCompany();
  const { mutate: claim } = useClaim();
  const current = useRef<Reading>(undefined);
  useEffect(
    () => () => {
      // A link back to the app may close this screen while the app is still in the background. That reading counts.
      if (!isInBackground()) current.current?.stop();
    },
    [],
  );

  return (item: ContentItem) => {
    const { contentId, url, reward: amount } = item;
    if (!amount || !customerId) {
      if (url) openPage(url).catch(tellFailure);
      return;
    }
    const earning = { contentId, customerId, amount, company: group?.name ?? '' };
    current.current?.stop();
    current.current = startReading(item, earning, false);
    current.current.isEarned.then((isEarned) => isEarned && claim(earning), tellFailure);
  };
}

/** Asks for the rewards that the user had earned, but not received, when the app ended. The main tabs call it. */
export function useInterruptedReading() {
  const queryClient = useQueryClient();
  const { mutate: claim } = useClaim();
  useEffect(() => {
    // The tabs can mount again in the same session. A claim that is being sent then must not be sent twice.
    if (!queryClient.isMutating({ mutationKey }))
      takeInterruptedReadings().forEach((earned) => claim(earned));
  }, [queryClient, claim]);
}
