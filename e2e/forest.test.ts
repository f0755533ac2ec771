import type { Page } from '@playwright/test';
import { arriveAt, beginInForest } from './forest-world';
import {
  button,
  control,
  expect,
  holdBack,
  loseAnswer,
  pressAgain,
  sentTo,
  stopClock,
  test,
} from './journey';

test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

const PLANTING = '/tasks/plantTrees';
const HINT = 'Click on tree to see how much it has grown!';
const OLD = '3 trees planted on 2 May 2025 in Madagascar';
const NEW = '2 trees planted on 11 June 2025 in Madagascar';

/** Closes the uppermost sheet. Before that, it waits until the last closed one has disappeared. */
async function goBack(page: Page) {
  await expect(button(page, 'Back')).toHaveCount(1);
  await button(page, 'Back').click();
}

/** Opens the planting sheet of the first project. */
async function goPlanting(page: Page) {
  await button(page, 'Plant').first().click();
  await expect(
    page.getByRole('heading', { name: 'How many trees do you want to plant in Madagascar?' }),
  ).toBeVisible();
}

test('two trees are planted, looked at, and still there without a connection', async ({ page, preview }) => {
  const { url } = preview.cloud;
  const modal = page.getByRole('dialog');
  await beginInForest(page, preview);

  await test.step('the projects', async () => {
    await expect(button(page, 'Madagascar - 3')).toBeVisible();
    for (const tab of ['Projects', 'My Forest', 'FAQs'])
      await expect(page.getByRole('tab', { name: tab })).toBeVisible();
    await expect(page.getByRole('heading', { name: 'About Our Projects' })).toBeVisible();
    await expect(page.getByText(/Spend 10 seedlings to plant one tree\.$/).first()).toBeVisible();
    for (const text of ['Grow Mangroves In Madagascar', '1204 Planted trees', '3 Trees planted by you'])
      await expect(page.getByText(text).first()).toBeVisible();
  });

  await test.step('planting', async () => {
    const slider = page.getByRole('slider');
    await goPlanting(page);
    await expect(button(page, OLD)).toBeVisible();
    await expect(page.getByText('= 2')).toBeVisible();
    await expect(slider).toHaveAttribute('aria-valuenow', '20');
    await expect(slider).toHaveAttribute('aria-valuemax', '20');
    await slider.press('ArrowLeft');
    await slider.press('ArrowLeft');
    await expect(button(page, 'Plant')).toBeDisabled();
    await slider.press('ArrowRight');
    await slider.press('ArrowRight');
    await slider.press('Home');
    await expect(slider).toHaveAttribute('aria-valuenow', '0');
    await slider.press('End');
    await expect(slider).toHaveAttribute('aria-valuenow', '20');
    await button(page, 'Plant').click();
    await expect(modal).toContainText('Awesome!');
    await expect(modal).toContainText("You've planted 2 🌳 in Madagascar");
    await expect(modal).toContainText(/will remove 25 kg\s+of CO2 this year!/);
    await expect(page.getByText(HINT)).toHaveCount(0);
    expect(await sentTo(url, PLANTING)).toEqual([{ project: 'MADAGASCAR', amount: 20 }]);
    await modal.getByRole('button', { name: 'Close' }).click();
  });

  await test.step('what has grown', async () => {
    await expect(page.getByText(HINT)).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Your forest in Madagascar' })).toBeVisible();
    for (const text of ['5', '62.5 kg CO2'])
      await expect(page.getByText(text, { exact: true }).first()).toBeVisible();
    await button(page, NEW).click();
    await expect(
      page.getByText('These 2 trees were planted today and are happily growing in your Madagascar forest.'),
    ).toBeVisible();
    // Presses the map beside the trees.
    await page.getByRole('region', { name: 'Map' }).click({ position: { x: 20, y: 60 } });
    await expect(page.getByText(/were planted today/)).toHaveCount(0);
  });

  await test.step('too few seedlings', async () => {
    await button(page, 'Plant').click();
    await expect(modal).toContainText('You Don’t Have Enough Seedlings To Plant');
    await expect(modal).toContainText(
      'To plant one tree you need to collect 10 seedlings. For now you still have to earn 5 more seedlings.',
    );
    await modal.getByRole('button', { name: 'Close' }).click();
    await goBack(page);
    await expect(page.getByRole('heading', { name: 'About Our Projects' })).toBeVisible();
  });

  await test.step('the summary', async () => {
    await page.getByRole('tab', { name: 'My Forest' }).click();
    await expect(page.getByRole('heading', { name: 'Mia’s Forest Summary' })).toBeVisible();
    await expect(page.getByText('5 trees in Madagascar · 62.5 kg')).toBeVisible();
    await expect(page.getByRole('button', { name: /^Visit/ })).toHaveCount(8);
  });

  await test.step('without a connection', async () => {
    await preview.cloud.stop();
    await page.reload();
    await button(page, 'Madagascar - 5').click();
    await expect(button(page, NEW)).toBeVisible();
    await expect(button(page, OLD)).toBeVisible();
    await expect(page.getByText(HINT)).toHaveCount(0);
  });
});

