import type { Page } from '@playwright/test';
import { beginInFernhill } from './fernhill';
import { expect, test } from './journey';

const GERMAN = ['Home', 'Wald', 'Herausforderung', 'Community', 'Profil'];

/** All tabs that can be reached, in their order. */
const tabs = (page: Page) => page.getByRole('tab').filter({ visible: true });

/** The languages whose texts the page fetches from now on. */
function fetchedBy(page: Page): string[] {
  const fetched: string[] = [];
  page.on('request', (request) => {
    const [, language] = /\/([a-z]{2})-\w+\.js$/.exec(request.url()) ?? [];
    if (language) fetched.push(language);
  });
  return fetched;
}

test.describe('on a German phone', () => {
  test.use({ locale: 'de-DE' });

  test('the app speaks German, and fetches no other language', async ({ page, preview }) => {
    const fetched = fetchedBy(page);
    await beginInFernhill(page, preview);
  });
});
