/*
 * Plays the daily review from the question through actions or tip to streak and reward, and then
 * checks when the app asks again. The tests begin with beginInFernhill, which sets two clocks to
 * the same Wednesday morning: the page's and the local cloud's. A test moves both to play another
 * day, or just one to let device and backend disagree. Reviews are also written to or removed from
 * the cloud's documents directly, as if another device had done it. Timers in the page follow the
 * page's clock, while waitForTimeout lets real time pass.
 */
import type { Page } from '@playwright/test';
import { beginInFernhill } from './fernhill';
import {
  awaitStored,
  control,
  cutOff,
  expect,
  heading,
  pressAgain,
  stopClock,
  test,
  turnTo,
} from './journey';

// The dates in the tests are written with +02:00, which is Berlin's summer time, so midnight in
// the page falls where the tests expect it. The permission is granted beforehand, so no browser
// prompt gets in the way.
test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

/**
 * Without exact, the name No would also match longer names that contain it. The last match is
 * taken because several screens can be in the page at once.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

/** Comes back to the app at another time. */
async function comeBack(page: Page, cloudUrl: string, now: string) {
  // Both clocks change while the app is hidden. When it becomes visible again, it finds the new
  // time, and its requests reach a cloud that is already in the same day.
  await turnTo(page, 'hidden');
  await control(cloudUrl, 'clock', { now });
  await page.clock.setSystemTime(now);
  await turnTo(page, 'visible');
}

/** Answers the review that is asked for. */
async function sayNo(page: Page) {
  await button(page, 'Do The Review').click();
  // The answers stay hidden for the first seconds of the countdown. Moving the clock on by six
  // seconds brings them up without a real wait.
  await page.clock.runFor(6000);
  await button(page, 'No').click();
}

/** Goes on from the answer to the reward. A streak of one day is not praised on the way. */
async function reachReward(page: Page, buttons = ['Got It', 'Continue']) {
  // Got It closes the tip and Continue the praise for the streak. After a missed day the streak is
  // 1 and the praise is left out, so such tests pass Got It alone.
  for (const name of buttons) await button(page, name).click();
  await expect(page.getByRole('dialog')).toContainText('Daily Reward!');
}

