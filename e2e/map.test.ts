/*
 * Checks the forest's map in situations that easily upset it: double presses, a screen that turns,
 * small screens and failing requests. The tests begin with `beginInForest` and find projects and
 * plantings as buttons by their accessible names. Failures meant for the first load are set up
 * before that call, and those meant for a later load come just before the reload.
 */
import { arriveAt, beginInForest } from './forest-world';
import { awaitStored, control, cutOff, expect, test } from './journey';

const PLANTING = '3 trees planted on 2 May 2025 in Madagascar';

test('a press that is repeated by mistake neither stops the flight nor opens anything else', async ({
  page,
  preview,
}) => {
  await beginInForest(page, preview);
  await page.getByRole('button', { name: 'Madagascar - 3' }).dblclick();
  await expect(page.getByRole('heading', { name: 'Your forest in Madagascar' })).toBeVisible();
  const planting = page.getByRole('button', { name: PLANTING });
  await arriveAt(planting);

  await planting.dblclick();
  await expect(page.getByText(/happily growing/)).toBeVisible();
  // The first press closes the planting's text, and the second must neither open something else
  // nor leave the project.
  await page.getByRole('region', { name: 'Map' }).dblclick({ position: { x: 370, y: 380 } });
  await expect(page.getByText(/happily growing/)).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Your forest in Madagascar' })).toBeVisible();
});

test('a flight of the map also arrives when the screen is turned meanwhile', async ({ page, preview }) => {
  await beginInForest(page, preview);
  await page.getByRole('button', { name: 'Madagascar - 3' }).click();
  // Comes right after the press, without waiting for the flight, so the size changes while the map
  // is still on its way.
  await page.setViewportSize({ width: 844, height: 700 });
  await arriveAt(page.getByRole('button', { name: PLANTING }), 844);
});

test('the map shows every project again after the phone was turned and turned back', async ({
  page,
  preview,
}) => {
  await beginInForest(page, preview);
  const nepal = page.getByRole('button', { name: 'Nepal - 0' });
  await expect(nepal).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 844, height: 390 });
  // Shows that turning the phone really moved the map's content, as the final check would
  // otherwise pass without any change. It also keeps the second turn from coming too early.
  await expect(nepal).not.toBeInViewport();
  await page.setViewportSize({ width: 390, height: 844 });
  for (const pill of await page.getByRole('button', { name: / - \d+$/ }).all())
    await expect(pill).toBeInViewport({ ratio: 1 });
});

test('the map shows stored plantings when requests fail, and loads its script again', async ({
  page,
  preview,
}) => {
  await beginInForest(page, preview);
  await page.getByRole('button', { name: 'Madagascar - 3' }).click();
  await expect(page.getByRole('button', { name: PLANTING })).toBeVisible();
  // After the reload the plantings can't come from the cloud, so they have to be stored before it.
  await awaitStored(page);

  for (const path of ['seedlings', '/api/project-providers'])
    await control(preview.cloud.url, 'fail', { path, status: 500, times: 9 });
  // Fails just the first request for the script. The map can appear after the reload only if the
  // app asks for it a second time.
  await page.route(/drawn-map/, (route) => route.abort(), { times: 1 });
  await page.reload();
  await page.getByRole('tab', { name: 'Forest', exact: true }).click();
  await page.getByRole('button', { name: 'Madagascar - 3' }).click();
  await expect(page.getByRole('button', { name: PLANTING })).toBeVisible();
});

test('the forest opens without the content service, and is complete once that answers', async ({
  page,
  preview,
}) => {
  await cutOff(page, /api\/project-providers/);
  await beginInForest(page, preview);
  await expect(page.getByRole('region', { name: 'Map' })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  // The page isn't reloaded, so the projects appear only if the app asks again by itself.
  await page.unroute(/api\/project-providers/);
  await expect(page.getByRole('button', { name: 'Madagascar - 3' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'About Our Projects' })).toBeVisible();
});

test('a small phone shows the pill of every project whole', async ({ page, preview }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await beginInForest(page, preview);
  const pills = page.getByRole('button', { name: / - \d+$/ });
  // Has to come before `all()`, which doesn't wait and would return whatever pills exist at that
  // moment.
  await expect(pills).toHaveCount(8);
  for (const pill of await pills.all()) {
    const { x, y, width } = (await pill.boundingBox())!;
    // Checks the left and top edges at once; the next line checks the right one. A pill at x = 250
    // may be up to 70 wide.
    expect(Math.min(x, y)).toBeGreaterThanOrEqual(0);
    expect(x + width).toBeLessThanOrEqual(320);
  }
});
