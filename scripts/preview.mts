import { startPreview } from '../local-cloud/preview';
import { BUILT_APP, buildApp } from './build-app';
import { localSettings } from './local-settings';
import { openInBrowser } from './open-in-browser';
import { portOf } from './ports';
import { welcome } from './welcome';

/** Builds the app as users get it and serves it with a local cloud of its own. */

const settings = localSettings();
const cloudPort = await portOf('CLOUD_PORT', settings.APP_ENGINE_URL);
const appPort = await portOf('APP_PORT', settings.WEB_APP_URL);

buildApp();
const { appUrl, cloud } = await startPreview(BUILT_APP, { appPort, cloudPort });
welcome(appUrl, cloud.url);
openInBrowser(appUrl);