test('a Yes earns seedlings for the review, its actions and a streak', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview);
  await tab(page, 'Challenge').click();
  await expect(heading(page, "Do Today's Review")).toBeVisible();
  await expect(
    page.getByText('Hey, Mia! Take 10 seconds and complete your “Lights Off” review. Let’s go!'),
  ).toBeVisible();
  // The sheet stands still.
  await button(page, 'Do The Review').click({ trial: true });
  // The clock has to stand before the press, or the countdown could leave 00:10 before it is read.
  await stopClock(page);
  await button(page, 'Do The Review').click();

  await expect(heading(page, 'Did you switch off the lights you did not need today?')).toBeVisible();
  await expect(page.getByRole('timer')).toHaveText('00:10');
  await page.clock.resume();
  await expect(tab(page, 'Home')).toBeHidden();
  await expect(button(page, 'Yes')).toBeHidden();
  await page.clock.runFor(6000);
  await expect(page.getByRole('timer')).toHaveText(/^00:0[0-5]$/);
  // When two fingers press at the same time, the first one counts.
  const no = await button(page, 'No').elementHandle();
  // Both clicks happen within one script in the page, Yes first. Two separate Playwright clicks
  // would give the app time to react in between.
  await button(page, 'Yes').evaluate(
    (yes, other) => [yes, other].forEach((each) => (each as HTMLElement).click()),
    no,
  );

  await expect(heading(page, 'How were you mindful?')).toBeVisible();
  const tiles = page.getByRole('checkbox');
  // The first action has an impact of 150, which is shown with its label. The second has an impact
  // of 0 and shows its label alone.
  await expect(tiles).toHaveText(['Left no empty room lit⬇️ -150 gCO2', 'Energiesparlampenbeleuchtung']);
  await expect(button(page, 'Continue')).toBeDisabled();
  await expect(page.getByRole('button', { name: 'Back' }).filter({ visible: true })).toHaveCount(0);
  // The difference is 0 if the content fits. A long word without spaces would make the tile wider
  // inside than outside if it could not be broken.
  expect(await tiles.last().evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
  await tiles.first().click();
  await tiles.last().click();
  await button(page, 'Continue').click();

  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('3 Days Streak');
  await expect(modal).toContainText(
    'You are on a 3-day streak, achieve a 15-day streak to start earning 3 seedlings per review.',
  );
  // The reviews of the 9th and 10th and today's on the 11th fall on Monday, Tuesday and Wednesday,
  // hence three days with these first letters.
  await expect(modal.getByRole('img', { name: /^[MTW], / })).toHaveCount(3);
  await modal.getByRole('button', { name: 'Continue' }).click();
  // The review brings 2 seedlings and the actions bring 3, together 5. Added to the 4 that Mia
  // starts with, this makes the 9 that are expected in her document at the end.
  await expect(modal).toContainText('5 Seedlings');
  await expect(modal).toContainText(
    'Awesome! You completed 2 Challenge Actions and may even have cut your daily emissions by 150gCO₂.',
  );
  await modal.getByRole('button', { name: 'Plant' }).click();

  await expect(page.getByRole('tab', { name: 'Forest', selected: true })).toBeInViewport();
  await expect(modal).toBeHidden();
  // The review is over, so going back from the forest must not lead into its steps again.
  await page.goBack();
  await expect(heading(page, 'How were you mindful?')).toBeHidden();
  await tab(page, 'Challenge').click();
  await expect(page.getByText('3 Days Streak')).toBeVisible();
  await page.reload();
  await expect(page.getByText('3 Days Streak')).toBeVisible();
  // A hidden button passes the check at once. The real second gives a review that is asked for
  // late the chance to show up.
  await page.waitForTimeout(1000);
  await expect(button(page, 'Do The Review')).toBeHidden();
  expect(documents.get('users/u1')).toMatchObject({
    offset: { seedlings: 9 },
    streak: 3,
    lightsOff: { count: 1, aggregateCounts: 0 },
  });
});

// Both ways out of the tip run through the same steps. They differ in the button that is pressed.
for (const [way, close] of [
  ['the button', 'Got It'],
  ['the cross', 'Close'],
] as const)
  test(`a No that had to be sent twice counts once, and ${way} of the tip leads to the reward`, async ({
    page,
    preview,
  }) => {
    const { documents, url } = preview.cloud;
    // The last review was on the 3rd, so today's starts a new streak of 1. A No has no actions,
    // and the reward is the single seedling for the review.
    await beginInFernhill(page, preview, {
      reviewed: ['03'],
      rewards: { review: 1 },
      changes: {
        'users/u1': { offset: { seedlings: 0 }, streak: 0, lightsOff: { count: 4, aggregateCounts: 4 } },
      },
    });
    // The first sending fails, so the question has to stay open and take the same answer again.
    await control(url, 'fail', { path: '/tasks/dailyReview', status: 500 });
    await tab(page, 'Challenge').click();
    await button(page, 'Do The Review').click();
    await button(page, 'No').click();
    await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
    await expect(tab(page, 'Home')).toBeInViewport();
    await expect(button(page, 'Yes')).toBeEnabled();
    await pressAgain(page, 'No');

    const modal = page.getByRole('dialog');
    // The tip is the description of one of the two actions in the sample challenge. Which of them
    // comes is left open, so the pattern accepts both.
    await expect(modal).toContainText(
      /Tip Of The Day!(Switch off the light when you leave a room|Move your desk to the window)\./,
    );
    await modal.getByRole('button', { name: close }).click();
    await expect(modal).toContainText('1 Seedling');
    await expect(modal).toContainText(
      'Awesome! You are rewarded with seedlings for your daily engagement. Earn 5 seedlings to plant one tree!',
    );
    await modal.getByRole('button', { name: 'Great' }).click();
    await expect(page.getByRole('tab', { name: 'Challenge', selected: true }).first()).toBeInViewport();
    await expect(page.getByText('1 Day Streak')).toBeVisible();
    await expect(button(page, 'Do The Review')).toBeHidden();
    // The count goes from 4 to 5, and the aggregate from 4 to 8, which fits adding the old count:
    // 4 + 4. Had the No been counted twice, the count would be 6.
    expect(documents.get('users/u1')).toMatchObject({ lightsOff: { count: 5, aggregateCounts: 8 } });
  });

