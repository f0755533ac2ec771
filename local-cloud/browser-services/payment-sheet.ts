/*
 * Serves a payment page and takes the payment at the same address, told apart by GET and POST.
 * Both find the payment by the `clientSecret` in the query, which the page's script keeps by
 * posting to `location.href`. The script sends the chosen card, then hands the outcome to the
 * parent window as a message with the status "paid", "failed" or "cancelled". While a payment is
 * under way its button is disabled, and that also blocks cancelling, so the app does not hear
 * "cancelled" about a payment that may still succeed.
 */
import { type Request, Router } from 'express';
import { settlePayment } from '../backend/payments';
import { type Cloud, type Payment, Refusal } from '../cloud';
import { html, LEAF, page, trusted } from '../website/page';

/**
 * Narrow windows show the sheet at the lower edge with only its upper corners rounded; from 600
 * pixels on it is centred and rounded all around. `--line`, `--green` and `--soft` are not set
 * here, so the surrounding page has to define them.
 */
const STYLE = `
  body { display: grid; align-items: end; background: #1d2b2f73; }
  main { position: relative; width: 100%; max-width: 480px; margin: 0 auto; padding: 28px 24px 24px; border-radius: 28px 28px 0 0; background: #fff;
    animation: rise 350ms cubic-bezier(.2, .9, .3, 1); }
  @media (min-width: 600px) { body { align-items: center; } main { border-radius: 28px; } }
  .close { position: absolute; top: 16px; right: 16px; width: 44px; height: 44px; border: 0; border-radius: 50%; background: #f0f3ef; color: inherit;
    font: 24px/1 Nunito, sans-serif; cursor: pointer; }
  .what { display: flex; align-items: center; gap: 10px; }
  .what svg { width: 32px; }
  h1 { margin: 8px 0 20px; font-size: 40px; color: #2b3a42; }
  fieldset { margin: 0 0 20px; padding: 0; border: 0; }
  legend { padding: 0; margin-bottom: 8px; font-weight: 700; }
  label { display: grid; grid-template-columns: 24px 1fr auto; align-items: center; gap: 10px; margin-bottom: 10px; padding: 14px 16px;
    border: 1.5px solid var(--line); border-radius: 16px; cursor: pointer; }
  label:has(:checked) { border-color: var(--green); background: #f0f9f3; }
  input { width: 20px; height: 20px; accent-color: var(--green); }
  small { color: var(--soft); font-size: 15px; }
  .button:disabled { opacity: .6; cursor: default; }
  .note { margin-top: 14px; text-align: center; }
  @keyframes rise { from { transform: translateY(60px); opacity: 0; } }
  @media (prefers-reduced-motion: reduce) { main { animation: none; } }
`;

/** The app shows this page in a frame and waits for its message. Any page may read it: it holds nothing secret. */
const PAY = `
  const tell = (outcome) => parent.postMessage(outcome, '*');
  const button = document.querySelector('.button');
  const cancel = () => button.disabled || tell({ status: 'cancelled' });
  document.querySelector('.close').onclick = cancel;
  addEventListener('keydown', ({ key }) => key === 'Escape' && cancel());
  addEventListener('click', ({ target }) => target === document.body && cancel());
  document.querySelector('form').onsubmit = async (event) => {
    event.preventDefault();
    button.disabled = true;
    button.textContent = 'Paying …';
    const body = new URLSearchParams(new FormData(event.target));
    const pay = () => fetch(location.href, { method: 'POST', body });
    // If only the first answer was lost, the second one says "paid", and nobody is charged again.
    const answer = await pay().catch(pay).catch(() => undefined);
    tell(answer?.ok ? await answer.json() : { status: 'failed', message: 'The payment did not go through' });
  };
`;

function sheet({ price, currency, seedlings }: Payment): string {
  // Prices are whole numbers of the smallest unit: 595 with "EUR" becomes "€5.95". The heading and
  // the button share this text, so they cannot disagree.
  const amount = new Intl.NumberFormat('en', { style: 'currency', currency }).format(price / 100);
  const body = html`
    <main role="dialog" aria-labelledby="price">
      <button class="close" aria-label="Cancel">×</button>
      <p class="what">${LEAF} ${seedlings} seedlings from sylva</p>
      <h1 id="price">${amount}</h1>
      <form>
        <fieldset>
          <legend>Pay with</legend>
          <label>
            <input type="radio" name="card" value="full" checked /> Full card <small>•••• 2025</small>
          </label>
          <label>
            <input type="radio" name="card" value="empty" /> Empty card <small>•••• 0000</small>
          </label>
        </fieldset>
        <button class="button">Pay ${amount}</button>
      </form>
      <p class="note"><small>Play money: nobody is charged. The empty card is declined.</small></p>
    </main>
    <script>
      ${trusted(PAY)};
    </script>
  `;
  return page('Payment', STYLE, body);
}

/** The page on which users pay with play money in a browser. Phones show the payment service's own sheet. */
export function paymentSheet(cloud: Cloud): Router {
  // Both handlers call this first, so an unknown secret is refused before anything is shown or
  // settled.
  function paymentOf({ query }: Request): Payment {
    // Payments are keyed by id, but the page knows only the secret, hence the search through all
    // values. A request without a secret compares with `undefined`, matches no payment and gets
    // the 404.
    const payment = Object.values(cloud.state.payments).find(
      ({ clientSecret }) => clientSecret === query.clientSecret,
    );
    if (!payment) throw new Refusal(404, 'There is no such payment');
    return payment;
  }

  return Router()
    .get('/', (request, response) => void response.type('html').send(sheet(paymentOf(request))))
    .post('/', (request, response) => {
      // This is the stored payment itself and not a copy, so whatever settling changes on it
      // changes the cloud's state.
      const payment = paymentOf(request);
      // Only the card "empty" is declined, and it returns before settling, so the payment stays as
      // it was and the user can try again. Reading `card` needs a form body that was parsed before
      // this router runs.
      if (request.body.card === 'empty')
        return void response.json({ status: 'failed', message: 'Your card was declined' });
      // The status is not looked at here. A repeated POST calls this again with the same payment,
      // so `settlePayment` has to credit the seedlings only once. If it throws, "paid" is not
      // sent.
      settlePayment(cloud, payment);
      response.json({ status: 'paid' });
    });
}
