import { existsSync } from 'node:fs';
import { readSettings, type Settings } from '../libs/mobile/platform/settings/schema';

/** Reads the settings for the local cloud. If they are wrong, this prints why and ends the program. */
export function localSettings(): Settings {
  if (existsSync('.env')) process.loadEnvFile();
  try {
    const settings = readSettings(process.env);
    if (settings.ENV === 'dev') return settings;
    console.error(`The local cloud serves ENV=dev only; this is ENV=${settings.ENV}.`);
  } catch (error) {
    console.error((error as Error).message);
  }
  process.exit(1);
}
