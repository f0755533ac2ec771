import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { readSettings } from './libs/mobile/platform/settings/schema';

const settings = readSettings(process.env);

const NAMES = { dev: 'sylva dev', staging: 'sylva staging', production: 'sylva' };

const config: ExpoConfig = {
  name: NAMES[settings.ENV],
  slug: 'sylva',
  version: '1.0.0',
  scheme: [settings.SCHEME, settings.AUTH_SCHEME],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: settings.BUNDLE_ID },
  android: { package: settings.BUNDLE_ID.replaceAll('-', '_') },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
