import { useNavigation } from '@react-navigation/native';
import { availableSeedlingsState, openOverTabsState, redeemVoucher, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { closeSheet } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';

/** A code counts as complete this long after the last keystroke, in milliseconds. */
const PAUSE = 700;

/** Redeems the code that the user types, after a pause or when the user presses Enter. */
export function useVoucher() {
  const navigation = useNavigation();
  const openOverTabs = useSetAtom(openOverTabsState);
  const seedlings = useAtomValue(availableSeedlingsState);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const code = useRef('');
  const isUnderWay = useRef(false);
  const isRedeemed = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  // The mutation's state is that of the latest code, but an earlier code may still turn out to be right.
  const { mutate, reset, data, isPending } = useMutation({
    mutationFn: (typed: string) => redeemVoucher(typed, seedlings),
    onSuccess(voucher) {
      if (!voucher || isRedeemed.current) return;
      isRedeemed.current = true;
      closeSheet(navigation);
      openOverTabs({
        name: ScreenName.purchaseSuccess,
        params: { seedlings: voucher.seedlings, redeemed: true },
      });
    },
    onError() {
      if (!isRedeemed.current) tellFailure();
    },
  });

  function send() {
    clearTimeout(timer.current);
    if (!code.current || isUnderWay.current || isRedeemed.current) return;
    isUnderWay.current = true;
    mutate(code.current, { onSettled: () => void (isUnderWay.current = false) });
  }

  return {
    type(text: string) {
      clearTimeout(timer.current);
      reset();
      code.current = text.trim();
      isUnderWay.current = false;
      timer.current = setTimeout(send, PAUSE);
    },
    send,
    isPending,
    isRedeemed: !!data,
    isWrong: data === null,
  };
}
