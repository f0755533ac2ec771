/*
 * Checks the screen for a scheduled challenge: its countdown, the button for notifications and the
 * reading matter with its reward. `startingOn` ends the running challenges and sets the next
 * start, and `comeBackAt` moves the clock while the page is hidden. Times in both are written
 * without a zone, because the helpers append Berlin's summer offset themselves.
 */
import type { Page } from '@playwright/test';
import { beginInFernhill, rewardOf } from './fernhill';
import { expect, test, turnTo } from './journey';

// With the permission granted beforehand, the browser has no question to ask when "Notify Me" is
// pressed.
test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

/** Nobody takes part in a challenge, but one is scheduled. */
const startingOn = (start: string) => ({
  'groups/g-team1': { challengeActive: false },
  'groups/g-main': { teamChallenge: { active: false, habits: [] } },
  'upcomingChallenges/next': {
    customerId: 'c1',
    teamChallenge: { habits: ['lightsOff'], startTimestamp: new Date(`${start}+02:00`) },
  },
});

/**
 * `setSystemTime` changes the time without firing timers, so the countdown has to catch up when
 * the page becomes visible again.
 */
async function comeBackAt(page: Page, time: string) {
  await turnTo(page, 'hidden');
  await page.clock.setSystemTime(`${time}+02:00`);
  await turnTo(page, 'visible');
}

test('the next challenge can be awaited and read about', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, {
    changes: startingOn('2025-06-14T14:12:30'),
    deepDive: [
      {
        id: 5,
        title: 'How Lamps Work',
        description: 'Short film',
        type: 'video',
        readingTime: 1,
        seedlingReward: rewardOf(1),
      },
    ],
  });
  await page.getByRole('tab', { name: 'Challenge' }).click();
  await expect(page.getByRole('heading', { name: 'Upcoming Challenge' })).toBeVisible();
  await expect(page.getByRole('tablist').first().getByRole('tab')).toHaveCount(2);
  await expect(page.getByRole('heading', { name: 'Lights Off' })).toBeVisible();
  await expect(page.locator('img[src$="challenge-lightsOff.png"]')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'The Challenge Starts In:' })).toBeVisible();
  await comeBackAt(page, '2025-06-11T10:00:00');
  // From 11 June, 10:00:00, to 14 June, 14:12:30, are 3 days, 4 hours, 12 minutes and 30 seconds.
  // The seconds are dropped, not rounded.
  await expect(page.getByRole('timer')).toHaveText('3d : 4h : 12min');
  await expect(page.getByText('Switch off what you do not need.')).toBeVisible();
  await expect(page.getByText('Hit this button to enable notifications about the challenge.')).toBeVisible();

  // Unlike `setSystemTime`, `runFor` fires the timers that fall due, so this checks that the
  // countdown moves on by itself.
  await page.clock.runFor(60_000);
  await expect(page.getByRole('timer')).toHaveText('3d : 4h : 11min');
  await comeBackAt(page, '2025-06-13T12:12:00');
  // 2 hours and 30 seconds remain beside the day; the minutes stay in sight even at 0.
  await expect(page.getByRole('timer')).toHaveText('1d : 2h : 0min');

  await page.getByRole('button', { name: 'Notify Me' }).click();
  await expect(page.getByText('You will be notified about the challenge start.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Notify Me' })).toBeHidden();
  await expect.poll(() => documents.get('push/u1')).toMatchObject({ dailyReview: '15' });
  // Read without polling, so this has to be stored by the time the push settings are.
  expect(documents.get('users/u1')).toMatchObject({ notifications: true });

  await page.getByRole('tab', { name: 'Deep Dive' }).click();
  await expect(page.getByRole('heading', { name: 'Learn More' })).toBeInViewport();
  await expect(page.getByRole('heading', { name: 'How Lamps Work' })).toBeVisible();
  await expect(page.getByText('Short film • 1 min', { exact: true })).toBeVisible();
  await expect(page.getByText('Earn 1 Seedling')).toBeVisible();

  await page.getByRole('button', { name: 'Learn More' }).click();
  // Moves the page's clock on by 5 seconds, so that the reward comes without a real wait.
  await page.clock.runFor(5000);
  await expect(page.getByRole('dialog')).toContainText('Knowledge Reward');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('1 Seedling Earned')).toBeVisible();
});

test('a start that is more than a month away is counted in days', async ({ page, preview }) => {
  await beginInFernhill(page, preview, { changes: startingOn('2025-07-26T10:00:30') });
  await page.getByRole('tab', { name: 'Challenge' }).click();
  await comeBackAt(page, '2025-06-11T10:00:00');
  // 19 days are left in June and 26 follow in July, which makes 45. The count doesn't turn into
  // months, and the last 30 seconds are dropped.
  await expect(page.getByRole('timer')).toHaveText('45d : 0h : 0min');
});