test('a film plays in a browser that plays no streams by itself', async ({ page, preview }) => {
  await page.addInitScript(() => {
    HTMLMediaElement.prototype.canPlayType = () => '';
  });
  await page.route(/\/hls-/, (route) => route.abort(), { times: 1 });
  await beginInForest(page, preview);
  await button(page, 'Play').first().click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await button(page, 'Try again').click();
  const moment = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(moment).toBeGreaterThan(0.5);
});

test('a planting that fails says so and can be tried again', async ({ page, preview, context }) => {
  await beginInForest(page, preview);
  await goPlanting(page);
  await control(preview.cloud.url, 'fail', { path: PLANTING, status: 500 });
  await button(page, 'Plant').click();
  await expect(page.getByText('Oops, something went wrong.')).toBeVisible();
  await expect(page.getByText('= 2')).toBeVisible();
  await expect(button(page, 'Plant')).toBeEnabled();
  await context.setOffline(true);
  await pressAgain(page, 'Plant');
  await expect(page.getByText('Oops, your internet seems down. Try to reconnect?')).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Plant')).toBeEnabled();
  await pressAgain(page, 'Plant');
  await expect(page.getByRole('dialog')).toContainText("You've planted 2 🌳 in Madagascar");
});

test('trees from another device appear on the map at once, and a lost answer plants nothing twice', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  await beginInForest(page, preview);
  await button(page, 'Madagascar - 3').click();
  await expect(button(page, OLD)).toBeVisible();
  documents.set('seedlings/p2', { ...documents.get('seedlings/p1'), id: 'p2', amount: -10 });
  documents.update('users/u1', { 'offset.MADAGASCAR': 4 });
  await expect(button(page, '1 tree planted on 2 May 2025 in Madagascar')).toBeVisible();

  await button(page, 'Plant').click();
  await expect(page.getByText('= 2')).toBeVisible();
  await page.getByRole('slider').press('ArrowLeft');
  await loseAnswer(page, PLANTING);
  await button(page, 'Plant').click();
  await expect(page.getByRole('dialog')).toContainText("You've planted 1 🌳 in Madagascar");
  expect(await sentTo(preview.cloud.url, PLANTING)).toHaveLength(1);
});

