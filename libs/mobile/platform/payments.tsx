import {
  AddressCollectionMode,
  CollectionMode,
  handleURLCallback,
  initPaymentSheet,
  PaymentSheetError,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { Env } from '@sylva/types';
import type { ReactElement } from 'react';
import { Linking } from 'react-native';
import { fromOutside } from './outside-answers';
import { APPLE_MERCHANT_ID, ENV, SCHEME, STRIPE_PUB_KEY } from './settings';

const MERCHANT = 'sylva';
const COUNTRY = 'DE';
/** The address with which a bank's page returns to the payment sheet. */
const RETURN_URL = `${SCHEME}://payment`;

export type PaymentOutcome =
  { status: 'paid' } | { status: 'cancelled' } | { status: 'failed'; message: string };

/** Must be around all screens that take payments. */
export const PaymentProvider = ({ children }: { children: ReactElement }) => (
  <StripeProvider publishableKey={STRIPE_PUB_KEY} merchantIdentifier={APPLE_MERCHANT_ID} urlScheme={SCHEME}>
    {children}
  </StripeProvider>
);

/** Lets the user pay what the backend prepared under `clientSecret`. */
export async function pay(clientSecret: string): Promise<PaymentOutcome> {
  const { error: refusal } = await initPaymentSheet({
    paymentIntentClientSecret: clientSecret,
    merchantDisplayName: MERCHANT,
    returnURL: RETURN_URL,
    applePay: { merchantCountryCode: COUNTRY },
    googlePay: { merchantCountryCode: COUNTRY, testEnv: ENV !== Env.production },
    billingDetailsCollectionConfiguration: {
      name: CollectionMode.NEVER,
      email: CollectionMode.NEVER,
      address: AddressCollectionMode.NEVER,
    },
  });
  if (refusal) return { status: 'failed', message: refusal.message };

  const links = Linking.addEventListener('url', ({ url }) => void handleURLCallback(url));
  const { error } = await fromOutside(presentPaymentSheet()).finally(() => links.remove());
  if (!error) return { status: 'paid' };
  return error.code === PaymentSheetError.Canceled
    ? { status: 'cancelled' }
    : { status: 'failed', message: error.message };
}
