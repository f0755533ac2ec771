require('tsx/cjs');
require('./scripts/without-settings');

// A time zone with summer time and an offset from UTC. In UTC, tests would miss many mistakes with days.
process.env.TZ = 'Europe/Berlin';

/** These packages contain ES modules, which Jest must translate. */
const MODULES = ['firebase', '@firebase'];
const transformed = ({ transformIgnorePatterns: [packages, ...others] }) => [
  packages.replace('(?!(', `(?!(${MODULES.join('|')}|`),
  ...others,
];

/** Jest does not accept `watchPlugins` for a single project. */
const { watchPlugins: _app, ...appPreset } = require('jest-expo/jest-preset');
const { watchPlugins: _browser, ...browserPreset } = require('jest-expo/web/jest-preset');

/** The presets take over the paths in `tsconfig.json`. This removes the one that leads to types only. */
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
