import { useNavigation } from '@react-navigation/native';
import { openOverTabsState, redeemCode, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { closeSheet } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';

/** Whoever types rests no longer than this within a code, in milliseconds. */
const PAUSE = 700;

const isWrongCode = ({ message }: Error) => message === '401: Not eligible';

/** Redeems what the user types, once the typing has paused. */
export function useVoucher() {
  const navigation = useNavigation();
  const openOverTabs = useSetAtom(openOverTabsState);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isRedeemed = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  // Its state is that of the latest code, but an earlier one may turn out right as well.
  const { mutate, reset, error, isPending, isSuccess } = useMutation({
    mutationFn: redeemCode,
    onSuccess({ seedlings }) {
      if (isRedeemed.current) return;
      isRedeemed.current = true;
      closeSheet(navigation);
      openOverTabs({ name: ScreenName.purchaseSuccess, params: { seedlings, redeemed: true } });
    },
    onError(failure) {
      if (!isRedeemed.current && !isWrongCode(failure)) tellFailure();
    },
  });

  return {
    type(text: string) {
      clearTimeout(timer.current);
      reset();
      const code = text.trim();
      if (code) timer.current = setTimeout(() => mutate({ code }), PAUSE);
    },
    isPending,
    isSuccess,
    isWrong: error !== null && isWrongCode(error),
  };
}
