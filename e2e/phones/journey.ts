import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { Script, compileFunction, createContext } from 'node:vm';
import { test as base, expect } from '@playwright/test';
import { readSettings } from '../../libs/mobile/platform/settings/schema';
import { type Preview, startPreview } from '../../local-cloud/preview';
import { PARTS } from './build';
import type { Phone, turnOn } from './phone';
import type { Stored } from './phone/device';
import type { Specs, System } from './specs';

/** The one picture in the gallery of these phones */
export const PHOTO = resolve('native/icon.png');

interface Start {
  language?: string;
  /** What the app left on the phone the last time */
  stored?: Stored;
  /** The link that starts the app */
  openedBy?: string;
  /** Whether the phone's settings ask for less motion */
  lessMotion?: boolean;
}

interface Parts {
  app: Script;
  phone: string;
  specs: Specs;
}

const read = (path: string) => readFileSync(path, 'utf8');

/** Makes a script engine, and turns it into a phone by running the stand-ins for native code in it. */
function newPhone(code: string, ...device: Parameters<typeof turnOn>) {
  const engine = createContext();
  const module: { exports: { turnOn?: typeof turnOn } } = { exports: {} };
  const load = compileFunction(code, ['require', 'module'], { parsingContext: engine });
  load(createRequire(resolve(PARTS.phone)), module);
  const phone = module.exports.turnOn!(...device);
  return { engine, phone };
}

export const test = base.extend<
  { preview: Preview; start: (how?: Start) => Phone; phone: Phone },
  { system: System; parts: Parts }
>({
  system: ['ios', { option: true, scope: 'worker' }],
  /** Reading the app's script takes a while, so all phones of a worker share the result. */
  parts: [
    async ({ system }, use) => {
      const filename = PARTS.app(system);
      await use({
        app: new Script(read(filename), { filename }),
        phone: read(PARTS.phone),
        specs: JSON.parse(read(PARTS.specs(system))),
      });
    },
    { scope: 'worker' },
  ],

  preview: async ({}, use, testInfo) => {
    const preview = await startPreview(PARTS.folder, { file: testInfo.outputPath('cloud.json') });
    await use(preview);
    await preview.stop();
  },

  /** Starts the app on a new phone, or on one that has kept `stored` from an earlier start. */
  start: async ({ system, parts, preview: { cloud, appUrl } }, use) => {
    const phones: Phone[] = [];
    const settings = readSettings({
      CLOUD_PORT: new URL(cloud.url).port,
      APP_PORT: new URL(appUrl).port,
    });
    await use(({ lessMotion, ...how } = {}) => {
      const { language = 'en-GB', stored = { values: new Map(), strings: new Map() }, openedBy } = how;
      const { app, specs } = parts;
      const device = { system, specs, settings, language, stored, photo: PHOTO };
      const { engine, phone } = newPhone(parts.phone, device, openedBy);
      Object.assign(engine, { _REANIMATED_IS_REDUCED_MOTION: lessMotion });
      app.runInContext(engine);
      phone.openApp();
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) phone.turnOff();
    expect(phones.flatMap(({ problems }) => problems)).toEqual([]);
  },

  phone: async ({ start }, use) => use(start()),
});

/** Asks for a sign-in link and returns it. */
export async function requestLink(phone: Phone, { cloud }: Preview, email: string): Promise<string> {
  await phone.sees('Enter Work Email');
  await phone.type(email);
  await phone.turnOnSwitch();
  await phone.press('Next');
  await phone.sees('Check your email');
  return cloud.state.mails.at(-1)?.link ?? '';
}

/** Signs in as people do: with the link in the mail. */
export const signIn = async (phone: Phone, preview: Preview, email: string) =>
  phone.openLink(await requestLink(phone, preview, email));

export async function signInAsMira(phone: Phone, preview: Preview) {
  await signIn(phone, preview, 'mira@birch.example');
  await phone.press('Lovely');
}
