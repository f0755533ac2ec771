require('tsx/cjs');
const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { passOn } = require('./local-cloud/app-host');
const { readSettings } = require('./libs/mobile/platform/settings/schema');

const settings = readSettings(process.env);
const config = getDefaultConfig(__dirname);

// Browser bundles hold the settings, so what was built with others must not be used again.
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex');

config.server.enhanceMiddleware = (serveApp) => {
  const passed = passOn(() => settings.APP_ENGINE_URL);
  return (request, response, next) => passed(request, response, () => serveApp(request, response, next));
};

module.exports = config;
