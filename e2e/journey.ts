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

/** Signs in as people do: with the link in the mail. */
export async function signIn(page: Page, { cloud }: Preview, email: string) {
  await page.goto('/');
  await page.getByLabel('Work email').fill(email);
  await page.getByRole('button', { name: 'Send me a sign-in link' }).click();
  await page.getByText(`We sent a link to ${email}`).waitFor();
  await page.goto(`${cloud.url}/mail`);
  await page.getByRole('link', { name: 'Open in sylva' }).click();
}

/** Orders the local cloud to do something, as `POST /control/<order>`. */
export const control = (cloudUrl: string, order: string, body: object, method = 'POST') =>
  fetch(`${cloudUrl}/control/${order}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
