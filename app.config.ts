import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';
import { Locale } from './libs/mobile/i18n/locale';
import { androidPackage } from './libs/mobile/platform/settings/android-package';
import { readSettings } from './libs/mobile/platform/settings/schema';
import { linkHosts } from './native/link-hosts';
import { withEnv } from './native/with-env';
import { withLinks } from './native/with-links';
import { withRootName } from './native/with-root-name';
import { withStoreSettings } from './native/with-store-settings';

// `expo export` reads this file before it reads `.env`.
if (!process.env.EXPO_NO_DOTENV && existsSync('.env')) process.loadEnvFile();
const settings = readSettings(process.env);
const { BUILD_NUMBER, APPLE_TEAM_ID } = process.env;

const NAMES = { dev: 'sylva dev', staging: 'sylva staging', production: 'sylva' };

const isDev = settings.ENV === 'dev';

/** The oldest iOS that the app and its part for push notices run on. */
const OLDEST_IOS = '16.4';

const hosts = linkHosts(settings);
const scheme = new URL(settings.WEB_APP_URL).protocol.replace(':', '');

/** Without a certificate the app would run any code that the update address serves. */
function updates(): ExpoConfig['updates'] {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = settings;
  if (!url) return { enabled: false };
  return {
    url,
    codeSigningCertificate,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    // The app itself decides when to look and when to wait.
    checkAutomatically: 'ON_ERROR_RECOVERY',
    fallbackToCacheTimeout: 0,
  };
}

/** Why the app asks for photos and the camera, in the language `code`. */
function reasons(code: string) {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- `import()` would need an asynchronous function.
  const { photos, camera } = require(`./libs/mobile/i18n/texts/${code}/common`).common.permissions;
  return {
    NSPhotoLibraryUsageDescription: photos.android.message as string,
    NSCameraUsageDescription: camera.android.message as string,
  };
}

/** The map's library contains code that asks for the location, so the store wants a reason. The app never uses it. */
const NO_LOCATION = 'sylva does not use your location.';

const plugins: ExpoConfig['plugins'] = [
  // This plugin must come first.
  [
    'onesignal-expo-plugin',
    {
      mode: isDev ? 'development' : 'production',
      disableLocation: true,
      iPhoneDeploymentTarget: OLDEST_IOS,
      smallIcons: ['./native/notice-icon.png'],
      smallIconAccentColor: '#04b581',
    },
  ],
  [
    'expo-build-properties',
    {
      ios: {
        deploymentTarget: OLDEST_IOS,
        useFrameworks: 'static',
        forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBRemoteConfig'],
      },
    },
  ],
  // With Swift packages, Firebase would be linked twice, as this project uses static frameworks.
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ['react-native-permissions', { iosPermissions: ['Notifications', 'PhotoLibrary'] }],
  [
    'expo-splash-screen',
    {
      image: `./libs/mobile/feature-onboarding/assets/${settings.ENV}/boot-splash.png`,
      imageWidth: 192,
      backgroundColor: '#ffffff',
    },
  ],
  [
    '@stripe/stripe-react-native',
    { merchantIdentifier: `merchant.${settings.BUNDLE_ID}`, enableGooglePay: true },
  ],
  'expo-updates',
  'expo-localization',
  'expo-font',
  'expo-web-browser',
  '@maplibre/maplibre-react-native',
  // Its build step uploads source maps and fails without SENTRY_ORG, SENTRY_PROJECT and SENTRY_AUTH_TOKEN.
  ...(settings.SENTRY_DSN ? ['@sentry/react-native'] : []),
];

const config: ExpoConfig = {
  name: NAMES[settings.ENV],
  slug: 'sylva',
  version: '1.0.0',
  // An update reaches only builds of the same version.
  runtimeVersion: { policy: 'appVersion' },
  updates: updates(),
  plugins,
  scheme: [settings.SCHEME, settings.AUTH_SCHEME],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  locales: Object.fromEntries(Object.keys(Locale).map((code) => [code, { ios: reasons(code) }])),
  icon: './native/icon.png',
  ios: {
    bundleIdentifier: settings.BUNDLE_ID,
    buildNumber: BUILD_NUMBER || '1',
    appleTeamId: APPLE_TEAM_ID || undefined,
    googleServicesFile: settings.FIREBASE_IOS_FILE,
    // The app only uses common encryption. Without this line, somebody must confirm that for each test build.
    config: { usesNonExemptEncryption: false },
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    infoPlist: {
      // Menus and dialogs of iOS itself follow the phone's language.
      CFBundleAllowMixedLocalizations: true,
      ...reasons('en'),
      NSLocationWhenInUseUsageDescription: NO_LOCATION,
    },
  },
  android: {
    package: androidPackage(settings.BUNDLE_ID),
    versionCode: Number(BUILD_NUMBER || 1),
    googleServicesFile: settings.FIREBASE_ANDROID_FILE,
    adaptiveIcon: { foregroundImage: './native/icon-front.png', backgroundColor: '#e9f7ec' },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: hosts.map((host) => ({ scheme, host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    // Backups would hold the login and what the app keeps on the phone.
    allowBackup: false,
    permissions: ['POST_NOTIFICATIONS', 'READ_EXTERNAL_STORAGE'],
    // Libraries ask for these permissions, but the app does not need them.
    blockedPermissions: [
      'CAMERA',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'com.google.android.gms.permission.AD_ID',
      'ACCESS_ADSERVICES_AD_ID',
      'ACCESS_ADSERVICES_ATTRIBUTION',
      // Only development builds need it, to show errors over the app.
      ...(isDev ? [] : ['SYSTEM_ALERT_WINDOW']),
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './native/icon.png' },
  experiments: { reactCompiler: true },
  extra: {
    settings,
    isMandatory: settings.MANDATORY_UPDATE === 'true',
    // The app has no file-based router. Without this line, Expo's tools would report one in `src/app`.
    router: { root: 'src' },
  },
};

const app = withEnv(withLinks(withRootName(config, 'sylva')), settings.ENV);

export default isDev ? app : withStoreSettings(app);
