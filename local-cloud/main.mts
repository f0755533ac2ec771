import { rmSync } from 'node:fs';
import { localSettings } from '../scripts/local-settings';
import { portOf } from '../scripts/ports';
import { startLocalCloud } from './server';

/** Starts the local cloud for people: it begins with the sample world and keeps what they do in it. */

const { APP_ENGINE_URL, WEB_APP_URL } = localSettings();
const port = await portOf('CLOUD_PORT', APP_ENGINE_URL);
const file = `.local-cloud/${port}.json`;
if (process.argv.includes('--fresh')) rmSync(file, { force: true });

const cloud = await startLocalCloud({ port, appUrl: WEB_APP_URL, file });

for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, () => void cloud.stop().then(() => process.exit(0)));