test('a review is asked for once a day, from whichever tab is open', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  await beginInFernhill(page, preview);
  await tab(page, 'Challenge').click();
  await button(page, 'Do The Review').click();
  await button(page, 'Yes').click();
  await heading(page, 'How were you mindful?').waitFor();
  // Once the device has stored the review, it counts even if the backend's list does not contain it.
  for (const { path } of documents.find('reviews', ['timestamp', '>', new Date('2025-06-11')]))
    documents.remove(path);
  // Loading the page anew drops what is held in memory, so the review must have reached the
  // device's storage before.
  await awaitStored(page);
  await page.goto('/challenge');
  // The streak shown follows the backend's list, which is down to the 9th and 10th. That the sheet
  // stays away must therefore come from the device's own record.
  await expect(page.getByText('2 Days Streak')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(button(page, 'Do The Review')).toBeHidden();

  await tab(page, 'Profile').click();
  // At 23:58 it is still the day of the review, so the user stays on the profile. Five minutes
  // later a new day has begun, and the app moves to the Challenge tab by itself.
  await comeBack(page, url, '2025-06-11T23:58:00+02:00');
  await page.waitForTimeout(1000);
  await expect(tab(page, 'Profile')).toHaveAttribute('aria-selected', 'true');
  await comeBack(page, url, '2025-06-12T00:03:00+02:00');
  await expect(heading(page, "Do Today's Review")).toBeVisible();
  await expect(tab(page, 'Challenge')).toHaveAttribute('aria-selected', 'true');
});

test('a lowered sheet leaves only its handle within reach', async ({ page, preview }) => {
  await beginInFernhill(page, preview);
  await tab(page, 'Challenge').click();
  // A search by role skips elements that are hidden from screen readers. The way through the text
  // still finds the button when the sheet is lowered, which the focus check needs.
  const review = page.getByText('Do The Review').last().locator('xpath=ancestor::button');
  // Tries to focus the button and reports whether it worked. An element that is out of reach for
  // the keyboard leaves the focus where it was.
  const canFocus = () =>
    review.evaluate((element) => {
      element.focus();
      return document.activeElement === element;
    });
  await expect(button(page, 'Do The Review')).toBeInViewport();
  expect(await canFocus()).toBe(true);
  // This point lies near the top of the screen, outside the sheet, and a press there lowers it.
  await page.mouse.click(195, 60);
  await expect(button(page, 'Do The Review')).toBeHidden();
  expect(await canFocus()).toBe(false);
  await button(page, 'Open').press('Enter');
  await expect(button(page, 'Do The Review')).toBeInViewport();
  await expect(button(page, 'Open')).toBeHidden();
});

test('a review that was answered on another device is not asked for again', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  // Writes a review straight to the backend, at nine in the morning of that day. Mia's own
  // document stays as it is, so the app can learn of the review just from the list.
  const reviewElsewhere = (day: string) =>
    documents.set(`reviews/${day}`, {
      uid: 'u1',
      habit: 'lightsOff',
      review: 0,
      timestamp: new Date(`2025-06-${day}T09:00:00+02:00`),
    });
  await beginInFernhill(page, preview);
  await tab(page, 'Challenge').click();
  await expect(button(page, 'Do The Review')).toBeVisible();

  await awaitStored(page);
  // The device has stored a state without this review. After the reload the app must not rely on
  // that state alone, but has to take in the newer list.
  reviewElsewhere('11');
  await page.reload();
  await expect(page.getByText('3 Days Streak')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(button(page, 'Do The Review')).toBeHidden();

  await comeBack(page, url, '2025-06-12T10:00:00+02:00');
  await expect(button(page, 'Do The Review')).toBeVisible();
  reviewElsewhere('12');
  await comeBack(page, url, '2025-06-12T11:00:00+02:00');
  await expect(button(page, 'Do The Review')).toBeHidden();

  await comeBack(page, url, '2025-06-13T10:00:00+02:00');
  // Here the review has already begun when the other one arrives. The question then stays open, as
  // the visible timer shows at the end.
  await button(page, 'Do The Review').click();
  reviewElsewhere('13');
  await comeBack(page, url, '2025-06-13T11:00:00+02:00');
  await page.waitForTimeout(1000);
  await expect(page.getByRole('timer')).toBeVisible();
});

