/*
 * Takes the sign-in screen through its ways in, a link by mail and single sign-on, and through the
 * errors on each. Messages are read from the page, while the cloud's records show which requests
 * arrived, which mails went out and who joined a team. Some tests alter the browser itself: one
 * runs on a simulated clock, another on a page that refuses windows opened too late.
 */
import { choose, control, expect, openLink, pressAgain, requestLink, sentTo, test } from './journey';

test('the sign-in screen says what is wrong, and lets everybody go on', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const field = page.getByTestId('enter-email-input');
  const alert = page.getByRole('alert');
  // The message before may still be fading out.
  const isTold = (text: string | RegExp) => expect(alert.filter({ hasText: text })).toBeVisible();
  const requests = () => sentTo(url, '/magicSignIn');
  await page.goto('/');
  await field.click();
  // This address is invalid too, but the missing consent is reported first.
  await page.keyboard.type('mira@birch');
  await page.keyboard.press('Enter');
  await isTold('Please read and accept the T&C and Privacy Policy.');
  await page.getByRole('switch').click();
  // The first address has a domain without a dot, the second a curly apostrophe.
  for (const [address, answer] of [
    ['mira@birch', 'Please enter a valid email address.'],
    ['o’neil@birch.example', 'Please enter a valid email address.'],
  ] as const) {
    await field.fill(address);
    // Both addresses get the same answer, so the old message must disappear before Enter.
    // Otherwise the second check could pass on the first message.
    await expect(alert).toBeHidden();
    await field.press('Enter');
    await isTold(answer);
  }
  // None of the three attempts so far was sent: they were all refused on the page.
  expect(await requests()).toEqual([]);

  for (const [address, answer] of [
    ['mira@gmx.de', 'Please enter your work email or select your company’s SSO provider.'],
    ['nobody@birch.example', /^Oops. We couldn’t find your account/],
  ] as const) {
    await field.fill(address);
    await field.press('Enter');
    await isTold(answer);
  }
  await control(url, 'fail', { path: '/magicSignIn', status: 500 });
  await field.fill('sam@partner.example');
  await field.press('Enter');
  await isTold('Oops, something went wrong.');

  // The names of the companies cannot be loaded, so the list shows their ids.
  await control(url, 'fail', { path: '/customers', status: 500, times: 9 });
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('combobox', { name: 'Select Company' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await choose(page, 'Select Company', 'birch');
  await pressAgain(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  expect((await requests()).at(-1)).toMatchObject({ email: 'sam@partner.example', customer: 'birch' });
  await page.goBack();
  await expect(field).toBeVisible();
  await expect(page.getByRole('combobox')).toBeHidden();
  await field.fill('mira@birch.example');
  await field.press('Enter');
  await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  // The company chosen for sam must not be sent along with mira's address.
  expect((await requests()).at(-1)).not.toHaveProperty('customer');

  await openLink(page, '/auth/action?mode=signIn&oobCode=broken&apiKey=local');
  await isTold('Oops, something went wrong.');
  await expect(field).toBeVisible();
  await page.goto('/auth/action?mode=signIn&oobCode=broken&apiKey=local');
  await isTold('Oops, something went wrong.');
  await openLink(page, await requestLink(page, preview, 'kofi@birch.example'));
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a request for a link that nobody answers ends, and can be repeated', async ({ page, preview }) => {
  // The clock has to be replaced before the page loads, so that the app's timers run on it.
  await page.clock.install();
  await page.goto('/');
  await page.getByTestId('enter-email-input').fill('mira@birch.example');
  await page.getByRole('switch').click();
  // A handler that does nothing leaves the request hanging without an answer. It serves once, so
  // the repeated request gets through.
  await page.route('**/magicSignIn', () => {}, { times: 1 });
  const request = page.waitForRequest('**/magicSignIn');
  await page.getByRole('button', { name: 'Next' }).click();
  await request;
  // Twenty seconds pass on the simulated clock without a real wait. The request must have been
  // sent before, or the app's time limit would not be running yet.
  await page.clock.runFor(20_000);
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await pressAgain(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Check your email' })).toBeVisible();
  // The unanswered request never reached the cloud, so only the repeated one produced a mail.
  expect(preview.cloud.state.mails.filter(({ to }) => to === 'mira@birch.example')).toHaveLength(1);
});

/** Makes the page behave as in browsers that open no new window if a request was sent since the last press. */
function refuseLateWindows() {
  // This function runs inside the page, so it can use nothing from this module. The browser's own
  // functions are kept here, because both are replaced below.
  const { open, fetch } = window;
  const opened = new Set<string>();
  let isLate = false;
  // Listening in the capture phase puts this ahead of the app's own click handlers. A request that
  // they send then marks the press as used up.
  addEventListener('click', () => (isLate = false), true);
  window.fetch = (...request) => {
    isLate = true;
    return fetch(...request);
  };
  window.open = (address, name = '', features) => {
    // Null is what a browser returns for a blocked window. A name opened before may be used again
    // even late, so the app can open its window at the press and send it to an address after the
    // request.
    if (isLate && !opened.has(name)) return null;
    opened.add(name);
    return open.call(window, address, name, features);
  };
}

test('single sign-on leads to the team that invited, and refuses users who sign in by mail', async ({
  page,
  preview,
}) => {
  const field = page.getByTestId('enter-email-input');
  const signInAs = async (name: string, press: () => Promise<void>) => {
    // The wait begins before the press, as the window may open at once.
    const colleagues = page.waitForEvent('popup');
    await press();
    await (await colleagues).getByRole('button', { name }).click();
  };
  await page.addInitScript(refuseLateWindows);
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(preview.cloud.state.mails[0]!.link);
  await page.getByRole('combobox').click();
  // Even on the smallest phone, the open list does not cover this link.
  await page.getByRole('link', { name: 'Privacy Policy' }).click({ trial: true });
  await page.getByRole('radio', { name: 'Birch & Co' }).click();
  await expect(field).toBeHidden();
  await page.getByRole('switch').click();
  await signInAs('Mira Okafor', () => page.getByRole('button', { name: 'Next' }).click());
  await expect(page.getByRole('alert')).toHaveText('Please sign in with your email instead of using SSO.');

  await field.focus();
  await field.blur();
  await choose(page, 'Select SSO Provider', 'Birch & Co');
  await signInAs('Noor van Dijk', () => pressAgain(page, 'Next'));
  await expect(page.getByRole('heading', { name: 'Please confirm your information' })).toBeVisible();
  // The invitation came with the link opened at the start. It must outlast the refused attempt,
  // for noor signs in only afterwards.
  expect(preview.cloud.documents.get<{ members: string[] }>('groups/otters')!.members).toContain('noor');
});
