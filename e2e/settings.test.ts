/*
 * Compares the settings screen with the records in the cloud, in both directions: what is stored
 * is shown, and what is chosen is stored. The first test walks through the switches and the sheets
 * of options, including focus, the browser's Back and a write that fails. The second stops the
 * clock to place two taps at a fixed distance in time.
 */
import { beginAtAlderWorks } from './alder-works';
import { control, expect, stopClock, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin' });

test('the settings show what is stored, and store what is chosen', async ({ page, preview }) => {
  const { url, documents } = preview.cloud;
  const profile = () => documents.get<Record<string, unknown>>('users/uMira00001');
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  const option = (name: string) => page.getByRole('radio', { name, exact: true });

  await beginAtAlderWorks(page, preview);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  const nudges = page.getByRole('switch', { name: 'Challenge Nudges' });
  const subscription = page.getByRole('switch', { name: 'Subscribe' });
  await expect(nudges).not.toBeChecked();
  await expect(subscription).toBeChecked();
  await expect(row('Language: English')).toBeVisible();

  await nudges.click();
  await row('Reminder Time: 17:00').click();
  // The hour is stored in UTC with two digits: 17:00 in Berlin's summer time becomes 15, and 08:00
  // below becomes 06.
  await expect.poll(() => documents.get('push/uMira00001')).toMatchObject({ dailyReview: '15' });
  await expect(page.getByText('Reminder notification time')).toBeInViewport();
  await option('08:00').click();
  await expect(option('08:00')).toBeChecked();
  await expect.poll(() => documents.get('push/uMira00001')).toMatchObject({ dailyReview: '06' });
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await row('Reminder Time: 08:00').click();
  await expect(option('08:00')).toBeInViewport();
  // Tab stays within the sheet, and the browser's Back closes only the sheet.
  await option('23:00').press('Tab');
  await expect(page.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(option('00:00')).toBeFocused();
  await page.goBack();
  await expect(page.getByRole('radio')).toHaveCount(0);

  await row('Units: Metric').click();
  await option('US Customary').click();
  await expect.poll(profile).toMatchObject({ usesMetricSystem: false });
  // Choosing the same option again writes nothing, so this failure is left for the next change.
  await control(url, 'fail', { path: 'users', status: 500 });
  await option('US Customary').click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(row('Units: US Customary')).toBeVisible();

  await subscription.click();
  await expect(page.getByRole('alert').getByText('Oops, something went wrong.')).toBeVisible();
  // After the failed write the switch is back at the stored value. The failure is used up by then,
  // so the same press succeeds next.
  await expect(subscription).toBeChecked();
  await subscription.click();
  await expect.poll(profile).toMatchObject({ emailSubscription: false });
  await expect(subscription).not.toBeChecked();
});

test('a double tap opens a setting and chooses nothing', async ({ page, preview }) => {
  await beginAtAlderWorks(page, preview);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  const row = page.getByRole('button', { name: 'Language: English' });
  // A trial click presses nothing but waits until the row has stopped moving, so the position
  // measured next is final.
  await row.click({ trial: true });
  const { x, y } = (await row.boundingBox())!;
  await stopClock(page);
  await row.click();
  await page.clock.runFor(350);
  // The second tap goes to a point on the screen, not to the row, and so hits whatever covers that
  // place 350 ms after the first.
  await page.mouse.click(x + 10, y + 10);
  await page.clock.resume();
  // The sheet is open and still has the old language checked, so the second tap chose nothing.
  await expect(page.getByRole('radio', { name: 'English' })).toBeChecked();
});