test('the map always shows the project of the open sheet', async ({ page, preview }) => {
  const modal = page.getByRole('dialog');
  const projects = page.getByRole('heading', { name: 'About Our Projects' });
  await beginInForest(page, preview);
  await goPlanting(page);
  await arriveAt(button(page, OLD));
  await button(page, OLD).click();
  await expect(page.getByText(/happily growing/)).toBeVisible();
  // Kenya is outside the visible part of the map, but the keyboard reaches it.
  await button(page, 'Kenya - 0').press('Enter');
  await expect(page.getByRole('heading', { name: 'Your forest in Kenya' })).toBeVisible();
  await expect(button(page, OLD)).toHaveCount(0);
  await goBack(page);
  await expect(page.getByText(/happily growing/)).toBeVisible();
  await expect(button(page, OLD)).toBeVisible();
  await goBack(page);
  await goBack(page);
  await expect(projects).toBeVisible();
  await expect(button(page, 'Madagascar - 3')).toBeVisible();

  // Waits until the last sheet has disappeared.
  await expect(button(page, 'Back')).toHaveCount(0);
  await page.goForward();
  await expect(button(page, OLD)).toBeVisible();
  await expect(button(page, 'Plant')).toHaveCount(1);
  await button(page, 'Plant').click();
  await modal.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Your forest in Madagascar' })).toBeVisible();
  // The browser's Forward must not show the message about the planting again.
  await page.goForward();
  await page.waitForTimeout(1000);
  await expect(modal).toHaveCount(0);
  await page.goBack();
  await expect(projects).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('the map still shows when sheets are opened in quick succession', async ({ page, preview }) => {
  await beginInForest(page, preview);
  await button(page, 'Learn More').first().click();
  // Presses the button while the sheet is still opening.
  await button(page, 'Plant').and(page.locator(':not([aria-disabled=true])')).press('Enter');
  await expect(page.getByText('= 2')).toBeVisible();
  await button(page, OLD).click();
  await expect(page.getByText(/happily growing/)).toBeVisible();
});

test('a sheet that is closed at once goes, and the one below it stays up', async ({ page, preview }) => {
  await beginInForest(page, preview);
  await goPlanting(page);
  await arriveAt(button(page, OLD));
  // While the clock is paused, nothing moves by itself.
  await stopClock(page);
  await page.clock.runFor(2000);
  await button(page, OLD).click();
  // The sheet is there, but has yet to rise.
  await page.clock.runFor(17);
  await page.getByRole('region', { name: 'Map' }).click({ position: { x: 20, y: 60 } });
  await page.clock.runFor(2000);
  await expect(page.getByRole('slider')).toBeInViewport();
  await expect(page.getByText(/happily growing/)).toHaveCount(0);
});

test('a planting closes its sheet, even if another screen was opened meanwhile', async ({
  page,
  preview,
}) => {
  await beginInForest(page, preview);
  await goPlanting(page);
  const letThrough = await holdBack(page, PLANTING);
  await button(page, 'Plant').click();
  await button(page, 'Learn More').click();
  await expect(page.getByRole('heading', { name: 'About', exact: true })).toBeVisible();
  letThrough();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Your forest in Madagascar' })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'About Our Projects' })).toBeVisible();
});

test('a planting that is under way cannot be started again by closing its sheet and opening it', async ({
  page,
  preview,
}) => {
  await beginInForest(page, preview, { 'users/u1': { offset: { seedlings: 45, MADAGASCAR: 3 } } });
  await goPlanting(page);
  await page.getByRole('slider').press('ArrowLeft');
  const letThrough = await holdBack(page, PLANTING);
  await button(page, 'Plant').click();
  await goBack(page);
  // Waits until the sheet has disappeared.
  await expect(page.getByRole('slider', { includeHidden: true })).toHaveCount(0);
  await goPlanting(page);
  await expect(page.getByText('= 4')).toBeVisible();
  await expect(button(page, 'Plant')).toBeDisabled();
  letThrough();
  await expect(page.getByText('= 1')).toBeVisible();
  await expect(button(page, 'Plant')).toBeEnabled();
});

test('the keyboard focus moves into a sheet that opens, and back when it closes', async ({
  page,
  preview,
}) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  await beginInForest(page, preview);
  await tab('My Forest').click();
  await expect(page.getByRole('heading', { name: 'Mia’s Forest Summary' })).toBeVisible();
  await tab('Projects').click();
  const plant = button(page, 'Plant').first();
  await plant.press('Enter');
  await expect(page.getByText('= 2')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('slider')).toBeFocused();
  await expect(button(page, 'Back')).toHaveCount(1);
  await button(page, 'Back').press('Enter');
  await expect(plant).toBeFocused();

  // The keyboard does not reach the hidden page beside this one.
  await tab('Home').focus();
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Learn More').last()).toBeFocused();
  // It does not reach the screens of other main tabs either.
  await page.getByRole('region', { name: 'Map' }).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: /App Tutorial/, includeHidden: true })).not.toBeFocused();
});

