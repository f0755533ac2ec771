/*
 * Covers how the app starts and how a session ends: first sign-in, return, logout, deletion of the
 * account, broken storage, slow answers and no connection. Most tests sign in by a mailed link,
 * then reload the page or open it elsewhere and look at which screen appears. What counts is often
 * what must not appear even briefly, so some pages carry an observer that notes such a screen for
 * a later check.
 */
import type { Page } from '@playwright/test';
import { startLocalCloud } from '../local-cloud/server';
import { awaitStored, control, expect, loseAnswer, requestLink, signIn, test } from './journey';

/** Deletes all stored records but the user when the page is left. Before that, the app would store them again. */
const forgetRecords = () =>
  addEventListener('pagehide', () => {
    // Names such as 'signed-in-user' and 'user-document' contain 'user' and stay, while 'records'
    // and 'readings' go. Object.keys returns a list of its own, so removing entries in the loop
    // skips none.
    for (const key of Object.keys(localStorage)) if (!key.includes('user')) localStorage.removeItem(key);
  });

test('a user signs in by mail and comes back later', async ({ page, preview }) => {
  await signIn(page, preview, 'kofi@birch.example');
  const home = page.getByRole('tab', { name: 'Home', selected: true });
  await expect(home).toBeVisible();
  // Nothing of the sign-in link is left in the address.
  await expect(page).toHaveURL(preview.appUrl);
  await page.reload();
  await expect(home).toBeVisible();
});

test('a link works once, and the next user finds nothing of the one before', async ({ page, preview }) => {
  const link = await signIn(page, preview, 'rosa@quenda.example');
  await expect(page.getByRole('tab', { name: 'Restoration' })).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Enter Work Email')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
  // Searching the whole storage for the domain of rosa's address finds a leftover under any key.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('quenda');

  await page.goto(link);
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await page.goto(await requestLink(page, preview, 'kofi@birch.example'));
  await expect(page.getByRole('tab', { name: 'Forest' })).toBeVisible();
});

test('signing out and in again in one tab does the same in the other', async ({ page, preview, context }) => {
  await signIn(page, preview, 'kofi@birch.example');
  // Pages of one context share their storage, like two tabs of one browser.
  const other = await context.newPage();
  await other.goto('/');
  const home = (tab: Page) => expect(tab.getByRole('tab', { name: 'Home' })).toBeVisible();
  await home(other);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(other.getByText('Enter Work Email')).toBeVisible();
  await page.goto(await requestLink(page, preview, 'kofi@birch.example'));
  await home(page);
  await home(other);
});

test('deleting the account signs the user out on all devices, even if the answer is lost', async ({
  page,
  preview,
  browser,
}) => {
  // Holds the list from before the deletion. The comparison at the end works only if the cloud
  // replaces this list; one shortened in place would have the same length on both sides.
  const { accounts } = preview.cloud.state;
  // A context of its own has separate storage and so stands for a second device.
  const other = await (await browser.newContext()).newPage();
  const seen: string[] = [];
  for (const device of [page, other]) {
    await device.goto(preview.appUrl);
    await device.goto(await requestLink(device, preview, 'kofi@birch.example'));
    await expect(device.getByRole('tab', { name: 'Home' })).toBeVisible();
    await device.exposeFunction('tell', (text: string) => seen.push(text));
    await device.evaluate(() => {
      // An ordinary check could miss a screen that shows for a moment. Looking at the text after
      // each change to the document catches it, and tell passes the find on to the test.
      const watch = () => {
        if (document.body.innerText.includes('Please confirm')) Reflect.get(window, 'tell')('onboarding');
      };
      new MutationObserver(watch).observe(document, { childList: true, subtree: true });
    });
  }
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Delete Account' }).click();
  await loseAnswer(page, '/tasks/deleteUser');
  await page.getByRole('button', { name: 'Confirm' }).click();
  for (const device of [page, other]) await expect(device.getByText('Enter Work Email')).toBeVisible();
  expect(preview.cloud.state.accounts).toHaveLength(accounts.length - 1);
  expect(seen).toEqual([]);
  // The test opened this context itself, so it also has to close it.
  await other.context().close();
});

