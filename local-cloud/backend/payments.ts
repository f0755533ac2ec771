/*
 * Sells packs of seedlings in two steps. The first stores an open payment with its price and
 * number of seedlings, and the second marks that payment as paid and credits the buyer.
 */
import { randomUUID } from 'node:crypto';
import { type Account, type Cloud, type Payment, Refusal } from '../cloud';
import { documentWith } from './groups';
import { enter } from './seedlings';

interface Product {
  amount: number;
  prices: Record<string, number>;
}

type Regions = Record<string, { currency: string; vat: number }>;

/** Begins the sale of one pack of seedlings. The price comes from the database, not from the app. */
export function createPaymentIntent(cloud: Cloud, { uid }: Account, body: Record<string, unknown>) {
  const region = String(body.region);
  // Only the first product of the request counts, and its quantity must be exactly 1.
  const [wanted] = Array.isArray(body.products) ? (body.products as { id: string; quantity: number }[]) : [];
  const product = documentWith<Product>(cloud, 'products', wanted?.id);
  const pricing = cloud.documents.get<Regions>('pricing/regions')?.[region];
  const net = product?.prices[region];
  if (!product || !pricing || net === undefined || wanted?.quantity !== 1)
    throw new Refusal(400, 'No such pack');

  const clientSecret = `pi_${randomUUID()}_secret_${randomUUID()}`;
  // The price is in hundredths of the currency, with tax: a net price of 10 and a `vat` of 0.19
  // give 1190. Rounding removes the fractions that floating-point arithmetic leaves.
  cloud.state.payments[randomUUID()] = {
    uid,
    clientSecret,
    price: Math.round(net * (1 + pricing.vat) * 100),
    currency: pricing.currency,
    seedlings: product.amount,
    status: 'open',
  };
  cloud.changed();
  return { clientSecret };
}

/** Credits the seedlings of a payment, once. */
export function settlePayment(cloud: Cloud, payment: Payment) {
  if (payment.status === 'paid') return;
  // Set before the credit, so that a second call for the same payment returns above.
  payment.status = 'paid';
  enter(cloud, payment.uid, payment.seedlings);
}
