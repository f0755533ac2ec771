import { type ChildProcess, spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { EXPO } from './expo';
import { localSettings } from './local-settings';
import { openInBrowser } from './open-in-browser';
import { portOf } from './ports';
import { welcome } from './welcome';

/** Starts the local cloud and the app in the browser, and says where to look. */

const { APP_ENGINE_URL: cloudUrl, WEB_APP_URL: appUrl } = localSettings();
await portOf('CLOUD_PORT', cloudUrl);
const appPort = await portOf('APP_PORT', appUrl);

const fresh = process.argv.includes('--fresh') ? ['--fresh'] : [];
const cloud = spawn(process.execPath, ['--import', 'tsx', 'local-cloud/main.mts', ...fresh], {
  stdio: 'inherit',
});
const app = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(appPort)],
  {
    stdio: 'inherit',
    env: { ...process.env, ...EXPO },
  },
);

const ended = (child: ChildProcess) => new Promise<void>((resolve) => child.once('exit', () => resolve()));
void ended(cloud).then(() => console.log('\nThe local cloud has stopped. `npm run cloud` brings it back.\n'));

/** Also ends the local cloud and the app's server, so that nothing goes on in the background. */
function stop() {
  cloud.kill();
  app.kill();
  process.exit();
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, stop);
void ended(app).then(stop);

/** What the page loads first, and what it loads once somebody signs in. */
const SCRIPTS = [
  '/index.ts.bundle',
  '/src/app/screens.bundle',
  '/libs/mobile/platform/documents/service.bundle',
];

/** Waits until the page is served and its scripts are built, so that the browser need not wait for them. */
async function pageIsReady() {
  for (;;) {
    const page = await fetch(appUrl)
      .then((answer) => answer.text())
      .catch(() => '');
    const first = page.match(/<script src="([^"]+)"/)?.[1]?.replaceAll('&amp;', '&');
    if (first) {
      for (const script of SCRIPTS)
        await fetch(new URL(first.replace(SCRIPTS[0]!, script), appUrl)).then((answer) => answer.text());
      return;
    }
    await wait(300);
  }
}

/** The local cloud keeps its world, but the challenge in it ends within a month. */
async function challengeIsOver(): Promise<boolean> {
  const company = await fetch(`${cloudUrl}/control/documents/groups/birch`)
    .then((answer) => answer.json())
    .catch(() => ({}));
  return new Date(company.teamChallenge?.endTimestamp?.time) < new Date();
}

await pageIsReady();
welcome(appUrl, cloudUrl);
if (await challengeIsOver())
  console.log('  The sample challenge is over. `npm run start:fresh` begins a new one.\n');
openInBrowser(appUrl);
