import { i18n } from '@sylva/i18n';
import { ScreenName } from '@sylva/navigation';
import { isInBackground, isNetworkFailure, openPage } from '@sylva/platform';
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
import { type Claim, forgetReading, keepReading, takeInterruptedReadings } from './interrupted-reading';
import { type Reading, startReading } from './reading';

/** What the backend says when there is nothing to be had, or no more. */
const NOTHING_TO_EARN = 'error';

function tellClaimFailure(error: Error) {
  if (isNetworkFailure(error)) showToast(i18n.t('common:errors.no-internet'));
  else if (error.message !== NOTHING_TO_EARN) tellFailure();
}

const mutationKey = ['claim-reading'];

/** Asks for what reading has earned, and shows it wherever the user is by then. */
export function useClaim() {
  const openOverTabs = useSetAtom(openOverTabsState);
  return useMutation({
    mutationKey,
    onMutate: (claim) => keepReading(claim),
    mutationFn: ({ contentId, customerId }: Claim) => insistOnContentReward({ contentId, customerId }),
    onSuccess: (_result, { amount, company }) =>
      openOverTabs({ name: ScreenName.contentReward, params: { amount, company } }),
    onError: tellClaimFailure,
    onSettled: (_result, error, claim) => {
      // Without a connection the next start asks again.
      if (!isNetworkFailure(error)) forgetReading(claim);
      // An answer that got lost may have been paid.
      refreshContentReward(claim.contentId);
    },
  });
}

/** Opens items outside the app. One at a time can earn its reward, unless the user leaves the screen for another. */
export function useReading() {
  const customerId = useAtomValue(customerIdState);
  const { data: group } = useMyCompany();
  const { mutate: claim } = useClaim();
  const current = useRef<Reading>(undefined);
  useEffect(
    () => () => {
      // A link that brings the user back may take the screen away before the app is in front.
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

/** Asks for the rewards of reading that were not had when the app ended. The main tabs mount it. */
export function useInterruptedReading() {
  const queryClient = useQueryClient();
  const { mutate: claim } = useClaim();
  useEffect(() => {
    // The tabs begin anew more than once in a session, perhaps while a reward is on its way.
    if (!queryClient.isMutating({ mutationKey }))
      takeInterruptedReadings().forEach((earned) => claim(earned));
  }, [queryClient, claim]);
}
