import { documents, ENV, PAYMENT_INTENT_API, REDEEM_VOUCHER_API, TEST_VOUCHER_CODE } from '@sylva/platform';
import { Env } from '@sylva/types';
import { queryOptions } from '@tanstack/react-query';
import { ask, NOT_ELIGIBLE } from '../server/backend';

/** A pack of seedlings. */
export interface Product {
  id: string;
  /** Seedlings. */
  amount: number;
  /** Grams of CO2. */
  offset: number;
  /** By region, without taxes, in the region's currency. */
  prices: Record<string, number>;
}

/** Region by lower-case country code, with "rest" for all others. */
export type Countries = Record<string, string>;

/** `vat` is the fraction that is added to a price. */
export type Regions = Record<string, { currency: string; vat: number }>;

export async function getProducts() {
  const [found, countries, regions] = await Promise.all([
    documents.readAll<Omit<Product, 'id'>>(['products'], { order: { by: 'amount' } }),
    documents.read<Countries>(['pricing', 'countries']),
    documents.read<Regions>(['pricing', 'regions']),
  ]);
  if (!found.length || !countries || !regions) throw new Error('Pricing not found');
  return { products: found.map(({ id, data }): Product => ({ ...data, id })), countries, regions };
}

/** Begins the payment of one pack, and gives the secret that opens the payment sheet. */
export async function fetchPayment({ id, region }: { id: string; region: string }): Promise<string> {
  const answer = await ask(PAYMENT_INTENT_API, { region, products: [{ id, quantity: 1 }] });
  const { clientSecret } = answer.json<{ clientSecret?: string }>();
  if (!clientSecret) throw new Error('No paymentIntent client secret.');
  return clientSecret;
}

interface Voucher {
  company: string;
  seedlings: number;
}

const PARTNER: Voucher = { company: 'Varnel', seedlings: 200 };
const OWN: Voucher = { company: 'sylva', seedlings: 10 };
const TEST: Voucher = { company: 'Test', seedlings: 10 };

/** Takes a voucher's code and says what it was worth. */
export async function redeemCode({ code }: { code: string }): Promise<Voucher> {
  if (ENV !== Env.production && code && code === TEST_VOUCHER_CODE) return TEST;
  const { text } = await ask(REDEEM_VOUCHER_API, { vinPromoCode: code });
  return text === PARTNER.company ? PARTNER : OWN;
}

/** Whether redeeming has failed because of the code itself. */
export const isWrongCode = ({ message }: Error) => message === `401: ${NOT_ELIGIBLE}`;

export const productsQuery = queryOptions({ queryKey: ['products'], queryFn: getProducts });
