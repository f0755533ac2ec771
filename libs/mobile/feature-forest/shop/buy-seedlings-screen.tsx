/*
 * Frames `BuySeedlingsSection` as a sheet with a heading and an introduction. The project in the
 * route's params goes through the section to `usePurchase`, which leads back to planting in it
 * after a payment.
 */
import type { RouteProp } from '@react-navigation/native';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Heading, ScrollView, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BuySeedlingsSection } from './buy-seedlings-section';

interface Props {
  /**
   * The params may be missing. Packs can be bought even so, but the purchase then does not lead
   * back to the planting screen.
   */
  route: RouteProp<Routes, ScreenName.buySeedlings>;
}

/** The shop that the planting sheet opens if the user has too few seedlings. */
export function BuySeedlingsScreen({ route: { params } }: Props) {
  const { t } = useTranslation('forest');
  return (
    <ScrollView isBottomSheet edges={[]} contentContainerStyle={[readingWidth, own.page]}>
      <Heading type="h2" variant="alt">
        {t('buy-seedlings.heading')}
      </Heading>
      <Text type="p">{t('buy-seedlings.text')}</Text>
      <BuySeedlingsSection project={params?.project} />
    </ScrollView>
  );
}

const own = StyleSheet.create({ page: { paddingTop: 0 } });
