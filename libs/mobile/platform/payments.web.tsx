import type { ReactElement } from 'react';
import { askBrowserService, browserServiceUrl } from './browser-services';
import { openDialog } from './dialog';
import type { PaymentOutcome } from './payments';

const WHOLE_PAGE = `
  width: 100vw; height: 100dvh; max-width: none; max-height: none; padding: 0; border: 0; background: none;
`;

const OUTCOMES: unknown[] = ['paid', 'cancelled', 'failed'] satisfies PaymentOutcome['status'][];

const isOutcome = (data: unknown): data is PaymentOutcome =>
  typeof data === 'object' && data !== null && 'status' in data && OUTCOMES.includes(data.status);

export const PaymentProvider = ({ children }: { children: ReactElement }) => children;

/** Shows the payment service's page in a frame over the app. The page draws the sheet. */
export async function pay(clientSecret: string): Promise<PaymentOutcome> {
  const page = `payment-sheet?clientSecret=${encodeURIComponent(clientSecret)}`;
  // A frame does not report that its page failed to load, so this tries the page first.
  const refusal = await askBrowserService(page).then(
    () => undefined,
    ({ message }: Error) => message,
  );
  if (refusal) return { status: 'failed', message: refusal };

  const frame = document.createElement('iframe');
  frame.title = 'Payment';
  frame.style.cssText = 'display: block; width: 100%; height: 100%; border: 0;';
  frame.src = browserServiceUrl(page);
  frame.onload = () => frame.focus();

  const messages = new AbortController();
  const outcome = await openDialog<PaymentOutcome>(WHOLE_PAGE, (dialog, close) => {
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      const isFromPage = source === frame.contentWindow && origin === new URL(frame.src).origin;
      if (isFromPage && isOutcome(data)) close(data);
    };
    window.addEventListener('message', onMessage, { signal: messages.signal });
    dialog.append(frame);
  });
  messages.abort();
  return outcome ?? { status: 'cancelled' };
}
