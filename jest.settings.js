// The build puts its settings there. Jest would go on using those with which it once translated the package.
jest.mock('expo-constants', () => {
  const actual = jest.requireActual('expo-constants');
  const { readSettings } = require('./libs/mobile/platform/settings/schema');
  const expoConfig = { value: { extra: { settings: readSettings({}) } } };
  return { __esModule: true, ...actual, default: Object.create(actual.default, { expoConfig }) };
});
