/*
 * Buys packs of seedlings and redeems voucher codes on the user's own forest page, in a real
 * browser against a local cloud. Every test starts from the forest world, in which user u1 owns 25
 * seedlings, so an expected balance is 25 plus whatever was gained. Failures, delays and lost
 * answers are set up just before the press or the typing that is to meet them. The tests then
 * compare what the page says with what the cloud holds: the stored balance, the requests it
 * received, or both.
 */
import type { Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import { beginInForest } from './forest-world';
import {
  awaitStored,
  control,
  expect,
  holdBack,
  loseAnswer,
  pressAgain,
  sentTo,
  stopClock,
  test,
} from './journey';

test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

const FAILED = 'Oops, something went wrong.';

const PAYMENTS = '/stripe/create-payment-intent';
const VOUCHERS = '/tasks/validateVIN';

/**
 * Reads the record in the cloud itself, not the number on the page, so a balance that is only
 * displayed cannot satisfy a check.
 */
const balanceIn = ({ cloud }: Preview) =>
  cloud.documents.get<{ offset: { seedlings: number } }>('users/u1')?.offset.seedlings;

/** Opens the user's own page of the forest, where the shop is. */
async function goShopping(page: Page, preview: Preview, changes?: Record<string, object>) {
  // The changes are keyed by document path, as in 'vouchers/GROW'.
  await beginInForest(page, preview, changes);
  await page.getByRole('tab', { name: 'My Forest' }).click();
}

test('a pack of seedlings is bought, unless the payment is cancelled or fails', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const payment = page.frameLocator('iframe[title="Payment"]');
  const success = page.getByRole('dialog');
  const toast = page.getByRole('alert');

  await goShopping(page, preview);
  await expect(page.getByRole('heading', { name: 'Buy Seedlings To Remove CO2' })).toBeVisible();
  for (const text of ['12.5 kg CO2 / Year', '62.5 kg CO2 / Year', '125 kg CO2 / Year'])
    await expect(page.getByText(text, { exact: true })).toBeVisible();
  await expect(page.getByText(/Discount/)).toHaveText(['20% Discount', '30% Discount']);
  // The prices follow from the small pack: 5 × €5.95 = €29.75, less 20% is €23.80, and 10 × €5.95
  // = €59.50, less 30% is €41.65. The name '€' matches any button containing it, so a fourth price
  // would fail this check.
  await expect(page.getByRole('button', { name: '€' })).toHaveText(['€5.95', '€23.80', '€41.65']);

  await page.getByRole('button', { name: '€23.80' }).click();
  await payment.getByRole('button', { name: 'Cancel' }).click();
  // Only when the buttons can be pressed again is the cancelled payment over. Checked earlier, the
  // missing toast and the unchanged balance would prove nothing.
  await expect(page.getByRole('button', { name: '€5.95' })).toBeEnabled();
  await expect(toast).toHaveCount(0);
  expect(balanceIn(preview)).toBe(25);

  await pressAgain(page, '50 Seedlings, €23.80');
  await payment.getByRole('button', { name: 'Pay €23.80' }).click();
  await expect(success).toContainText('Awesome!');
  await expect(success).toContainText("You've Bought 50 🌱");
  await expect(success).toContainText(
    /Spend 50 seedlings to plant 5 trees, which can sequester 62.5 kg\s+of CO2 yearly!/,
  );
  await success.getByRole('button', { name: 'Close' }).click();
  // 25 + 50 = 75. The match is exact, so that a longer text containing 75 does not count.
  await expect(page.getByText('75', { exact: true })).toBeVisible();
  const order = { region: 'eu', products: [{ id: 'pack50', quantity: 1 }] };
  // The cancelled attempt had asked for a payment too, hence two equal orders. The page sends the
  // pack and the quantity but no price: a further field would fail toEqual.
  expect(await sentTo(url, PAYMENTS)).toEqual([order, order]);

  await page.getByRole('button', { name: '€5.95' }).click();
  await payment.getByRole('radio', { name: 'Empty card' }).click();
  await payment.getByRole('button', { name: 'Pay €5.95' }).click();
  await expect(toast).toHaveText(FAILED);
  // The next failure shows the same words, so this toast has to be gone first. Otherwise the later
  // check could pass on the old one.
  await expect(toast).toHaveCount(0);
  // The empty card failed inside the payment frame. This failure comes earlier, when the payment
  // is requested.
  await control(url, 'fail', { path: PAYMENTS, status: 500 });
  await pressAgain(page, '10 Seedlings, €5.95');
  await expect(toast).toHaveText(FAILED);
  await expect(success).toHaveCount(0);
  expect(balanceIn(preview)).toBe(75);
});

