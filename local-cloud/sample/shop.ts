/*
 * Lists what the shop sells and at what price, as documents by path. A country leads to a region,
 * and the region to currency and tax.
 */
import { CountryCode } from '@sylva/types';
import type { Fields } from '../documents/documents';

/** Grams of CO2 that the trees of one seedling take in within a year. */
const GRAMS = 500;

/**
 * The euro price is the base for the other regions: 50 seedlings cost 8 in Europe and 8 * 0.85 =
 * 6.8 in the UK.
 */
const PACKS = [
  { amount: 50, euro: 8 },
  { amount: 125, euro: 18 },
  { amount: 300, euro: 39 },
];

/**
 * Every country code first gets `europe`, and the exceptions after the spread replace it, so they
 * must stay below it and in lower case.
 */
export const shop: Record<string, Fields> = {
  ...Object.fromEntries(
    PACKS.map(({ amount, euro }) => [
      `products/seedlings-${amount}`,
      {
        amount,
        offset: amount * GRAMS,
        prices: { europe: euro, uk: euro * 0.85, us: euro * 1.1, switzerland: euro * 0.95 },
      },
    ]),
  ),
  'pricing/countries': {
    ...Object.fromEntries(Object.keys(CountryCode).map((code) => [code.toLowerCase(), 'europe'])),
    gb: 'uk',
    us: 'us',
    ch: 'switzerland',
    rest: 'europe',
  },
  'pricing/regions': {
    europe: { currency: 'eur', vat: 0.19 },
    uk: { currency: 'gbp', vat: 0.2 },
    us: { currency: 'usd', vat: 0 },
    switzerland: { currency: 'chf', vat: 0.081 },
  },
  'vouchers/GROW': { company: 'sylva' },
  'vouchers/VARNEL': { company: 'Varnel' },
};
