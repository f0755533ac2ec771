// The build writes the app's settings into this package. Jest caches it, and would keep using old settings.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  const { readSettings } = require('./libs/mobile/platform/settings/schema');
  const expoConfig = { value: { extra: { settings: readSettings({}) } } };
  return { __esModule: true, ...actual, default: Object.create(actual.default, { expoConfig }) };
});
