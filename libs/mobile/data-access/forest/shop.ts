import { documents, PAYMENT_INTENT_API } from '@sylva/platform';
import { queryOptions } from '@tanstack/react-query';
import { ask } from '../server/backend';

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

export const productsQuery = queryOptions({ queryKey: ['products'], queryFn: getProducts });