test('a review around midnight does not replace the next day’s', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  await beginInFernhill(page, preview, { rewards: { review: 0 }, changes: { 'users/u1': { offset: {} } } });
  await tab(page, 'Challenge').click();
  await sayNo(page);
  await reachReward(page);
  // The user leaves the app while it loads the reviews again, and comes back the next day.
  await control(url, 'fail', { path: 'reviews', delay: 2000, times: 3 });
  await button(page, 'Close').click();
  await comeBack(page, url, '2025-06-12T23:59:00+02:00');
  await expect(button(page, 'Do The Review')).toBeVisible();

  // The app sends the review before midnight, and gets the answer after it.
  await control(url, 'fail', { path: '/tasks/dailyReview', delay: 1500 });
  await sayNo(page);
  await page.clock.setSystemTime('2025-06-13T00:01:00+02:00');
  await reachReward(page);
  // The cloud's clock follows after the answer, so for the backend the review still belongs to the
  // 12th. Closing the reward then has to bring up the question for the 13th, and the count is 2,
  // for the 11th and 12th.
  await control(url, 'clock', { now: '2025-06-13T00:01:00+02:00' });
  await button(page, 'Close').click();
  await expect(button(page, 'Do The Review')).toBeVisible();
  expect(documents.get('users/u1')).toMatchObject({ lightsOff: { count: 2 } });
});

test('a review that was left open overnight begins with one press', async ({ page, preview }) => {
  await beginInFernhill(page, preview);
  await tab(page, 'Challenge').click();
  await expect(button(page, 'Do The Review')).toBeVisible();
  // The page is not hidden in between, so no return to the app announces the new day. The press
  // itself may be the first moment at which the app can notice it.
  await page.clock.setSystemTime('2025-06-12T08:00:00+02:00');
  await button(page, 'Do The Review').click();
  // Gives the app time to notice the new day.
  await page.waitForTimeout(1000);
  await expect(page.getByRole('timer')).toBeVisible();
  // The cloud has to reach the 12th before the answer is sent, or it would date the review to the
  // 11th. With no review on the 11th, the streak begins again at 1.
  await control(preview.cloud.url, 'clock', { now: '2025-06-12T08:00:00+02:00' });
  await page.clock.runFor(6000);
  await button(page, 'No').click();
  await reachReward(page, ['Got It']);
  await button(page, 'Close').click();
  await expect(page.getByText('1 Day Streak')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(button(page, 'Do The Review')).toBeHidden();
  await expect(page.getByRole('timer')).toBeHidden();
});

test('days go on as usual after the clock was ahead', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  await beginInFernhill(page, preview);
  await turnTo(page, 'hidden');
  // Just the device's clock jumps ahead to the 14th, while the cloud stays on the 11th. What the
  // app loads and stores now is dated in the future.
  await page.clock.setSystemTime('2025-06-14T10:00:00+02:00');
  await turnTo(page, 'visible');
  await tab(page, 'Community').click();
  await expect(page.getByText('Blue Foxes').last()).toBeVisible();
  await tab(page, 'Challenge').click();
  await sayNo(page);
  await reachReward(page, ['Got It']);
  await button(page, 'Close').click();

  await comeBack(page, url, '2025-06-12T10:00:00+02:00');
  await expect(button(page, 'Do The Review')).toBeVisible();
  // Gives the device time to store the records.
  await page.waitForTimeout(1500);
  // Back on the 12th, a record from the 14th could pass for fresh for two days. The new name shows
  // up if the app loads the team again all the same.
  documents.update('groups/g-team1', { name: 'Green Foxes' });
  await page.goto('/community');
  await expect(page.getByText('Green Foxes').last()).toBeVisible();
});

