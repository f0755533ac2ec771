/*
 * Reads articles from the feed or by a link, and checks the reward in seedlings up to its claim at
 * the backend. The time away from the app decides: in these tests 2 seconds earn nothing and 6
 * seconds earn the reward. Helpers therefore hide the page, move its clock and show it again,
 * while real time has as little influence as possible. The local cloud tells through sentTo which
 * claims arrived, and control or cutOff makes them late or lets them fail, so that claims are also
 * followed across reloads.
 */
import { isDeepStrictEqual } from 'node:util';
import type { Locator, Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import { beginInFernhill, rewardOf } from './fernhill';
import {
  awaitStored,
  control,
  cutOff,
  expect,
  holdBack,
  openLink,
  sentTo,
  stopClock,
  test,
  turnTo,
} from './journey';

test.use({ timezoneId: 'Europe/Berlin' });

/**
 * Makes an article as the feed's backend holds it. The fields of "more" come last and so replace
 * the defaults, as publishedAt does for the draft.
 */
const article = (title: string, description: string, more: object = {}) => ({
  title,
  description,
  type: 'article',
  readingTime: 2,
  liveDate: String(Date.parse('2025-06-10T08:00:00+02:00')),
  publishedAt: '2025-06-10T06:00:00Z',
  visibility: [{ groupId: 'everyone' }],
  ...more,
});

/** Signs Mia in at Fernhill, with articles to read and today's review done. */
const beginReading = (page: Page, preview: Preview, more: object = {}) =>
  beginInFernhill(page, preview, {
    reviewed: ['09', '10', '11'],
    changes: { 'users/u1': { offset: { seedlings: 0 } } },
    articles: {
      12: article('Why Moss Matters', 'A short read on moss', {
        url: `${preview.cloud.url}/articles/moss`,
        seedlingReward: rewardOf(2),
      }),
      13: article('Quiet Rivers', 'Where water rests', { url: `${preview.cloud.url}/articles/rivers` }),
      14: article('Draft', 'Not yet', { publishedAt: null }),
      ...more,
    },
  });

/** Leaves the app for some seconds. */
async function leaveFor(page: Page, seconds: number) {
  await turnTo(page, 'hidden');
  // This also fires the timers that fall due while the page is hidden.
  await page.clock.runFor(seconds * 1000);
  await turnTo(page, 'visible');
}

/** The same on a phone, where the app stands still during that time. */
async function sleepFor(page: Page, seconds: number) {
  await turnTo(page, 'hidden');
  // Moves the time without firing timers, so the app can notice the absence only by comparing
  // times once it is visible again.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + seconds * 1000);
  await turnTo(page, 'visible');
}

/** The address of the page that opens in a new tab. */
async function opened(page: Page, press: () => Promise<unknown>) {
  // The wait comes first in the list and so starts before the press; a tab that opens at once
  // would otherwise be missed.
  const [other] = await Promise.all([page.waitForEvent('popup'), press()]);
  return other.url();
}

/** Opens an article in a new tab and comes back after some seconds, however slow the machine is. Returns its address. */
async function readFor(page: Page, seconds: number, press: () => Promise<unknown>) {
  // With the clock stopped first, the real time that the new tab takes to open does not count as
  // reading. It has to resume at the end, or timers in the page would stand still afterwards.
  await stopClock(page);
  const address = await opened(page, press);
  await leaveFor(page, seconds);
  await page.clock.resume();
  return address;
}

/** Opens an article by its link. It opens by itself later, so time passes only until its button shows. */
async function follow(page: Page, link: string, title: string) {
  const target = page.getByRole('dialog').getByRole('button', { name: title });
  await stopClock(page);
  await page.goto(link);
  // Each try moves the page's clock by 50 ms, with 20 ms of real time between tries. So little
  // page time has passed when the button shows, even if loading took long.
  const isThere = async () => {
    await page.clock.runFor(50);
    return target.isVisible();
  };
  await expect.poll(isThere, { intervals: [20] }).toBe(true);
  // Until then, the modal is still opening.
  await page.clock.runFor(1000);
  // The clock still stands at this point. Callers let it go on, through readFor or by resuming it
  // themselves.
  return target;
}

/** Presses twice in a row, on a slow device that handles the second press late. */
const pressTwice = (target: Locator) =>
  target.evaluate(async (element) => {
    // Both events are made at once, so their times are almost equal although the second is
    // dispatched 600 ms after the first. Code that compared the moments of handling would take
    // them for two separate presses.
    const presses = [1, 2].map(() => new MouseEvent('click', { bubbles: true }));
    // While the journey sets the clock, an event gets its time when it is first asked for it.
    if (presses.some(({ timeStamp }) => !timeStamp)) throw new Error('A press has no time');
    for (const press of presses) {
      element.dispatchEvent(press);
      await new Promise((resolve) => setTimeout(resolve, 600));
    }
  });

const card = (page: Page, title: string) => page.getByRole('button', { name: title });

test('reading earns seedlings', async ({ page, preview }) => {
  const { url } = preview.cloud;
  await beginReading(page, preview);
  await expect(page.getByRole('heading', { name: 'Hey, Mia 🌱' })).toBeVisible();
  // The texts must match the whole list in order and number. This also proves that the draft,
  // which has no publishing date, stays out of the feed.
  await expect(page.getByRole('heading', { level: 2 }).or(page.getByRole('button'))).toHaveText([
    'Recommended',
    /^App Tutorial.*Quick intro to the app •\s2\smins.*Video$/,
    'News',
    /^Why Moss Matters.*A short read on moss •\s2\smins.*Article.*Earn 2 Seedlings$/,
    /^Quiet Rivers.*Where water rests •\s2\smins.*Article$/,
  ]);
  const moss = card(page, 'Why Moss Matters');
  const claims = () => sentTo(url, '/tasks/contentReward');

  expect(await readFor(page, 2, () => moss.click())).toBe(`${url}/articles/moss`);
  // Time that passes in the app after the return must not be added to the 2 seconds of reading.
  await page.clock.runFor(6000);
  expect(await claims()).toEqual([]);
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(moss).toContainText('Earn 2 Seedlings');

  // A double press must open one page only.
  const pages = page.context().pages().length;
  await opened(page, () => pressTwice(moss));
  // The timers stand still here, so the reward must not depend on one that runs out during the
  // absence.
  await sleepFor(page, 6);
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Knowledge Reward');
  expect(page.context().pages()).toHaveLength(pages + 1);
  await expect(modal).toContainText('2 Seedlings');
  await expect(modal).toContainText('Awesome! You earned 2 Seedlings for learning about sustainability.');
  expect(await claims()).toEqual([{ contentId: 'article_12', customerId: 'c1' }]);
  const press = { event: 'click_feed_item', parameters: { type: 'article', heading: 'Why Moss Matters' } };
  const events = await sentTo(url, '/browser-services/analytics');
  // Two events for three presses: one for the short visit, and one for the double press.
  expect(events.filter((event) => isDeepStrictEqual(event, press))).toHaveLength(2);
  await modal.getByRole('button', { name: 'Great' }).click();
  await expect(modal).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(moss).toContainText('2 Seedlings Earned');
});

test('reading earns seedlings when the phone ends the app meanwhile', async ({ page, preview }) => {
  await beginReading(page, preview);
  await opened(page, () => card(page, 'Why Moss Matters').click());
  await turnTo(page, 'hidden');
  // The time moves on while the page is hidden, and the reload follows without a return. The new
  // start must know from storage when the reading began.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 6000);
  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('2 Seedlings');
  // The reward counts as given once it was shown, so this start must show it as earned and send no
  // second claim.
  await page.reload();
  await expect(card(page, 'Why Moss Matters')).toContainText('2 Seedlings Earned');
  expect(await sentTo(preview.cloud.url, '/tasks/contentReward')).toHaveLength(1);
});

test('reading earns seedlings even if they can only be claimed after the next start', async ({
  page,
  preview,
}) => {
  await beginReading(page, preview);
  const claims = /contentReward/;
  await cutOff(page, claims);
  // Waits from before the reading on, so that the reload cannot come before the claim was tried.
  const request = page.waitForRequest(claims);
  await readFor(page, 6, () => card(page, 'Why Moss Matters').click());
  await request;
  await page.reload();
  // The new start tries the stored claim again and fails too, as the route is still cut off.
  await expect(page.getByRole('alert')).toHaveText('Oops, your internet seems down. Try to reconnect?');
  await page.unroute(claims);
  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('2 Seedlings');
  await page.reload();
  await expect(card(page, 'Why Moss Matters')).toContainText('2 Seedlings Earned');
  // The attempts that were cut off never reached the backend, so it knows of one claim.
  expect(await sentTo(preview.cloud.url, '/tasks/contentReward')).toHaveLength(1);
});

test('a reward that the backend could not give is given at the next start', async ({ page, preview }) => {
  await beginReading(page, preview);
  // Unlike a lost connection, this is an answer from the backend. The claim has to outlive it all
  // the same.
  await control(preview.cloud.url, 'fail', { path: '/tasks/contentReward', status: 500 });
  await readFor(page, 6, () => card(page, 'Why Moss Matters').click());
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('2 Seedlings');
});

test('the feed is loaded again at each return, and stays without a connection', async ({ page, preview }) => {
  await beginReading(page, preview);
  const { state, stop } = preview.cloud;
  await expect(card(page, 'Quiet Rivers')).toBeVisible();
  // Adds an article to the backend while the app is running, so the page can show it only after
  // loading the feed again.
  const publish = (id: number, title: string) =>
    state.content.articles?.push({ id, attributes: article(title, 'Just in') });

  publish(15, 'Tall Trees');
  await leaveFor(page, 1);
  await expect(card(page, 'Tall Trees')).toBeVisible();
  publish(16, 'Deep Lakes');
  await page.getByRole('tab', { name: 'Profile' }).click();
  // The second kind of return: the page stays visible, and the user is on another tab for 61
  // seconds.
  await page.clock.runFor(61_000);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(card(page, 'Deep Lakes')).toBeVisible();

  // The feed must have been stored before the backend stops, since the reload has no other source
  // for it.
  await awaitStored(page);
  await stop();
  await page.reload();
  await expect(card(page, 'Deep Lakes')).toBeVisible();
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Recommended', 'News']);
  await readFor(page, 6, () => card(page, 'Why Moss Matters').click());
  await expect(page.getByRole('alert')).toHaveText('Oops, your internet seems down. Try to reconnect?');
});

test('a link opens an article', async ({ page, preview }) => {
  const { url } = preview.cloud;
  await beginReading(page, preview);
  const modal = page.getByRole('dialog');
  const claims = () => sentTo(url, '/tasks/contentReward');

  const moss = await follow(page, '/article/12', 'Why Moss Matters');
  await expect(moss).toContainText('Earn 2 Seedlings');
  await expect(modal).toContainText('Redirecting to article...');
  const request = modal.getByText('Please return to the app once finished to claim your reward.');
  await expect(request).toBeVisible();
  // Stops the clock again, so that the slow steps up to the return do not add to the 2 seconds.
  await stopClock(page);
  expect(await opened(page, () => moss.click())).toBe(`${url}/articles/moss`);
  await page.clock.runFor(100);
  await expect(modal.getByRole('progressbar')).toBeVisible();
  await expect(request).toBeHidden();
  await leaveFor(page, 2);
  await page.clock.resume();
  // After too short a visit the modal closes without a reward, and the 6 seconds that follow in
  // the app must not bring one.
  await expect(modal).toBeHidden();
  await page.clock.runFor(6000);
  await expect(page.getByRole('alert')).toBeHidden();
  expect(await claims()).toEqual([]);

  await page.goto('/article/12');
  await expect(request).toBeVisible();
  // Nobody presses this time: the article opens by itself within 5 seconds of page time.
  const [other] = await Promise.all([page.waitForEvent('popup'), page.clock.runFor(5000)]);
  expect(other.url()).toBe(`${url}/articles/moss`);
  await leaveFor(page, 6);
  await expect(modal).toContainText('Knowledge Reward');
  await expect(modal).toContainText('2 Seedlings');
  // The reward has to take the place of the article's modal, not lie on top of it.
  await expect(modal).toHaveCount(1);
  await modal.getByRole('button', { name: 'Great' }).click();
  await expect(modal).toBeHidden();

  // The reward is already earned, so the link opens the article without showing a modal first, and
  // another 6 seconds of reading add no claim.
  expect(await opened(page, () => page.goto('/article/12'))).toBe(`${url}/articles/moss`);
  await expect(modal).toBeHidden();
  await leaveFor(page, 6);
  await expect(modal).toBeHidden();
  expect(await claims()).toHaveLength(1);

  // This article is gone.
  await control(url, 'fail', { path: '/api/articles', delay: 1000, times: 2 });
  // The delayed answers leave time to see the progress bar before the modal closes without an
  // error.
  await page.goto('/article/99');
  await expect(modal.getByRole('progressbar')).toBeVisible();
  await expect(modal).toBeHidden();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a reward appears even if the article’s modal was closed, and a failed claim shows an error', async ({
  page,
  preview,
}) => {
  const { url } = preview.cloud;
  await beginReading(page, preview);
  const modal = page.getByRole('dialog');
  const read = async () => {
    const moss = await follow(page, '/article/12', 'Why Moss Matters');
    await readFor(page, 6, () => moss.click());
  };
  await control(url, 'fail', { path: '/tasks/contentReward', status: 500 });
  await read();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect(modal).toBeHidden();

  // Keeps the claim from being answered until letThrough is called, so the user can close the
  // modal and go elsewhere in between.
  const letThrough = await holdBack(page, '/tasks/contentReward');
  await read();
  // Clicks near the button's corner, as Playwright would otherwise aim at its centre.
  await modal.getByRole('button', { name: 'Close' }).click({ position: { x: 9, y: 9 } });
  await openLink(page, '/developer');
  await expect(page.getByRole('button', { name: 'Main App' })).toBeVisible();
  letThrough();
  await expect(modal).toContainText('2 Seedlings');
  await modal.getByRole('button', { name: 'Great' }).click();
  await expect(modal).toBeHidden();
  // The reward appeared over another page, and closing it must leave the user there.
  await expect(page.getByRole('button', { name: 'Main App' })).toBeVisible();
});

