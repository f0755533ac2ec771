require('tsx/cjs');
require('./scripts/without-settings');

// Days begin and clocks change where the tests run. Without an offset many a mistake would hide.
process.env.TZ = 'Europe/Berlin';

/** These packages come as modules that Node does not read. */
const MODULES = ['firebase', '@firebase'];
const transformed = ({ transformIgnorePatterns: [packages, ...others] }) => [
  packages.replace('(?!(', `(?!(${MODULES.join('|')}|`),
  ...others,
];

/** Watching is a matter of the whole run, not of a project. */
const { watchPlugins: _app, ...appPreset } = require('jest-expo/jest-preset');
const { watchPlugins: _browser, ...browserPreset } = require('jest-expo/web/jest-preset');

/** The compiler's paths serve here too, but for the one that only leads to types. */
const modules = ({ moduleNameMapper: { '^@firebase/auth$': _types, ...others } }) => others;

module.exports = {
  // Many tests start the whole app, which takes its time on a busy machine.
  testTimeout: 30_000,
  projects: [
    {
      // Draws components and tries pure rules.
      ...appPreset,
      displayName: 'app',
      moduleNameMapper: {
        ...modules(appPreset),
        '^@sylva/platform$': '<rootDir>/libs/mobile/platform/test-double.ts',
      },
      transformIgnorePatterns: transformed(appPreset),
      setupFilesAfterEnv: ['<rootDir>/jest.settings.js', '<rootDir>/jest.setup.js'],
      testPathIgnorePatterns: ['/node_modules/', '/local-cloud/', '/e2e/', '\\.cloud\\.test\\.'],
    },
    {
      // Speaks to the local cloud over real HTTP.
      ...browserPreset,
      displayName: 'cloud',
      testEnvironment: 'node',
      moduleNameMapper: {
        // In Node the database's library would otherwise speak another protocol than in the app.
        '^@firebase/firestore$': '<rootDir>/node_modules/@firebase/firestore/dist/index.cjs.js',
        ...modules(browserPreset),
      },
      transformIgnorePatterns: transformed(browserPreset),
      setupFiles: ['<rootDir>/jest.settings.js', '<rootDir>/jest.cloud-setup.js'],
      testMatch: ['<rootDir>/local-cloud/**/*.test.ts', '<rootDir>/libs/**/*.cloud.test.ts'],
    },
  ],
};
