require('tsx/cjs');
const { createHash } = require('node:crypto');
const { copyFileSync, mkdirSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { passOn } = require('./local-cloud/app-host');
const { readSettings } = require('./libs/mobile/platform/settings/schema');

const settings = readSettings(process.env);
const config = getDefaultConfig(__dirname);

// When a connection breaks within an answer, the framework's own `fetch` waits for ever on iOS, and takes the part for
// the whole on Android. So phones use React Native's.
const EXPO_PUBLIC_USE_RN_FETCH = '1';
Object.assign(process.env, { EXPO_PUBLIC_USE_RN_FETCH });

// Bundles hold these settings, so what was built with others must not be used again.
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify({ ...settings, EXPO_PUBLIC_USE_RN_FETCH }))
  .digest('hex');

/** The database's library brings a pattern engine for a query language that nobody here speaks. */
const UNUSED = ['re2js'];
// Phones load a bundle whole, also what only developers open.
if (settings.ENV === 'production') UNUSED.push('./story-browser', './developer-screen');
config.resolver.resolveRequest = (context, name, platform) =>
  UNUSED.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

// The page names its fonts before there is a script to ask, so they need addresses that never change.
const FONTS = `${__dirname}/public/fonts`;
mkdirSync(FONTS, { recursive: true });
for (const font of ['montserrat', 'nunito', 'source-sans-3'])
  for (const script of ['latin', 'latin-ext', 'cyrillic'])
    copyFileSync(
      require.resolve(`@fontsource-variable/${font}/files/${font}-${script}-wght-normal.woff2`),
      `${FONTS}/${font}-${script}.woff2`,
    );

// A browser reads the land on its own, beside the map's library.
mkdirSync(`${__dirname}/public/map`, { recursive: true });
copyFileSync(`${__dirname}/libs/mobile/platform/map/land.json`, `${__dirname}/public/map/land.json`);

/** Everything needs these at once. Of the last one, Metro would also bundle a second copy for `require`. */
const RUN_AT_ONCE = ['react', 'react/jsx-runtime', 'react/compiler-runtime', 'react-native', '@sentry/core'];

/** Phones run all other modules when they are first used, so the first screen does not wait for the rest. */
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, asked, ...others) => {
  const { transform } = await getTransformOptions(entries, asked, ...others);
  const inlineRequires = asked.platform !== 'web';
  return { transform: { ...transform, inlineRequires, nonInlinedRequires: RUN_AT_ONCE } };
};

config.server.enhanceMiddleware = (serveApp) => {
  const passed = passOn(() => settings.APP_ENGINE_URL);
  return (request, response, next) => passed(request, response, () => serveApp(request, response, next));
};

module.exports = config;
