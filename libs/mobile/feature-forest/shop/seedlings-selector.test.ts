/*
 * Checks `seedlingsSelector` against one small price list: which packs a country gets, at what
 * price and discount, and when it throws.
 */
import { seedlingsSelector } from './seedlings-selector';

const pack = (amount: number, prices: Record<string, number>) => ({
  id: `pack${amount}`,
  amount,
  offset: amount * 1250,
  prices,
});

/**
 * "aq" leads to a region that `regions` lacks, and "ch" to one for which no pack has a price.
 * These are the two ways to fail.
 */
const pricing = {
  products: [
    pack(10, { eu: 5 }),
    pack(50, { eu: 20, us: 25 }),
    pack(100, { eu: 35, us: 45 }),
    pack(800, { eu: 480 }),
  ],
  countries: { de: 'eu', us: 'us', aq: 'ice', ch: 'alps', rest: 'eu' },
  regions: {
    eu: { currency: 'eur', vat: 0.19 },
    us: { currency: 'usd', vat: 0 },
    alps: { currency: 'chf', vat: 0 },
  },
  usesMetricSystem: true,
};

/**
 * Id, price with tax, and discount. 20 × 1.19 = 23.8 for 50 is 0.476 each, against 0.595 in the
 * smallest pack, so 20% less. The pack of 800 costs 0.714 each, and its negative discount becomes
 * 0.
 */
const EUROPE = [
  ['pack10', 5.95, 0],
  ['pack50', 23.8, 0.2],
  ['pack100', 41.65, 0.3],
  ['pack800', 571.2, 0],
];

it.each([
  ['a European country', 'DE', EUROPE],
  ['a country without prices of its own', 'JP', EUROPE],
  ['no country', undefined, EUROPE],
  [
    'a region that lacks the smallest pack',
    'US',
    [
      ['pack50', 25, 0],
      ['pack100', 45, 0.1],
    ],
  ],
])('gives the packs, prices and discounts of %s', (_where, country, packs) => {
  const { products } = seedlingsSelector({ ...pricing, country });
  expect(products.map(({ id, price, discount }) => [id, price, discount])).toEqual(packs);
});

it.each([
  ['without taxes and currency', 'AQ'],
  ['without a single price', 'CH'],
])('fails in a region %s', (_what, country) => {
  expect(() => seedlingsSelector({ ...pricing, country })).toThrow();
});
