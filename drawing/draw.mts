/*
 * Renders the SVG strings in one Chromium page and saves screenshots as PNG files: first the
 * sample world, then the libraries, then the splash pictures. A film is recorded in the same page
 * if its file is absent. The page is shared, so each drawing must be awaited before the next.
 * Paths are relative, so the script must start in the root of the project.
 */
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { browserPath } from '../scripts/browser';
import { CHALLENGE_PICTURES } from './challenge-pictures';
import { FILM, FRAMES_A_SECOND } from './film';
import { FOREST_PICTURES } from './forest-pictures';
import { KIT_PICTURES } from './kit-pictures';
import { LOGOS } from './logos';
import { ONBOARDING_PICTURES } from './onboarding-pictures';
import { REWARD_PICTURES } from './reward-pictures';
import { PICTURES } from './sample-pictures';

/** Makes PNG files from the drawings. The drawings are SVG, which phones cannot show. */

const SAMPLE_WORLD = 'local-cloud/sample/art';
const ONBOARDING = 'libs/mobile/feature-onboarding';
/** What the app itself shows, by the library that shows it. */
const LIBRARIES = {
  'libs/mobile/ui-kit': KIT_PICTURES,
  [ONBOARDING]: ONBOARDING_PICTURES,
  'libs/mobile/feature-challenge': { ...REWARD_PICTURES, ...CHALLENGE_PICTURES },
  'libs/mobile/feature-forest': FOREST_PICTURES,
};
/** Narrower pictures of the sample world are enlarged to this width, to look sharp. Wider ones are made smaller. */
const SMALL = 240;

/**
 * The font travels inside the page, so neither the network nor installed fonts matter. If the file
 * is missing, this throws before any picture is deleted.
 */
const letters = readFileSync('node_modules/@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf', 'base64');
const STYLE = `@font-face { font-family: Nunito; font-weight: 700; src: url(data:font/ttf;base64,${letters}) } body { margin: 0 } svg { display: block }`;

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage();

/**
 * Expects a `viewBox` that starts at `0 0` and has a whole width. Anything else gives no match and
 * throws.
 */
const widthOf = (drawing: string) => Number(drawing.match(/(?<=viewBox="0 0 )\d+/)![0]);

async function draw(file: string, drawing: string, size: number) {
  // The viewport decides the size in pixels and needs whole numbers: 280 by 224 at density 2
  // becomes 560 by 448.
  const [width = 0, height = 0] = drawing
    .match(/(?<=viewBox="0 0 )\d+ \d+/)![0]
    .split(' ')
    .map((side) => Math.round(Number(side) * size));
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>${STYLE}</style>${drawing}`);
  // Without this wait a screenshot could show text in a substitute font. The callback returns
  // nothing, because the set of fonts is of no use outside the page.
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
  writeFileSync(file, await page.screenshot({ omitBackground: true }));
}

// Removes pictures whose drawing was renamed or dropped. The film must survive, as its presence
// prevents a new recording. The folders of the libraries are not cleared.
for (const name of readdirSync(SAMPLE_WORLD)) if (name.endsWith('.png')) rmSync(`${SAMPLE_WORLD}/${name}`);
for (const [name, drawing] of Object.entries(PICTURES)) {
  const width = widthOf(drawing);
  // A width of 128 is scaled by 1.875 to 240, and a width of 800 by 0.9 to 720.
  await draw(`${SAMPLE_WORLD}/${name}.png`, drawing, width < SMALL ? SMALL / width : 0.9);
}

for (const [library, drawings] of Object.entries(LIBRARIES))
  for (const [name, drawing] of Object.entries(drawings))
    for (const density of [1, 2, 3])
      await draw(`${library}/${name}${density > 1 ? `@${density}x` : ''}.png`, drawing, density);

// `app.config.ts` finds the splash picture by `settings.ENV`, so the keys of `LOGOS` must match
// those names.
for (const [environment, drawing] of Object.entries(LOGOS))
  await draw(`${ONBOARDING}/assets/${environment}/boot-splash.png`, drawing, 1);

/**
 * The inner function runs in the browser and cannot see this module, so the film and its pace are
 * passed in. The bytes come back as a plain array of numbers.
 */
const recordFilm = () =>
  page.evaluate(
    async ([drawings, pace]) => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
      const brush = canvas.getContext('2d')!;
      // Decodes all frames before the recording starts, so that decoding cannot delay it.
      // `Promise.all` keeps their order.
      const frames = await Promise.all(
        drawings.map(async (drawing) => {
          const picture = new Image();
          const sized = drawing.replace('<svg', '<svg width="800" height="500"');
          picture.src = `data:image/svg+xml,${encodeURIComponent(sized)}`;
          await picture.decode();
          return picture;
        }),
      );
      const recorder = new MediaRecorder(canvas.captureStream(pace), {
        mimeType: 'video/mp4;codecs=avc1.42E01E',
        videoBitsPerSecond: 300_000,
      });
      // `start` gets no interval, so the data arrives in one piece after `stop`. The handler must
      // be set before that.
      const recorded = new Promise<Blob>(
        (resolve) => (recorder.ondataavailable = ({ data }) => resolve(data)),
      );
      recorder.start();
      for (const frame of frames) {
        // Shrinks 800 by 500 to 640 by 400. The canvas is 360 high, so 30 points are cut at the
        // top and 10 at the bottom.
        brush.drawImage(frame, 0, -30, 640, 400);
        // The recorder works in real time: at 12 frames a second each one stays for about 83 ms.
        await new Promise((resolve) => setTimeout(resolve, 1000 / pace));
      }
      recorder.stop();
      return Array.from(new Uint8Array(await (await recorded).arrayBuffer()));
    },
    [FILM, FRAMES_A_SECOND] as const,
  );

// Each recording gives a different file, even of the same film. So this records only if the file has been deleted.
const film = `${SAMPLE_WORLD}/growing.mp4`;
if (!existsSync(film)) writeFileSync(film, Buffer.from(await recordFilm()));

await browser.close();
