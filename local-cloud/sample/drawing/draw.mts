import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { browserPath } from '../../../scripts/browser';
import { PICTURES } from './pictures';

/** Makes the sample world's pictures from their drawings; phones cannot show the drawings themselves. */

const FOLDER = 'local-cloud/sample/art';
/** Small drawings also show on sharp screens; wide ones need not be as large as drawn. */
const SMALL = 240;

const letters = readFileSync('node_modules/@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf', 'base64');
const STYLE = `@font-face { font-family: Nunito; font-weight: 700; src: url(data:font/ttf;base64,${letters}) } body { margin: 0 } svg { display: block }`;

rmSync(FOLDER, { recursive: true, force: true });
mkdirSync(FOLDER);

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage();
for (const [name, drawing] of Object.entries(PICTURES)) {
  const [width = 0, height = 0] = drawing
    .match(/(?<=viewBox="0 0 )\d+ \d+/)![0]
    .split(' ')
    .map(Number);
  const size = width < SMALL ? SMALL / width : 0.9;
  await page.setViewportSize({ width: width * size, height: height * size });
  await page.setContent(`<style>${STYLE}</style>${drawing}`);
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
  writeFileSync(`${FOLDER}/${name}.png`, await page.screenshot({ omitBackground: true }));
}
await browser.close();
