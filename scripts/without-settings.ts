import { readSettings } from '../libs/mobile/platform/settings/schema';

/** Tests know the app as it is without settings. Those of the environment must not reach it. */
for (const name of ['APP_PORT', 'CLOUD_PORT', ...Object.keys(readSettings({}))]) process.env[name] = '';
