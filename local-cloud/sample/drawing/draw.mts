import { mkdirSync, rmSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { browserPath } from '../../../scripts/browser';
import { PICTURES } from './pictures';

/** Makes the sample world's pictures from their drawings; phones cannot show the drawings themselves. */

const FOLDER = 'local-cloud/sample/art';
const SMALL = 240;
const WIDE = { width: 800, height: 500 };

rmSync(FOLDER, { recursive: true, force: true });
mkdirSync(FOLDER);

const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage();
for (const [name, drawing] of Object.entries(PICTURES)) {
  await page.setViewportSize(
    drawing.includes('viewBox="0 0 200 200"') ? { width: SMALL, height: SMALL } : WIDE,
  );
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${drawing}`);
  await page.screenshot({ path: `${FOLDER}/${name}.png` });
}
await browser.close();
