import { setTimeout as wait } from 'node:timers/promises';
import { type Page, test as base } from '@playwright/test';
import { type Preview, startPreview } from '../local-cloud/preview';
import { BUILT_APP } from '../scripts/build-app';

/** A journey starts with the sample world, in a cloud that nobody else uses. */
export const test = base.extend<{ preview: Preview }>({
  preview: async ({}, use, testInfo) => {
    const preview = await startPreview(BUILT_APP, { file: testInfo.outputPath('cloud.json') });
    await use(preview);
    await preview.stop();
  },
  baseURL: async ({ preview }, use) => use(preview.appUrl),
});

export { expect } from '@playwright/test';

const named = (role: 'button' | 'heading' | 'tab') => (page: Page, name: string) =>
  page.getByRole(role, { name, exact: true });
export const button = named('button');
export const heading = named('heading');
export const tab = named('tab');

/** Asks for a sign-in link and returns it. */
export async function requestLink(page: Page, { cloud }: Preview, email: string): Promise<string> {
  await page.getByTestId('enter-email-input').fill(email);
  await page.getByRole('switch').click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('heading', { name: 'Check your email' }).waitFor();
  return cloud.state.mails.at(-1)?.link ?? '';
}

/** Signs in as people do: with the link in the mail. */
export async function signIn(page: Page, preview: Preview, email: string) {
  await page.goto('/');
  const link = await requestLink(page, preview, email);
  await page.goto(link);
  return link;
}

/** Opens a link in the running app, as phones do. */
export const openLink = (page: Page, link: string) =>
  page.evaluate((address) => {
    window.history.pushState(null, '', address);
    window.postMessage('');
  }, link);

/** Makes requests to an address fail after a moment, as without a connection. */
export const cutOff = (page: Page, address: RegExp) =>
  page.route(address, async (route) => {
    await wait(50);
    // The journey may be over by now.
    await route.abort().catch(() => {});
  });

/** Lets the next request to a path reach the cloud, but loses the answer. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    `**${path}`,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** Holds all requests to a path back until the returned function is called. */
export async function holdBack(page: Page, path: string): Promise<() => void> {
  let letThrough = () => {};
  const isOver = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(`**${path}`, async (route) => {
    await isOver;
    await route.continue();
  });
  return letThrough;
}

/** Waits until the device has what the app knows now: the app stores that once a second. */
export const awaitStored = (page: Page) =>
  page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 1100)));

/** Tells the app that the user has left it for another one, or has come back. */
export const turnTo = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Stops the page's clock. Time then passes only with `runFor`, until `resume`. */
export async function stopClock(page: Page) {
  const stop = async (ahead: number) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + ahead);
  // The first order comes when that moment has passed. It fails, but the clock stands still. The clocks of other pages
  // may be a little ahead.
  await stop(1)
    .catch(() => stop(1))
    .catch(() => stop(100));
}

/** Presses a button again. It waits before that, because the app ignores the second of two quick presses. */
export async function pressAgain(page: Page, name: string) {
  await page.waitForTimeout(600);
  await page.getByRole('button', { name, exact: true }).click();
}

/** Chooses an option of a drop-down. `list` is the drop-down's name before that. */
export async function choose(page: Page, list: string, option: string) {
  await page.getByRole('combobox', { name: list }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
}

/** Orders the local cloud to do something, as `POST /control/<order>`. */
export const control = (cloudUrl: string, order: string, body: object, method = 'POST') =>
  fetch(`${cloudUrl}/control/${order}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

/** The bodies of all requests that the app has sent to `path`. */
export async function sentTo(cloudUrl: string, path: string): Promise<object[]> {
  const sent: { path: string; body: object }[] = await (await fetch(`${cloudUrl}/control/requests`)).json();
  return sent.filter((request) => request.path === path).map(({ body }) => body);
}