test('a link that arrives while the user reads an article costs no reward', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const trees = article('Tall Trees', 'Up', { url: `${url}/articles/trees`, seedlingReward: rewardOf(1) });
  await beginReading(page, preview, { 15: trees });
  const modal = page.getByRole('dialog');
  const great = modal.getByRole('button', { name: 'Great' });
  await page.goto('/article/12');
  await opened(page, () => modal.getByRole('button', { name: 'Why Moss Matters' }).click());
  await turnTo(page, 'hidden');
  await page.clock.runFor(6000);
  // Phones first give the link to the app, and then tell it that the user is back.
  await openLink(page, '/article/15');
  // The second article's modal is open before the app knows that the user is back from the first,
  // whose reading time must not get lost.
  await expect(modal).toContainText('Tall Trees');
  await turnTo(page, 'visible');
  // Two dialogs can be open now, and the reward is the last one.
  await expect(modal.last()).toContainText('2 Seedlings');

  await Promise.all([page.waitForEvent('popup'), page.clock.runFor(5000)]);
  await leaveFor(page, 6);
  await expect.poll(() => sentTo(url, '/tasks/contentReward')).toHaveLength(2);
  // Both rewards are claimed, but they show one after the other: the 1 seedling of "Tall Trees"
  // waits until the 2 of the first article are confirmed.
  await expect(modal).toContainText('2 Seedlings');
  await great.click();
  await expect(modal).toContainText('1 Seedling');
  await great.click();
  await expect(modal).toBeHidden();
});

