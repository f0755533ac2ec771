import { useNavigation } from '@react-navigation/native';
import { isWrongCode, openOverTabsState, redeemCode, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { closeSheet } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';

/** A code counts as complete this long after the last keystroke, in milliseconds. */
const PAUSE = 700;

/**
 * Codes whose response was lost. They may have been redeemed, and the server then refuses them as wrong. So only their
 * second refusal counts.
 */
const uncertain = new Set<string>();

/** Gives null for a wrong code. */
async function redeem(code: string) {
  try {
    return await redeemCode({ code });
  } catch (error) {
    if (!isWrongCode(error as Error)) uncertain.add(code);
    else if (!uncertain.delete(code)) return null;
    throw error;
  }
}

/** Redeems the code that the user types, after a pause or when the user presses Enter. */
export function useVoucher() {
  const navigation = useNavigation();
  const openOverTabs = useSetAtom(openOverTabsState);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const code = useRef('');
  const isUnderWay = useRef(false);
  const isRedeemed = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  // The mutation's state is that of the latest code, but an earlier code may still turn out to be right.
  const { mutate, reset, data, isPending } = useMutation({
    mutationFn: redeem,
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
