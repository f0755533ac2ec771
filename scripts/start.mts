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

/** Nothing goes on in the background after the end. */
function stop() {
  cloud.kill();
  app.kill();
  process.exit();
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, stop);
void ended(app).then(stop);

/** The page, once it is served and its script is built, so that the browser need not wait for it. */
async function pageIsReady() {
  for (;;) {
    const page = await fetch(appUrl)
      .then((answer) => answer.text())
      .catch(() => '');
    const script = page.match(/<script src="([^"]+)"/)?.[1];
    if (script)
      return void (await fetch(new URL(script.replaceAll('&amp;', '&'), appUrl)).then((answer) =>
        answer.text(),
      ));
    await wait(300);
  }
}

await pageIsReady();
welcome(appUrl, cloudUrl);
openInBrowser(appUrl);
