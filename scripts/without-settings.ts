import { readSettings } from '../libs/mobile/platform/settings/schema';

/** Tests expect the app without any settings. This removes those that the environment has. */
for (const name of ['APP_PORT', 'CLOUD_PORT', ...Object.keys(readSettings({}))]) process.env[name] = '';
