import { StackActions, useNavigation } from '@react-navigation/native';
import { fetchPayment, openOverTabsState, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { payments } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';

interface Order {
  id: string;
  region: string;
  /** Seedlings. */
  amount: number;
}

/** Shared by all places with a shop: while one sells something, the others wait. */
const mutationKey = ['purchase'];

/** Sells packs of seedlings, one at a time, and leads back to planting in `project`. */
export function usePurchase(project?: ProjectId) {
  const navigation = useNavigation();
  const openOverTabs = useSetAtom(openOverTabsState);
  const queryClient = useQueryClient();
  const [running] = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as Order,
  });

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: async ({ id, region }: Order) => {
      const outcome = await payments.pay(await fetchPayment({ id, region }));
      if (outcome.status === 'failed') throw new Error(outcome.message);
      return outcome.status;
    },
    onSuccess: (status, { amount }) => {
      if (status === 'cancelled') return;
      const forest = navigation.getState();
      // If the user has left the shop meanwhile, stay there.
      const shop = forest?.routes.findLast(({ name }) => name === ScreenName.buySeedlings);
      if (project && forest && shop)
        navigation.dispatch({
          ...StackActions.popTo(ScreenName.plantTrees, { project }),
          target: forest.key,
          source: shop.key,
        });
      openOverTabs({ name: ScreenName.purchaseSuccess, params: { seedlings: amount } });
    },
    onError: tellFailure,
  });

  return {
    /** The pack that is being paid for. */
    running: running?.id,
    buy(order: Order) {
      // The user may press again before the buttons are drawn as disabled.
      if (!queryClient.isMutating({ mutationKey })) mutate(order);
    },
  };
}