test('three projects take no trees for now', async ({ page, preview }) => {
  await beginInForest(page, preview);
  await expect(page.getByText('Planting in this project is currently not possible.')).toHaveCount(3);
  await expect(button(page, 'Plant').and(page.locator(':disabled, [aria-disabled=true]'))).toHaveCount(3);
  await expect(button(page, 'Learn More')).toHaveCount(8);
});

test('the sheet stays where it was dragged when another of its tabs opens', async ({ page, preview }) => {
  await beginInForest(page, preview);
  const tab = page.getByRole('tab', { name: 'My Forest' });
  const top = async () => (await tab.boundingBox())!.y;
  await expect.poll(top).toBe(516);
  await page.mouse.move(195, 490);
  await page.mouse.down();
  await page.mouse.move(195, 120, { steps: 10 });
  await page.mouse.up();
  await expect.poll(top).toBe(48);
  await tab.click();
  await expect(page.getByRole('heading', { name: 'Mia’s Forest Summary' })).toBeVisible();
  // If the sheet were to fall, it would have begun by now.
  await page.waitForTimeout(500);
  expect(await top()).toBe(48);
});

test('a mouse that drags a sheet presses nothing in it', async ({ page, preview }) => {
  await beginInForest(page, preview);
  await goPlanting(page);
  await button(page, 'Plant').hover();
  await page.mouse.down();
  const { x, y } = (await button(page, 'Plant').boundingBox())!;
  await page.mouse.move(x + 80, y + 45, { steps: 5 });
  await page.mouse.up();
  await page.waitForTimeout(500);
  expect(await sentTo(preview.cloud.url, PLANTING)).toEqual([]);
  await button(page, 'Plant').click();
  await expect(page.getByRole('dialog')).toContainText('Awesome!');
});

test('open sheets stay whole when the phone is turned', async ({ page, preview }) => {
  const [upright, turned] = [
    { width: 390, height: 844 },
    { width: 844, height: 390 },
  ];
  const back = button(page, 'Back');
  const top = async () => (await back.boundingBox())!.y;
  await page.setViewportSize(turned);
  await beginInForest(page, preview);
  await button(page, 'Learn More').first().click();
  await expect(back).toBeVisible();
  await page.setViewportSize(upright);
  await expect.poll(top).toBe(0);
  // The page covers the map, so keys and screen readers do not reach it.
  await expect(page.getByRole('region', { name: 'Map' })).toHaveCount(0);
  await back.click();
  await expect(page.getByRole('region', { name: 'Map' })).toHaveCount(1);

  await page.getByRole('tab', { name: 'My Forest' }).click();
  await button(page, 'Redeem').click();
  const code = page.getByRole('textbox', { name: 'ENTER YOUR CODE' });
  await expect(code).toBeInViewport({ ratio: 1 });
  await page.setViewportSize(turned);
  await expect(code).toBeInViewport({ ratio: 1 });
  await expect.poll(top).toBe(1);
});

test('a browser cannot scroll a page of the forest out of sight', async ({ page, preview }) => {
  await beginInForest(page, preview);
  // Browsers scroll like this when an element gets the keyboard focus.
  await page.getByRole('tab', { name: 'FAQs' }).evaluate((tab) => tab.scrollIntoView({ inline: 'start' }));
  await expect(page.getByRole('tab', { name: 'Projects' })).toBeInViewport({ ratio: 1 });
});
