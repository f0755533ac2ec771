/*
 * Checks the pages of a running challenge: its figures, the reminder for reviews, the actions, the
 * sheet that asks for a review, and the addresses of its tabs. beginInFernhill prepares the data
 * for each test, and its options set which days are reviewed and which documents differ. The
 * reminder is also compared with the document in the cloud.
 */
import { beginInFernhill } from './fernhill';
import { control, expect, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

/**
 * Three reviewed days in a row, which the page shows as "3 Days Streak".
 */
const REVIEWED = ['09', '10', '11'];

test('the running challenge tells how it goes, and reminds of its reviews', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, { reviewed: REVIEWED });
  await page.getByRole('tab', { name: 'Challenge' }).click();
  await expect(page.getByRole('heading', { name: 'Lights Off' })).toBeVisible();
  for (const text of [
    'Dates: June 02 - June 27',
    'Description: Switch off what you do not need.',
    '3 Days Streak',
    '8',
    'Seedlings Earned',
    '2 Team Position',
    'Among All 2 Teams',
  ])
    await expect(page.getByText(text, { exact: true }).first()).toBeVisible();

  const time = page.getByRole('button', { name: /Reminder/ });
  // The time can be chosen only once notifications are on.
  await expect(time).toBeHidden();
  await page.getByRole('switch', { name: 'Enable Notifications' }).click();
  await expect(time).toHaveText('17:00');
  await time.click();
  await page.getByRole('radio', { name: '18:00' }).click();
  await expect(page.getByRole('radio', { name: '18:00' })).toBeChecked();
  // The cloud keeps the hour in UTC: 18:00 in Berlin is 16:00 there in summer, hence "16". This
  // relies on the time zone set above.
  await expect.poll(() => documents.get('push/u1')).toMatchObject({ dailyReview: '16' });
  await page.keyboard.press('Escape');
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(time).toHaveText('18:00');
  await time.click();
  await expect(page.getByRole('radio')).toHaveCount(24);
  // Going back must close the list of 24 hours, just as Escape did before.
  await page.goBack();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await page.getByRole('tab', { name: 'Challenge' }).click();

  await page.getByRole('link', { name: '+ 2 Members' }).click();
  await expect(page).toHaveURL('/member-leaderboard');
  await page.goBack();

  await page.getByRole('tab', { name: 'Actions' }).click();
  await expect(page.getByText('Move your desk to the window.')).toBeInViewport();
  await expect(page.getByText(/gCO2/)).toHaveText('⬇️ -150 gCO2');
  await page.getByRole('button', { name: 'What does this mean?' }).last().click();
  await expect(page.getByRole('dialog')).toHaveText('One lamp uses about 10 W.');
});

test('the lowered sheet of a review covers no text', async ({ page, preview }) => {
  await beginInFernhill(page, preview);
  await page.getByRole('tab', { name: 'Challenge' }).click();
  const review = page.getByRole('button', { name: 'Do The Review' });
  await expect(review).toBeInViewport();
  // A click near the top, outside of the sheet, lowers it.
  await page.mouse.click(195, 60);
  await expect(review).toBeHidden();
  for (const text of ['Among All 2 Teams', 'Average Seedlings Earned']) {
    const { height } = (await page.getByText(text).boundingBox())!;
    // A trial does not click, but it fails if something else would receive the click. Aiming 1
    // pixel above the lower edge of the text finds a sheet that covers even its last line.
    await page.getByText(text).click({ position: { x: 10, y: height - 1 }, trial: true, timeout: 5000 });
  }
});

for (const [address, tab] of [
  ['/challenge', 'Challenge'],
  ['/challenge/actions', 'Actions'],
  ['/challenge/deep-dive', 'Deep Dive'],
  ['/challenge/history', 'History'],
] as const)
  test(`${address} leads to "${tab}" on a device that has never seen it`, async ({ page, preview }) => {
    await beginInFernhill(page, preview, {
      reviewed: REVIEWED,
      changes: {
        'challengesNew/may': {
          id: 'may',
          participants: ['u1'],
          challengeSource: 'lightsOff',
          startTimestamp: new Date('2025-05-01'),
          endTimestamp: new Date('2025-05-30'),
        },
      },
    });
    // While the challenges are loading, the app cannot know yet which tabs there are. The address
    // must survive this second instead of falling back to the first tab.
    await control(preview.cloud.url, 'fail', { path: 'challengesNew', delay: 1000 });
    await page.goto(address);
    await expect(page.getByRole('tab', { name: tab, selected: true }).first()).toBeVisible();
    await expect(page.getByRole('tablist').first().getByRole('tab')).toHaveCount(4);
    await expect(page).toHaveURL(address);
  });
