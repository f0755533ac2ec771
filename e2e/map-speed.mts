/*
 * Builds the app, serves it with a local cloud, fills one account with plantings and prints frame
 * times while the map is dragged and zoomed. The plantings are stored before the user signs in, so
 * the app finds them at its first load. Haiti, without trees, gives the figures to compare Kenya's
 * with. `measure` starts a frame counter in the page, runs the given movement from outside and
 * then reads the counter back.
 */
import '../scripts/without-settings';
import { chromium, type Page } from '@playwright/test';
import { startPreview } from '../local-cloud/preview';
import { browserPath } from '../scripts/browser';
import { BUILT_APP, buildApp } from '../scripts/build-app';
import { signIn } from './journey';

/**
 * Measures how smoothly the forest's map moves: `node --import tsx e2e/map-speed.mts`. The browser draws without a
 * graphics card, so the figures are those of a slow phone. Run it while nothing else does.
 */

const PLANTINGS = 60;
const TREES = 1000;
const DAY = 24 * 60 * 60 * 1000;
/** Milliseconds. Users notice frames that take longer. */
const LONG = 50;

/** Measures how long each frame takes during `action`, and prints the figures. */
async function measure(page: Page, what: string, action: () => Promise<void>) {
  await page.evaluate(() => {
    const watch = {
      frames: [] as number[],
      last: performance.now(),
      // The browser calls this without a receiver, so it goes through `watch` and not `this`.
      next(now: number) {
        watch.frames.push(now - watch.last);
        watch.last = now;
        requestAnimationFrame(watch.next);
      },
    };
    requestAnimationFrame(watch.next);
    // `window.frames` becomes the very array that `next` fills, so it can be read later. Each
    // measurement puts a new array there, which keeps the figures apart.
    Object.assign(window, watch);
  });
  await action();
  // The first entry runs from the start of the counter to the next frame, which is not a whole
  // frame, so it is left out.
  const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames.slice(1));
  const long = frames.filter((time) => time > LONG).length;
  console.log(
    `${what}: ${frames.length} frames, the longest ${Math.round(Math.max(...frames))} ms, ${long} over ${LONG} ms`,
  );
}

/**
 * Each drag is centred on (195, 200): [-250, 0] goes from (320, 200) to (70, 200). The four drags
 * add up to zero in both directions.
 */
async function pan(page: Page) {
  for (const [x, y] of [
    [-250, 0],
    [250, 120],
    [0, -240],
    [0, 120],
  ] as const) {
    await page.mouse.move(195 - x / 2, 200 - y / 2);
    await page.mouse.down();
    await page.mouse.move(195 + x / 2, 200 + y / 2, { steps: 40 });
    await page.mouse.up();
    await page.waitForTimeout(300);
  }
}

async function zoomOut(page: Page) {
  await page.mouse.move(195, 200);
  for (let turn = 0; turn < 25; turn++) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(50);
  }
}

buildApp();
const preview = await startPreview(BUILT_APP);
const { documents } = preview.cloud;
documents.update('users/oliver', { offset: { seedlings: 12_500, KENYA: TREES } });
for (let index = 0; index < PLANTINGS; index++) {
  const id = `planting${index}`;
  // Spreads the remainder so that the sum is exact: 1000 trees in 60 plantings are 40 with 17 and
  // 20 with 16.
  const trees = Math.floor(TREES / PLANTINGS) + (index < TREES % PLANTINGS ? 1 : 0);
  documents.set(`seedlings/${id}`, {
    id,
    uid: 'oliver',
    amount: -25 * trees,
    cost: 25,
    offsetProject: 'KENYA',
    timestamp: new Date(Date.now() - index * 5 * DAY),
  });
}

const browser = await chromium.launch({
  executablePath: browserPath(),
  args: ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
});
const page = await browser.newPage({ baseURL: preview.appUrl, viewport: { width: 390, height: 844 } });
await signIn(page, preview, 'oliver@birch.example');
await page.getByRole('tab', { name: 'Forest' }).click();

for (const [project, planted] of [
  ['Haiti', 'no tree'],
  ['Kenya', `${TREES} trees`],
] as const) {
  await page.getByRole('button', { name: new RegExp(`^${project}`) }).click();
  // Lets the map finish opening the project, so that this movement doesn't count in the figures.
  await page.waitForTimeout(4000);
  await measure(page, `Panning over ${planted}`, () => pan(page));
  await measure(page, `Zooming out from ${planted}`, () => zoomOut(page));
  await page.getByRole('button', { name: 'Back' }).click();
  await page.waitForTimeout(2000);
}

await browser.close();
await preview.stop();
