import type { Countries, Product, Regions } from '@sylva/data-access';
import { convertOffset, roundToTwoDigits } from '@sylva/util';

interface Pricing {
  /** The smallest first. */
  products: Product[];
  countries: Countries;
  regions: Regions;
  country: string | undefined;
  usesMetricSystem: boolean;
}

/** The packs that are for sale where the user lives, at the price to pay there. */
export function seedlingsSelector({ products, countries, regions, country, usesMetricSystem }: Pricing) {
  const region = countries[country?.toLowerCase() ?? 'rest'] ?? countries.rest;
  const pricing = region && regions[region];
  if (!pricing) throw new Error(`No prices for ${country}`);

  const { currency, vat } = pricing;
  const packs = products.flatMap(({ id, amount, offset, prices }) => {
    const net = prices?.[region];
    return typeof net === 'number' ? [{ id, amount, offset, gross: net * (1 + vat) }] : [];
  });
  const [smallest] = packs;
  if (!smallest) throw new Error(`No packs for ${country}`);
  return {
    region,
    currency,
    products: packs.map(({ id, amount, offset, gross }) => {
      const price = roundToTwoDigits(gross);
      return {
        id,
        amount,
        offset: convertOffset(offset, usesMetricSystem),
        price,
        /** The share that the user saves compared with the smallest pack, per seedling. */
        discount: Math.max(0, roundToTwoDigits(1 - (smallest.amount * price) / (amount * smallest.gross))),
      };
    }),
  };
}
