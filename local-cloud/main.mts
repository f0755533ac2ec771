import { rmSync } from 'node:fs';
import { readSettings } from '../libs/mobile/platform/settings/schema';
import { startLocalCloud } from './server';

/** Starts the local cloud for people: it begins with the sample world and keeps what they do in it. */

const FILE = '.local-cloud/state.json';

const { APP_ENGINE_URL, WEB_APP_URL } = readSettings({ ...process.env, ENV: 'dev' });
if (process.argv.includes('--fresh')) rmSync(FILE, { force: true });

const cloud = await startLocalCloud({
  port: Number(new URL(APP_ENGINE_URL).port),
  appUrl: WEB_APP_URL,
  file: FILE,
});

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, () => void cloud.stop().then(() => process.exit(0)));
