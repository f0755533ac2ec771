const isForBrowsers = (caller) => caller?.platform === 'web';

/** Animations run on a thread of their own, which gets their functions as text. Browsers have no such thread. */
const IN_BROWSERS = { omitNativeOnlyData: true, substituteWebPlatformChecks: true };

module.exports = (api) => ({
  presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
  plugins: [
    ...(api.caller(isForBrowsers) ? [['react-native-worklets/plugin', IN_BROWSERS]] : []),
    // Node has no parts that come later.
    ...(api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : []),
  ],
});
