/*
 * Congratulates the user on new seedlings, whether bought or redeemed, and works out how many
 * trees they are enough for and how much CO2 those trees bind. `usePurchase` and `useVoucher` open
 * it with the number of seedlings.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { smallestCostOf, useProjectProvider } from '@sylva/data-access';
import { CO2_PER_TREE_YEARLY } from '@sylva/footprint';
import { useWriting } from '@sylva/i18n';
import type { Routes, ScreenName } from '@sylva/navigation';
import { PictureModal, SyText, SyTrans } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { SELECTED_TREE } from '../trees/tree-stages';

type Props = NativeStackScreenProps<Routes, ScreenName.purchaseSuccess>;

/** Tells what new seedlings can become. */
export function PurchaseSuccessModal({ route: { params } }: Props) {
  const { t } = useTranslation('forest');
  const { writeFigure } = useWriting();
  const { data: provider } = useProjectProvider('project-provider');
  // Only `useVoucher` passes `redeemed`; a purchase leaves it out and gets the other subheading.
  const { seedlings, redeemed = false } = params;
  // Rounded down, as a remainder is not enough for another tree: at a smallest cost of 30, 100
  // seedlings make 3 trees. The CO2 figure builds on this whole number.
  const trees = Math.floor(seedlings / smallestCostOf(provider));
  const subheading = redeemed ? 'subheading-redeamed' : 'subheading-purchased';
  return (
    <PictureModal
      title={t('purchased-seedlings-modal.heading')}
      picture={SELECTED_TREE[0]}
      size={120}
      heading={t(`purchased-seedlings-modal.${subheading}`, { seedlings: String(seedlings) })}
      text={
        <SyTrans
          t={t}
          i18nKey="purchased-seedlings-modal.text"
          values={{ amount: seedlings, trees, co2: writeFigure((trees * CO2_PER_TREE_YEARLY) / 1000) }}
          components={{ bold: <SyText type="h4Title" /> }}
        />
      }
    />
  );
}
