const isForBrowsers = (caller) => caller?.platform === 'web';

/** On phones, animations run on a second thread, for which the plugin adds code. Browsers have no such thread. */
const IN_BROWSERS = { omitNativeOnlyData: true, substituteWebPlatformChecks: true };

module.exports = (api) => ({
  presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
  plugins: [
    ...(api.caller(isForBrowsers) ? [['react-native-worklets/plugin', IN_BROWSERS]] : []),
    // Jest cannot run `import()`. This turns it into `require`.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