test('a payment whose answer is lost counts, but only once', async ({ page, preview }) => {
  await goShopping(page, preview);
  await page.getByRole('button', { name: '€5.95' }).click();
  const pay = page.frameLocator('iframe[title="Payment"]').getByRole('button', { name: 'Pay €5.95' });
  // Waiting for the button first makes sure that the answer lost is the one to the payment, and
  // not one that the frame needs while it opens.
  await pay.waitFor();
  await loseAnswer(page, '/payment-sheet*');
  await pay.click();
  await expect(page.getByRole('dialog')).toContainText("You've Bought 10 🌱");
  // 25 + 10 = 35. A payment counted twice would give 45.
  expect(balanceIn(preview)).toBe(35);
});

test('packs that could not be loaded are loaded again at a press', async ({ page, preview }) => {
  // goShopping would open the tab at once, but the failure has to be in place before the page asks
  // for the packs.
  await beginInForest(page, preview);
  // A query tries four times by itself. All of them fail.
  await control(preview.cloud.url, 'fail', { path: 'products', status: 403, times: 4 });
  await page.getByRole('tab', { name: 'My Forest' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: '€' })).toHaveCount(3);
});

test('while one pack is being paid for, no other can be', async ({ page, preview }) => {
  const { url } = preview.cloud;
  await goShopping(page, preview);
  // The delay keeps the first payment pending while the second pack is pressed.
  await control(url, 'fail', { path: PAYMENTS, delay: 2000 });
  await page.getByRole('button', { name: '€5.95' }).click();
  // Without force, Playwright would wait until the button is enabled, and so press it after the
  // moment in question.
  await page.getByRole('button', { name: '€41.65' }).click({ force: true });
  await expect(page.locator('iframe')).toBeVisible();
  expect(await sentTo(url, PAYMENTS)).toHaveLength(1);
});

test('who lacks seedlings for a tree buys some on the way', async ({ page, preview }) => {
  const question = page.getByRole('heading', { name: 'How many trees do you want to plant in Madagascar?' });
  await beginInForest(page, preview);
  await page.getByRole('button', { name: 'Plant', exact: true }).first().click();
  await expect(question).toBeVisible();
  // Fifty seedlings plant five trees, so one tree takes ten and 5 are too few. The balance drops
  // while the question is already open, so the app has to follow the change. After the purchase it
  // is 15, enough for Plant to be enabled again.
  preview.cloud.documents.update('users/u1', { 'offset.seedlings': 5 });
  await page.getByRole('button', { name: 'Buy 🌱' }).click();
  await expect(page.getByRole('heading', { name: 'You Don’t Have Seedlings To Plant' })).toBeVisible();
  await page.getByRole('button', { name: '€5.95' }).click();
  const payment = page.frameLocator('iframe[title="Payment"]');
  await payment.getByRole('button', { name: 'Pay €5.95' }).click();
  await expect(page.getByRole('dialog')).toContainText("You've Bought 10 🌱");
  await page.getByRole('button', { name: 'Close' }).click();

  await expect(question).toBeVisible();
  await expect(page.getByRole('button', { name: 'Plant', exact: true })).toBeEnabled();
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await expect(back).toHaveCount(1);
  // One press leads from the question to the projects, so the detour through the shop leaves no
  // step of its own behind.
  await back.click();
  await expect(page.getByRole('heading', { name: 'About Our Projects' })).toBeVisible();
});

