import type { Locator, Page } from '@playwright/test';
import { expect, stopClock, test } from './journey';

/** Opens one story of the kit. */
async function openStory(page: Page, title: string) {
  await page.goto('/storybook');
  await page.getByRole('button', { name: 'Back' }).first().click();
  await page.getByRole('button', { name: title }).click();
}

/** Where something lies on the screen. */
async function edgesOf(element: Locator) {
  const { x, y, width, height } = (await element.boundingBox())!;
  return { left: x, right: x + width, top: y, bottom: y + height };
}

test('a sheet opens, takes a choice, closes and opens again', async ({ page }) => {
  await openStory(page, 'components/time-selection');
  await page.getByRole('button', { name: 'Reminder: 17:00' }).click();
  await expect(page.getByRole('radio', { name: '17:00' })).toBeInViewport();
  const hour = page.getByRole('radio', { name: '05:00' });
  await hour.press('Space');
  await expect(hour).toBeChecked();
  await page.keyboard.press('Escape');
  await expect(hour).toBeHidden();
  const opener = page.getByRole('button', { name: 'Reminder: 05:00' });
  await expect(opener).toBeFocused();
  await opener.press('Enter');
  await expect(hour).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: '00:00' })).toBeFocused();
  await expect(hour).toBeChecked();
});

test('Escape closes a drop-down, which keeps the focus', async ({ page }) => {
  await openStory(page, 'molecules/select-input');
  const field = page.getByRole('combobox');
  await field.press('Enter');
  const option = page.getByRole('radio', { name: 'Oslo' });
  await option.press('Escape');
  await expect(option).toBeHidden();
  await expect(field).toBeFocused();
});

test('a slider follows the finger and the keyboard', async ({ page }) => {
  await openStory(page, 'molecules/sectioned-slider');
  const slider = page.getByRole('slider').first();
  await expect(slider).toHaveAttribute('aria-valuenow', '100');
  const { x, y, width } = (await slider.boundingBox())!;
  await page.mouse.move(x + width * 0.4, y + 8);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.8, y + 8, { steps: 5 });
  await page.mouse.up();
  await expect(slider).toHaveAttribute('aria-valuenow', '200');
  await slider.press('ArrowRight');
  await slider.press('ArrowRight');
  await expect(slider).toHaveAttribute('aria-valuenow', '250');
});

test('a video plays at the first press', async ({ page }) => {
  await page.clock.install();
  await openStory(page, 'components/video-player');
  // The buttons would disappear after some seconds.
  await stopClock(page);
  await page.getByRole('button', { name: 'Play', exact: true }).first().click();
  await expect
    .poll(() =>
      page
        .locator('video')
        .first()
        .evaluate((video: HTMLVideoElement) => video.currentTime),
    )
    .toBeGreaterThan(0.3);
  await page.getByRole('button', { name: 'Pause' }).first().click();
  await expect
    .poll(() =>
      page
        .locator('video')
        .first()
        .evaluate((video: HTMLVideoElement) => video.paused),
    )
    .toBe(true);
});

test('a press close beside Back still counts, even below a toast', async ({ page }) => {
  await openStory(page, 'components/toast');
  // A toast that can be closed has a button for it.
  await page.getByRole('button', { name: 'Close' }).first().click();
  await page.getByRole('button', { name: 'Show' }).click();
  const toast = page.getByRole('alert').getByText('Oops, something went wrong.');
  await expect(toast).toBeVisible();
  const back = await edgesOf(page.getByRole('button', { name: 'Back' }));
  await page.mouse.click(back.right + 10, back.bottom + 10);
  await expect(page.getByRole('button', { name: 'components/toast' })).toBeVisible();
  await expect(toast).toBeVisible();
});

test('long names leave everything in its place', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openStory(page, 'molecules/list-item');
  const team = await edgesOf(page.getByText(/^Klimaschutz/));
  expect(team.right).toBeLessThan((await edgesOf(page.getByRole('button', { name: 'Join' }).last())).left);

  await openStory(page, 'components/navigation-top-bar');
  const title = await edgesOf(page.getByRole('heading', { name: /^Birch/ }));
  expect(title.left).toBeGreaterThan(
    (await edgesOf(page.getByRole('button', { name: 'Back' }).last())).right,
  );

  await openStory(page, 'molecules/select-input');
  await page.getByRole('combobox').click();
  const site = page.getByRole('radio', { name: /^Llanfair/ });
  const [row, name] = [await edgesOf(site), await edgesOf(site.getByText(/^Llanfair/))];
  expect(name.right).toBeLessThan(row.right);
  expect(name.bottom).toBeLessThan(row.bottom);
});

test('a high modal leaves the edges of a small screen free', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 400 });
  await page.goto('/developer');
  await page.getByRole('button', { name: 'challengeStreak' }).click();
  const card = page.getByRole('dialog').getByRole('button', { name: 'Close' }).locator('..');
  expect(await edgesOf(card)).toEqual({ left: 16, right: 304, top: 16, bottom: 384 });
});

test('one heading stands over all others of a screen', async ({ page }) => {
  await page.goto('/developer');
  await page.getByRole('button', { name: 'createTeam' }).click();
  await expect(page.getByText(/^Choose a cool picture/)).toBeVisible();
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Let’s Start By Customising It');
});
