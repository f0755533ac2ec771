require('tsx/cjs');
const { createHash } = require('node:crypto');
const { copyFileSync, mkdirSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { passOn } = require('./local-cloud/app-host');
const { readSettings } = require('./libs/mobile/platform/settings/schema');

const settings = readSettings(process.env);
const config = getDefaultConfig(__dirname);

// Phones use React Native's `fetch`. If a connection breaks within an answer, that of Expo waits for ever on iOS, and
// on Android it returns the first part as if it were the whole answer.
const EXPO_PUBLIC_USE_RN_FETCH = '1';
Object.assign(process.env, { EXPO_PUBLIC_USE_RN_FETCH });

// Bundles contain these settings, so Metro must not reuse anything that it built with others.
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify({ ...settings, EXPO_PUBLIC_USE_RN_FETCH }))
  .digest('hex');

/** Modules to leave out. The database's library needs this one only for a kind of query that the app never uses. */
const UNUSED = ['re2js'];
// Phones get all screens in one bundle, so production builds leave out those for developers.
const isForUsers = settings.ENV === 'production';
if (isForUsers) UNUSED.push('./for-developers');
config.resolver.resolveRequest = (context, name, platform) => {
  if (UNUSED.includes(name)) return { type: 'empty' };
  const found = context.resolveRequest(context, name, platform);
  if (isForUsers && /\.stories\.tsx$/.test(found.filePath))
    throw new Error('Only `src/app/for-developers.tsx` may import pages for developers.');
  return found;
};

// `public/index.html` loads fonts before any script runs, so their addresses must never change.
const FONTS = `${__dirname}/public/fonts`;
mkdirSync(FONTS, { recursive: true });
for (const font of ['montserrat', 'nunito', 'source-sans-3'])
  for (const script of ['latin', 'latin-ext', 'cyrillic'])
    copyFileSync(
      require.resolve(`@fontsource-variable/${font}/files/${font}-${script}-wght-normal.woff2`),
      `${FONTS}/${font}-${script}.woff2`,
    );

// Browsers fetch the map's land as a file of its own.
mkdirSync(`${__dirname}/public/map`, { recursive: true });
copyFileSync(`${__dirname}/libs/mobile/platform/map/land.json`, `${__dirname}/public/map/land.json`);

/**
 * These modules run as soon as a module that imports them does. Most are needed everywhere. Metro would bundle
 * `@sentry/core` twice otherwise, and the map's library takes its time: it runs when it arrives, not at the press.
 */
const RUN_AT_ONCE = [
  'react',
  'react/jsx-runtime',
  'react/compiler-runtime',
  'react-native',
  '@sentry/core',
  'maplibre-gl',
];

/** Each other module runs when it is first used, so that the first screen does not wait for all of them. */
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...asked) => {
  const { transform } = await getTransformOptions(...asked);
  return { transform: { ...transform, inlineRequires: true, nonInlinedRequires: RUN_AT_ONCE } };
};

config.server.enhanceMiddleware = (serveApp) => {
  const passed = passOn(() => settings.APP_ENGINE_URL);
  return (request, response, next) => passed(request, response, () => serveApp(request, response, next));
};

module.exports = config;