test('a voucher is redeemed once the typing has paused', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const field = page.getByRole('textbox', { name: 'ENTER YOUR CODE' });
  /** Presses keys without a pause between them, however slow the machine is. */
  const type = async (...keys: string[]) => {
    await stopClock(page);
    for (const key of keys) await field.press(key);
    // Only now can the pause elapse, and the code is checked as it stands after the last key.
    await page.clock.resume();
  };
  const wrong = page.getByText('This code is not correct');
  // GROW is a valid code and also the beginning of GROWING. If the app checked while keys are
  // still coming, it would redeem GROW for 10 seedlings instead of GROWING for 200.
  await goShopping(page, preview, {
    'vouchers/GROW': { company: 'sylva' },
    'vouchers/GROWING': { company: 'Varnel' },
  });
  await page.getByRole('button', { name: 'Redeem' }).click();
  await type(...'GREW');
  await expect(wrong).toBeVisible();
  await field.clear();
  await expect(wrong).toBeHidden();

  await control(url, 'fail', { path: VOUCHERS, status: 500 });
  await type(...'GROWING');
  await expect(page.getByRole('alert')).toHaveText(FAILED);
  await expect(field).toHaveValue('GROWING');

  // This leaves the same code in the field, but counts as typing and so starts a new attempt.
  // GROWIN exists only while the clock stands still, which is why it is missing from the codes
  // sent.
  await type('Backspace', 'G');
  await expect(page.getByRole('dialog')).toContainText("You've Redeemed 200 🌱");
  await expect(field).toHaveCount(0);
  expect(balanceIn(preview)).toBe(225);
  const codes = ['GREW', 'GROWING', 'GROWING'];
  expect(await sentTo(url, VOUCHERS)).toEqual(codes.map((vinPromoCode) => ({ vinPromoCode })));
});

test('a voucher that failed is tried again at Enter', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const field = page.getByRole('textbox', { name: 'ENTER YOUR CODE' });
  const toast = page.getByRole('alert');
  await goShopping(page, preview, { 'vouchers/GROW': { company: 'sylva' } });
  await page.getByRole('button', { name: 'Redeem' }).click();
  await control(url, 'fail', { path: VOUCHERS, status: 500 });
  await field.fill('GROW');
  await expect(toast).toHaveText(FAILED);
  // While the answer is held back, both presses of Enter fall into the same attempt. Two requests
  // in total, the failed one and this one, show that the second press sent nothing.
  const letThrough = await holdBack(page, VOUCHERS);
  for (const key of ['Enter', 'Enter']) await field.press(key);
  letThrough();
  await expect(page.getByRole('dialog')).toContainText("You've Redeemed 10 🌱");
  expect(await sentTo(url, VOUCHERS)).toHaveLength(2);
});

test('a voucher whose answer got lost is celebrated, at the latest when its code is typed again', async ({
  page,
  preview,
}) => {
  const field = page.getByRole('textbox', { name: 'ENTER YOUR CODE' });
  const success = page.getByRole('dialog');
  await goShopping(page, preview, {
    'vouchers/GROW': { company: 'sylva' },
    'vouchers/MOSS': { company: 'Varnel' },
  });
  await page.getByRole('button', { name: 'Redeem' }).click();
  await loseAnswer(page, VOUCHERS);
  await field.fill('GROW');
  await expect(success).toContainText("You've Redeemed 10 🌱");
  await success.getByRole('button', { name: 'Close' }).click();

  // The app ends before the answer comes.
  await page.getByRole('button', { name: 'Redeem' }).click();
  // The request reaches the cloud, but its answer is never handed to the page. This happens once,
  // so the attempt after the reload goes through normally.
  await page.route(`**${VOUCHERS}`, (route) => void route.fetch(), { times: 1 });
  await field.fill('MOSS');
  // 25 + 10 + 200 = 235. The voucher must have been counted before the reload, or the lost answer
  // would not be what is tested.
  await expect.poll(() => balanceIn(preview)).toBe(235);
  await awaitStored(page);
  await page.reload();
  await page.getByRole('tab', { name: 'Forest', exact: true }).click();
  await page.getByRole('tab', { name: 'My Forest' }).click();
  await page.getByRole('button', { name: 'Redeem' }).click();
  await field.fill('MOSS');
  // The code was already used by this same user, so it is answered with the success missed before
  // and not called incorrect.
  await expect(success).toContainText("You've Redeemed 200 🌱");
});

test('a voucher that is accepted late still counts', async ({ page, preview }) => {
  const field = page.getByRole('textbox', { name: 'ENTER YOUR CODE' });
  await goShopping(page, preview, { 'vouchers/GROW': { company: 'sylva' } });
  await control(preview.cloud.url, 'fail', { path: VOUCHERS, delay: 4000 });
  await page.getByRole('button', { name: 'Redeem' }).click();
  await field.fill('GROW');
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Changing the text does not call back the request for GROW. GROWS is no voucher and is reported
  // as incorrect, yet the 10 seedlings for GROW are still announced.
  await field.fill('GROWS');
  await expect(page.getByText('This code is not correct')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText("You've Redeemed 10 🌱");
});