test('the first screen also shows when the browser’s storage is broken or blocked', async ({
  page,
  preview,
}) => {
  const problems: Error[] = [];
  page.on('pageerror', (error) => problems.push(error));
  const isThere = () => expect(page.getByText('Enter Work Email')).toBeVisible();
  await page.goto(preview.appUrl);
  await isThere();
  await page.evaluate(() => {
    // The JSON breaks off in the middle of a string, so parsing it throws.
    for (const key of ['signed-in-user', 'user-document', 'records', 'readings'])
      localStorage.setItem(`mmkv.default\\${key}`, '{"uid": "ko');
  });
  await page.reload();
  await isThere();

  await page.addInitScript(() => {
    for (const store of ['localStorage', 'sessionStorage', 'indexedDB'])
      Object.defineProperty(window, store, {
        // Merely touching the property throws, before any method is called. That is what happens
        // when a browser blocks storage, so a check for a missing store would not be enough.
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
  });
  await page.reload();
  await isThere();
  // Errors that the app leaves uncaught are collected from both cases, the damaged and the blocked
  // storage.
  expect(problems).toEqual([]);
});

test('a slow answer keeps the splash, and never shows the sign-in screen', async ({ page, preview }) => {
  await signIn(page, preview, 'kofi@birch.example');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The user stays signed in but the records are gone after the reload, so the app depends on the
  // delayed answer.
  await page.evaluate(forgetRecords);
  await page.addInitScript(() => {
    const watch = () => {
      // The observer starts before the page has a body, hence the question mark.
      if (document.body?.innerText.includes('Enter Work Email')) sessionStorage.setItem('seen', 'sign-in');
    };
    new MutationObserver(watch).observe(document, { childList: true, subtree: true });
  });
  await control(preview.cloud.url, 'fail', { path: 'groups', delay: 2000 });
  const start = Date.now();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Home came later than the delay of 2000 ms, so the app did wait for the groups.
  expect(Date.now() - start).toBeGreaterThan(2000);
  expect(await page.evaluate(() => sessionStorage.getItem('seen'))).toBeNull();

  await page.getByRole('tab', { name: 'Community' }).click();
  await expect(page.getByRole('heading', { name: 'Birch & Co' })).toBeVisible();
  const sent = await (await fetch(`${preview.cloud.url}/control/requests`)).json();
  // Returning an empty array drops a request from the result, so only the parameters of screen
  // views remain.
  const views = sent.flatMap(({ body }: { body?: { event?: string; parameters: object } }) =>
    body?.event === 'screen_view' ? body.parameters : [],
  );
  expect(views.at(-1)).toEqual({ screen_name: 'company', screen_class: 'company' });
  expect(views.filter(({ screen_name: name }: { screen_name: string }) => name === 'company')).toHaveLength(
    1,
  );
});

test('without a connection the app starts with stored records, or says that the internet is down', async ({
  page,
  preview,
}, testInfo) => {
  const { cloud, appUrl } = preview;
  await signIn(page, preview, 'rosa@quenda.example');
  await expect(page.getByRole('tab', { name: 'Restoration' })).toBeVisible();
  await awaitStored(page);
  const before = cloud.documents.get('users/rosa');
  await cloud.stop();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Restoration' })).toBeVisible();

  await page.evaluate(forgetRecords);
  await page.reload();
  await expect(page.getByRole('alert')).toHaveText(/your internet seems down/, { timeout: 20_000 });

  const port = Number(new URL(cloud.url).port);
  // The open page is not reloaded and knows only the old address, so the new cloud has to use the
  // same port. The file brings back the records.
  const again = await startLocalCloud({ port, appUrl, file: testInfo.outputPath('cloud.json') });
  await expect(page.getByRole('tab', { name: 'Restoration' })).toBeVisible({ timeout: 40_000 });
  await expect(page.getByRole('alert')).toBeHidden();
  // Starting without a connection and coming back must not overwrite the user's record.
  expect(again.documents.get('users/rosa')).toEqual(before);
  await again.stop();
});

test('localhost leads to the address 127.0.0.1', async ({ page, preview }) => {
  await page.goto(`${preview.appUrl.replace('127.0.0.1', 'localhost')}/?from=terminal`);
  await expect(page.getByText('Enter Work Email')).toBeVisible();
  // Only the beginning of the address is settled here; the query may or may not be kept.
  expect(page.url()).toContain(preview.appUrl);
});
