/*
 * Draws the shop: a row for each pack on sale in the user's region, then a row that leads to
 * redeeming a voucher. `seedlingsSelector` turns the loaded price list into packs with final
 * prices, and `usePurchase` takes the payment and reports which pack is being paid for. The
 * voucher row depends on neither, so it can be used even if the prices fail to load.
 */
import { useNavigation } from '@react-navigation/native';
import { productsQuery, userCountryState, usesMetricSystemState } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { type ProjectId, Weight } from '@sylva/types';
import { Awaited, Heading, TryAgain } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SeedlingsProduct } from './seedlings-product';
import { seedlingsSelector } from './seedlings-selector';
import { usePurchase } from './use-purchase';

interface Props {
  /** Where the new seedlings are to be planted. */
  project?: ProjectId;
  style?: StyleProp<ViewStyle>;
}

/** Seedlings for sale. */
export function BuySeedlingsSection({ project, style }: Props) {
  const { t, i18n } = useTranslation('forest');
  const navigation = useNavigation();
  const country = useAtomValue(userCountryState);
  const usesMetricSystem = useAtomValue(usesMetricSystemState);
  const shop = useQuery({
    ...productsQuery,
    // Country and units are applied to the cached price list, so a change of either recalculates
    // the packs without fetching again. If the selector throws because a region has no prices, the
    // query counts as failed.
    select: (pricing) => seedlingsSelector({ ...pricing, country, usesMetricSystem }),
  });
  // `running` covers purchases started in other places with a shop too. The pack with that id
  // shows as loading, and all packs are disabled until it is undefined again.
  const { running, buy } = usePurchase(project);

  // Without data there are no rows, and thus no button that could call `buy` with the fallback
  // region.
  const { region = '', currency, products = [] } = shop.data ?? {};
  // Follows the app's language, not the user's country. As a percentage, a discount of 0.3 reads
  // 30%; one of 0 is falsy and gets no byline.
  const format = (value: number, options: Intl.NumberFormatOptions) =>
    new Intl.NumberFormat(i18n.language, options).format(value);

  return (
    <View style={style}>
      <Heading type="h2" variant="alt">
        {t('my-forest.heading-buy-seedlings')}
      </Heading>
      {shop.isLoadingError ? <TryAgain onPress={() => void shop.refetch()} /> : <Awaited query={shop} />}
      <View style={own.packs}>
        {products.map(({ id, amount, offset: { value, unit }, price, discount }) => {
          // Rows exist only with loaded data, which brings the currency along; formatting in
          // currency style throws without one. In English, 5.95 with "eur" becomes "€5.95".
          const shownPrice = format(price, { style: 'currency', currency: currency?.toUpperCase() });
          return (
            <SeedlingsProduct
              key={id}
              title={String(amount)}
              description={t(`my-forest.seedling-product-offset-${unit === Weight.tUS ? 'tUs' : unit}`, {
                offsetValue: value,
              })}
              buttonLabel={shownPrice}
              buttonName={`${amount} ${t('my-forest.kpis.seedlings', { count: amount })}, ${shownPrice}`}
              byline={
                discount
                  ? t('my-forest.seedling-product-discount', {
                      discount: format(discount, { style: 'percent' }),
                    })
                  : undefined
              }
              loading={running === id}
              disabled={running !== undefined}
              onPress={() => buy({ id, region, amount })}
            />
          );
        })}
      </View>
      <Heading type="h2" variant="alt" style={own.voucher}>
        {t('my-forest.heading-voucher')}
      </Heading>
      <SeedlingsProduct
        description={t('my-forest.text-redeem-code')}
        buttonLabel={t('my-forest.action-redeem')}
        onPress={() => navigation.navigate(ScreenName.redeemCode)}
      />
    </View>
  );
}

const own = StyleSheet.create({
  packs: { gap: 8 },
  voucher: { marginTop: 24 },
});
