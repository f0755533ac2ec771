import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { smallestCostOf, useProjectProvider } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { CenteredModal, Heading, SyText, SyTrans, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { CO2_PER_TREE_YEARLY } from '../planting/figures';
import { SELECTED_TREE } from '../trees/tree-stages';

type Props = NativeStackScreenProps<Routes, ScreenName.purchaseSuccess>;

/** Tells what new seedlings can become. */
export function PurchaseSuccessModal({ route: { params } }: Props) {
  const { t } = useTranslation('forest');
  const { data: provider } = useProjectProvider('project-provider');
  const { seedlings, redeemed = false } = params;
  const trees = Math.floor(seedlings / smallestCostOf(provider));
  const subheading = redeemed ? 'subheading-redeamed' : 'subheading-purchased';
  return (
    <CenteredModal style={own.content}>
      <SyText role="heading" type="h5Onboarding" align="center">
        {t('purchased-seedlings-modal.heading')}
      </SyText>
      <Image source={SELECTED_TREE[0]} style={own.picture} />
      <Heading type="h4">
        {t(`purchased-seedlings-modal.${subheading}`, { seedlings: String(seedlings) })}
      </Heading>
      <Text type="p" style={own.text}>
        <SyTrans
          t={t}
          i18nKey="purchased-seedlings-modal.text"
          values={{ amount: seedlings, trees, co2: (trees * CO2_PER_TREE_YEARLY) / 1000 }}
          components={{ bold: <SyText type="h4Title" /> }}
        />
      </Text>
    </CenteredModal>
  );
}

const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  picture: { width: 120, height: 120, resizeMode: 'contain' },
  text: { paddingBottom: 0, textAlign: 'center' },
});