test.describe('in the air', () => {
  // The test changes the zone while the page runs, which the context's fixed setting does not
  // allow. It uses a DevTools session for this, which works in Chromium alone.
  test.use({ timezoneId: undefined });

  test('a date that comes twice has two reviews', async ({ page, preview }) => {
    const { documents, url } = preview.cloud;
    const device = await page.context().newCDPSession(page);
    const land = (timezoneId: string) => device.send('Emulation.setTimezoneOverride', { timezoneId });
    await land('Pacific/Auckland');
    await beginInFernhill(page, preview);
    await tab(page, 'Challenge').click();
    await sayNo(page);
    await reachReward(page);
    await button(page, 'Close').click();
    await expect.poll(() => documents.get('users/u1')).toMatchObject({ timeZone: 720 });

    // The start, 10:00 in Berlin, is 20:00 on the 11th in Auckland. The next time is 22 hours
    // later, yet in Honolulu it is 20:00 on the 11th again. The offsets are stored in minutes: 12
    // hours are 720, and minus 10 hours are -600.
    await land('Pacific/Honolulu');
    await comeBack(page, url, '2025-06-11T20:00:00-10:00');
    await expect(button(page, 'Do The Review')).toBeVisible();
    await expect.poll(() => documents.get('users/u1')).toMatchObject({ timeZone: -600 });
    await sayNo(page);
    await reachReward(page);
    expect(documents.find('reviews', ['timestamp', '>', new Date('2025-06-11')])).toHaveLength(2);
    await button(page, 'Close').click();
    await page.waitForTimeout(1500);
    await page.reload();
    // Four reviews are stored by now, but they fall on three dates, so the streak is 3.
    await expect(page.getByText('3 Days Streak')).toBeVisible();
    await page.waitForTimeout(1000);
    await expect(button(page, 'Do The Review')).toBeHidden();
  });
});

test('a new challenge is introduced before its first review', async ({ page, preview }) => {
  await beginInFernhill(page, preview, {
    reviewed: [],
    changes: { 'groups/g-main': { theme: { id: 'quenda' } } },
  });
  await tab(page, 'Challenge').click();
  await expect(heading(page, '“Lights Off” Challenge')).toBeVisible();
  await button(page, 'Start Challenge').click();
  await expect(heading(page, 'Lights Off')).toBeVisible();
  await button(page, 'Next').click();
  await expect(page.getByText('Screens')).toBeVisible();
  await button(page, 'Next').click();
  await button(page, 'Skip').click();
  await expect(heading(page, 'What do you expect from this challenge?')).toBeVisible();
  await button(page, 'Yes').click();
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Daily Reward!');
  await modal.getByRole('button', { name: 'Plant' }).click();
  await expect(page.getByRole('tab', { name: 'Forest', selected: true })).toBeVisible();
  // The browser's Back must not reopen the introduction.
  await page.goBack();
  await tab(page, 'Challenge').click();
  // The answer to the question in the introduction counts as the first review, which makes a
  // streak of 1 and keeps the daily sheet away.
  await expect(page.getByText('1 Day Streak')).toBeVisible();
  await expect(button(page, 'Start Challenge')).toBeHidden();
});

test('a new challenge begins without the content service, too', async ({ page, preview }) => {
  // The content has to be cut off before the app starts, or it could have the challenge already.
  // Without it the name in the heading is empty, and Start Challenge leads straight to the
  // question.
  await cutOff(page, /api\/challenges/);
  await beginInFernhill(page, preview, { reviewed: [] });
  await tab(page, 'Challenge').click();
  await expect(heading(page, '“” Challenge')).toBeVisible();
  await button(page, 'Start Challenge').click();
  await button(page, 'Yes').click();
  await expect(page.getByRole('dialog')).toContainText('Daily Reward!');
});
