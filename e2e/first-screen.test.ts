/*
 * Tests the way into the app and what happens when the cloud goes away. The browser works with a
 * local cloud that runs within reach of the test, so the test can read sent mails and balances
 * from it, change documents while the page is open, and stop and restart it. Changes made there
 * have to reach the page without a reload.
 */
import { startLocalCloud } from '../local-cloud/server';
import { control, expect, signIn, test } from './journey';

test('a user signs in through the mail and sees seedlings arrive', async ({ page, preview }) => {
  const { cloud, appUrl } = preview;
  await signIn(page, preview, 'mira@birch.example');
  await expect(page.getByRole('heading', { name: 'Hey, Mira Okafor' })).toBeVisible();
  await expect(page).toHaveURL(appUrl);
  await expect(page.getByText('Green Commuters')).toBeVisible();

  // The balance is read from the sample data, so the test does not depend on its figure.
  const balance = cloud.documents.get<{ offset: { seedlings: number } }>('users/mira')?.offset.seedlings ?? 0;
  await expect(page.getByLabel(`Seedlings to plant: ${balance}`)).toBeVisible();
  // The dotted name changes this one value and leaves the rest of the offset alone.
  await control(cloud.url, 'documents/users/mira', { 'offset.seedlings': balance + 1 }, 'PATCH');
  await expect(page.getByLabel(`Seedlings to plant: ${balance + 1}`)).toBeVisible();
});

test('a link works once, and an unknown address gets none', async ({ page, preview }) => {
  await signIn(page, preview, 'mira@birch.example');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByLabel('Work email').waitFor();

  // The first mail holds the link that the sign-in has already used up.
  await page.goto(preview.cloud.state.mails[0]?.link ?? '');
  await expect(page.getByRole('alert')).toHaveText(/This link does not work any more/);

  await page.getByLabel('Work email').fill('nobody@birch.example');
  await page.getByRole('button', { name: 'Send me a sign-in link' }).click();
  await expect(page.getByRole('alert')).toHaveText(/We do not know this address yet/);
});

test('two presses send one mail', async ({ page, preview }) => {
  await page.goto('/');
  await page.getByLabel('Work email').fill('mira@birch.example');
  // The second press comes before the page can answer the first, and must not send another mail.
  await page.getByRole('button', { name: 'Send me a sign-in link' }).dblclick();
  await page.getByText('We sent a link to mira@birch.example').waitFor();
  expect(preview.cloud.state.mails).toHaveLength(1);
});

test('this machine has one address, whichever of its names was typed', async ({ page, preview }) => {
  await page.goto(`${preview.appUrl.replace('127.0.0.1', 'localhost')}/?from=terminal`);
  await expect(page).toHaveURL(`${preview.appUrl}/?from=terminal`);
  await expect(page.getByLabel('Work email')).toBeVisible();
});

test('an outage is said in words and ends by itself', async ({ page, preview }, testInfo) => {
  // The outage and the recovery may take up to 30 seconds at a time, so the test gets three times
  // the usual limit.
  test.slow();
  const { cloud, appUrl } = preview;
  await signIn(page, preview, 'mira@birch.example');
  await expect(page.getByText('Green Commuters')).toBeVisible();
  await cloud.stop();
  await expect(page.getByRole('alert')).toHaveText(/There is no connection to sylva/, { timeout: 30_000 });
  await expect(page.getByText('Green Commuters')).toBeVisible();
  // The cloud is still stopped, so what shows after the reload comes from the device.
  await page.reload();
  await expect(page.getByText('Green Commuters')).toBeVisible();
  await expect(page.getByText('Mira Okafor')).toHaveCount(2);

  const port = Number(new URL(cloud.url).port);
  // The page knows the cloud by its address, so the new one has to listen on the same port.
  const again = await startLocalCloud({ port, appUrl, file: testInfo.outputPath('cloud.json') });
  await expect(page.getByRole('alert')).toBeHidden({ timeout: 30_000 });
  // The change goes to the new cloud, as the page no longer talks to the stopped one.
  again.documents.update('users/mira', { 'offset.seedlings': 777 });
  await expect(page.getByLabel('Seedlings to plant: 777')).toBeVisible({ timeout: 30_000 });
  await again.stop();
});
