// The build compiles its settings into this package, and Jest would go on using the first ones from its cache.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  const { readSettings } = require('./libs/mobile/platform/settings/schema');
  const expoConfig = { value: { extra: { settings: readSettings({}) } } };
  return { __esModule: true, ...actual, default: Object.create(actual.default, { expoConfig }) };
});