for (const [id, title, delay] of [
  [12, 'Why Moss Matters', 1000],
  // An article without a reward opens as soon as it has loaded, so it must load late enough.
  [13, 'Quiet Rivers', 6000],
] as const)
  test(`a browser that refuses to open ${title} by itself opens it at a press`, async ({
    playwright,
    preview,
  }) => {
    const { url } = preview.cloud;
    // Playwright starts Chromium with its popup blocking turned off. Leaving out that argument
    // makes the browser refuse windows that no press has asked for.
    const browser = await playwright.chromium.launch({ ignoreDefaultArgs: ['--disable-popup-blocking'] });
    const page = await browser.newPage();
    await beginReading(page, preview);
    // For the browser, each call of Playwright into the page counts as a press, and allows new windows for 5 seconds.
    await control(url, 'fail', { path: '/api/articles', delay, times: 2 });
    await page.goto(`/article/${id}`);
    // Waits in real time without a call into the page, which would count as a press. "Quiet
    // Rivers" arrives after 6 seconds, when the 5 allowed ones are over, and before these 7.5 end.
    await page.waitForTimeout(7500);
    const modal = page.getByRole('dialog');
    await expect(modal.getByRole('button', { name: title })).toBeVisible();
    // After the refusal the modal must offer its button again instead of seeming to open the
    // article.
    await expect(modal.getByRole('progressbar')).toBeHidden();
    await opened(page, () => modal.getByRole('button', { name: title }).click());
    await browser.close();
  });
