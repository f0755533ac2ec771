/*
 * Checks the community screens in a real browser: ranks, loading on scroll, failures, absent
 * teams, narrow phones and open explanations. A test starts with beginAtAlderWorks, which takes
 * changed documents by path, and then looks at the page through the names that screen readers get.
 * Failures and delays are ordered from the local cloud after that start, so that they hit the
 * community's requests and not the sign-in. Where the app waits on timers, the test moves the
 * page's clock on instead of waiting.
 */
import type { Page } from '@playwright/test';
import { beginAtAlderWorks } from './alder-works';
import { control, expect, openLink, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin' });

const MEMBERS = 'groups/main0001/publicProfiles';

/** The rows of all boards, as screen readers say them. */
const rowsOf = (page: Page) =>
  page
    .getByRole('img', { name: / Seedlings$/ })
    .evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label')));
const openCommunity = (page: Page) => page.getByRole('tab', { name: 'Community' }).click();

test('a user with a low rank finds their own name in the list of all members', async ({ page, preview }) => {
  const { url } = preview.cloud;
  // Places run from 0 to 39, so the colleagues have 1000 down to 961 seedlings. Mira has 40 and
  // comes after all of them, at 41, although her uid stands first in the members.
  const others = Array.from({ length: 40 }, (_, place) => ({ uid: `uOther${place}`, place }));
  await beginAtAlderWorks(page, preview, {
    'groups/main0001': { members: ['uMira00001', ...others.map(({ uid }) => uid)] },
    ...Object.fromEntries(
      others.map(({ uid, place }) => [
        `${MEMBERS}/${uid}`,
        { displayName: `Colleague ${place + 1}`, seedlingsEarned: 1000 - place },
      ]),
    ),
  });
  await openCommunity(page);
  await expect(page.getByText('6,500')).toBeVisible();
  // Reading the labels does not wait for anything, so the list is polled until the boards have
  // loaded. The first row belongs to the site's board. The others show the top three members, and
  // then a jump to the user's own rank.
  await expect
    .poll(() => rowsOf(page))
    .toEqual([
      '1, Harbour Site (You), 0 Seedlings',
      '1, Colleague 1, 1000 Seedlings',
      '2, Colleague 2, 999 Seedlings',
      '3, Colleague 3, 998 Seedlings',
      '41, mira (You), 40 Seedlings',
    ]);

  await page.getByRole('button', { name: 'View All' }).click();
  await expect(page.getByText('Colleague 9')).toBeVisible();
  // Four requests for profiles fail from here on. The list has to use them up before Try Again
  // shows, so that the press on it succeeds.
  await control(url, 'fail', { path: MEMBERS, status: 403, times: 4 });
  // The wheel turns whatever lies under the mouse, so the mouse must be over the list first.
  await page.mouse.move(200, 500);
  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  // Scrolling asks for further members, and the eight seconds on the page's clock let waiting
  // timers run out. Both are repeated, because one turn of the wheel may come before the list can
  // scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await page.clock.runFor(8000);
    await expect(tryAgain).toBeVisible({ timeout: 1000 });
  }).toPass();
  await tryAgain.click();
  await expect(page.getByText('Colleague 20')).toBeVisible();

  // The short board has a row with the same label, so the last match is taken.
  const own = page.getByRole('img', { name: '41, mira (You), 40 Seedlings' }).last();
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(own).toBeInViewport({ timeout: 100 });
  }).toPass();
});

test('a company without teams shows no team leaderboard, and offers to create the first team', async ({
  page,
  preview,
}) => {
  // Just the lists of teams are emptied. The user's own team keeps its document, which is why its
  // heading still shows below.
  await beginAtAlderWorks(page, preview, {
    'groups/main0001': { teams: [] },
    'groups/siteA0001': { teams: [] },
  });
  await page.goto('/community/team');
  await expect(page.getByRole('heading', { name: 'Green Foxes' })).toBeVisible();
  // A site without teams has no tab, so its address leads to the company.
  await openLink(page, '/community/site');
  await expect(page.getByRole('heading', { name: 'Member Leaderboard' })).toBeVisible();
  // A count of zero is also true of a page that has not loaded yet, so the member board has to be
  // visible before this check means something.
  await expect(page.getByRole('heading', { name: /(Site|Team) Leaderboard/ })).toHaveCount(0);
  await page.getByRole('button', { name: 'Create Team' }).click();
  await expect(page.getByRole('heading', { name: 'Create Your Team' })).toBeVisible();
});

test('the site opens by its address on a device that has never seen it', async ({ page, preview }) => {
  await beginAtAlderWorks(page, preview);
  // The groups arrive a second late, so the page has to keep to the address while it does not know
  // the site yet.
  await control(preview.cloud.url, 'fail', { path: 'groups', delay: 1000, times: 4 });
  await page.goto('/community/site');
  await expect(page.getByRole('tab', { name: 'Site', selected: true })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Harbour Site' })).toBeVisible();
});

test('a user whose team cannot be loaded is not asked to join one', async ({ page, preview }) => {
  await beginAtAlderWorks(page, preview);
  // With 1000 failures, repeated attempts cannot get through by chance during the test.
  await control(preview.cloud.url, 'fail', { path: 'groups', status: 403, times: 1000 });
  await openCommunity(page);
  await page.getByRole('tab', { name: 'Team', exact: true }).click();
  await page.clock.runFor(8000);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeInViewport();
});

test('long names and figures share the width of a small phone', async ({ page, preview }) => {
  // A single word of 34 letters gives the layout no space to break at.
  const name = 'Donaudampfschifffahrtsgesellschaft';
  await page.setViewportSize({ width: 320, height: 568 });
  await beginAtAlderWorks(page, preview, {
    'groups/siteA0001': { name },
    'groups/tGreen0001': { name, seedlingsEarnedPerMember: 33.333333333333336 },
  });
  await openCommunity(page);
  await page.getByRole('tab', { name: 'Site', exact: true }).click();
  const ownTeam = page.getByRole('img', { name: `1, ${name} (You), 33.333333333333336 Seedlings` });
  await expect(ownTeam).toBeVisible();
  // The long figure must leave the name more than 60 pixels. The box is null for an invisible
  // element, so the visibility check has to come first.
  expect((await ownTeam.getByText(name).boundingBox())!.width).toBeGreaterThan(60);
  // A ratio of 1 means that no part of the button may stick out of the screen.
  await expect(
    page.getByRole('button', { name: 'What does this mean?' }).filter({ visible: true }).first(),
  ).toBeInViewport({ ratio: 1 });
});

test('an open explanation closes when the user leaves its screen', async ({ page, preview }) => {
  await beginAtAlderWorks(page, preview);
  await openCommunity(page);
  await page.getByRole('button', { name: 'What does this mean?' }).first().click();
  const explanation = page.getByText('These are the KPI');
  await expect(explanation).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(explanation).toBeHidden();
});
