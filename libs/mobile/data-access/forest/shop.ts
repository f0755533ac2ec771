import {
  documents,
  ENV,
  isRefusal,
  PAYMENT_INTENT_API,
  REDEEM_VOUCHER_API,
  TEST_VOUCHER_CODE,
} from '@sylva/platform';
import { Env } from '@sylva/types';
import { DAY, isRecent } from '@sylva/util';
import { queryOptions } from '@tanstack/react-query';
import { getUserProfile } from '../profile/user-records';
import { ask, NOT_ELIGIBLE } from '../server/backend';
import { queryClient } from '../server/query-client';
import { forUser } from '../server/user';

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
const isWrongCode = (error: unknown) => error instanceof Error && error.message === `401: ${NOT_ELIGIBLE}`;

/** The user's seedlings before a code was sent, until its result is known. */
const sentCodeKey = (code: string) => ['sent-voucher', code];

/**
 * Redeems a voucher's code, and gives null for a wrong one. The backend may redeem a code although its answer is lost,
 * and refuses the same code from then on. So after a failure the user's seedlings tell: before this attempt there were
 * `seedlings`. The number from the first attempt stays in the query cache, even if the app restarts, but for a day only:
 * by then the user may have earned as many in other ways.
 */
export async function redeemVoucher(code: string, seedlings: number): Promise<Voucher | null> {
  const queryKey = sentCodeKey(code);
  const { data = seedlings, dataUpdatedAt = 0 } = queryClient.getQueryState<number>(queryKey) ?? {};
  const before = isRecent(dataUpdatedAt, DAY) ? data : seedlings;
  queryClient.setQueryData(queryKey, before);
  const forget = () => queryClient.removeQueries({ queryKey });
  try {
    const voucher = await redeemCode({ code });
    forget();
    return voucher;
  } catch (failure) {
    const { offset } = await forUser(getUserProfile());
    const gain = (offset?.seedlings ?? 0) - before;
    const redeemed = [PARTNER, OWN].find((voucher) => gain >= voucher.seedlings);
    if (redeemed || isRefusal(failure)) forget();
    if (redeemed) return redeemed;
    if (isWrongCode(failure)) return null;
    throw failure;
  }
}

export const productsQuery = queryOptions({ queryKey: ['products'], queryFn: getProducts });
