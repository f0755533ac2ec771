import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The browser for the journeys: the one that `CHROMIUM` names, else the first on the PATH. */
export const browserPath = (): string | undefined =>
  process.env.CHROMIUM ??
  String(process.env.PATH)
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)))
    .concat(MAC)
    .find(existsSync);
