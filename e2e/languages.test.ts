/*
 * Drives the app in a browser and checks which language it speaks, when it fetches a language's
 * texts and what it does if they can't be fetched. The language comes from the phone's locale,
 * from a choice in local storage or from the settings. `fetchedBy` sees only requests made after
 * it is called, so it has to come before the load it should observe. Failures are staged by
 * aborting the requests for one language's script.
 */
import type { Page } from '@playwright/test';
import { beginInFernhill } from './fernhill';
import { expect, test } from './journey';

// The expected dates depend on this zone: 2025-05-01T00:00+02:00 is still 30 April, 22:00, in UTC,
// but has to appear as 2025/05/01.
test.use({ timezoneId: 'Europe/Berlin' });

const LANGUAGE = 'mmkv.default\\language';

/** The tabs in sight, in their order. */
const tabs = (page: Page) => page.getByRole('tab').filter({ visible: true });

/** The languages whose texts the page fetches from now on. More English texts come by themselves, so they don't count. */
function fetchedBy(page: Page): string[] {
  const fetched: string[] = [];
  page.on('request', (request) => {
    // A URL that ends in `/de-a1B2.js` gives `de`. Names that start with `en-` and URLs of another
    // form don't match, so `language` stays undefined and nothing is recorded.
    const [, language] = /\/(?!en-)([a-z]{2})-\w+\.js$/.exec(request.url()) ?? [];
    if (language) fetched.push(language);
  });
  return fetched;
}

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('the app speaks German, and English until the German texts have loaded', async ({ page, preview }) => {
    await page.goto('/');
    await expect(page.getByRole('heading', { name: 'Willkommen bei sylva!' })).toBeVisible();
    // `beginInFernhill` looks for English texts, so the app speaks English until it is done.
    await page.evaluate((key) => localStorage.setItem(key, 'en-GB'), LANGUAGE);
    await beginInFernhill(page, preview, {
      reviewed: ['09', '10', '11'],
      changes: {
        'challengesNew/past': { participants: ['u1'], endTimestamp: new Date('2025-05-30T22:00:00Z') },
      },
    });
    // Without a stored choice, the next load has to go by the phone's locale again.
    await page.evaluate((key) => localStorage.removeItem(key), LANGUAGE);

    const fetched = fetchedBy(page);
    await page.reload();
    await expect(tabs(page)).toHaveText(['Home', 'Wald', 'Herausforderung', 'Community', 'Profil']);
    await tabs(page).nth(2).click();
    const challengeTabs = ['Herausforderung', 'Aktionen', 'Einblick', 'Verlauf'];
    // "Herausforderung" names a tab of the main bar as well as one on this screen, and Playwright
    // would reject two matches without `first`.
    for (const name of challengeTabs) await expect(page.getByRole('tab', { name }).first()).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'de');
    expect(fetched).toEqual(['de']);

    await page.route(/\/de-\w+\.js$/, (route) => route.abort());
    await page.reload();
    await expect(page.getByRole('tab', { name: 'Forest' })).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'en');
    // No reload follows, so the app itself has to ask for the German texts again and switch over.
    await page.unrouteAll();
    await expect(page.getByRole('tab', { name: 'Wald' })).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'de');
  });
});

test('the settings change the language, now and for good', async ({ page, preview }) => {
  const fetched = fetchedBy(page);
  await beginInFernhill(page, preview, {
    reviewed: ['09', '10', '11'],
    changes: {
      'challengesNew/may': {
        id: 'may',
        participants: ['u1'],
        challengeSource: 'lightsOff',
        startTimestamp: new Date('2025-05-01T00:00+02:00'),
        endTimestamp: new Date('2025-05-30T23:59+02:00'),
      },
    },
  });
  await page.getByRole('tab', { name: 'Challenge' }).click();
  await expect(page.getByText('June 02 - June 27')).toBeVisible();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Language: English' }).click();
  await expect(page.getByRole('radio')).toHaveText([
    'Deutsch (MT)',
    'English',
    'Español (MT)',
    'Français (MT)',
    'Italiano (MT)',
    'Nederlands (MT)',
    'norsk (MT)',
    'Polski (MT)',
    'Português (MT)',
    'slovenščina (MT)',
    'Türkçe (MT)',
    'Русский (МТ)',
    '日本語（MT）',
  ]);
  // Listing the languages must not fetch their texts.
  expect(fetched).toEqual([]);
  // The sheet has opened completely.
  await expect(page.getByRole('radio', { name: 'Português (MT)' })).toBeInViewport({ ratio: 1 });

  await page.route(/\/ru-\w+\.js$/, (route) => route.abort());
  await page.getByRole('radio', { name: 'Русский (МТ)' }).click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  // A language whose texts fail to load must not become the chosen one.
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();

  await page.getByRole('radio', { name: '日本語（MT）' }).click();
  await expect.poll(() => preview.cloud.documents.get('users/u1')).toMatchObject({ language: 'ja' });
  // Closes the sheet, then the settings.
  await page.goBack();
  // Waits until the sheet is gone, so that the second step back applies to the settings.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await page.goBack();
  const japanese = ['家', '森', 'チャレンジ', 'コミュニティ', 'プロフィール'];
  await expect(tabs(page)).toHaveText(japanese);
  await tabs(page).nth(2).click();
  await expect(page.getByText('6月2日 - 6月27日')).toBeVisible();
  // A full page load drops what the app held in memory, so Japanese now has to come from something
  // that was saved.
  await page.goto('/challenge/history');
  await expect(page.getByText('2025/05/01 - 2025/05/30')).toBeVisible();
});
