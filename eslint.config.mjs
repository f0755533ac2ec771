import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import boundaries from 'eslint-plugin-boundaries';
import importX from 'eslint-plugin-import-x';
import hooks from 'eslint-plugin-react-hooks';
import ts from 'typescript-eslint';

/** The libraries from top to bottom: each may use those below it. */
const LAYERS = [
  ['app'],
  ['feature'],
  ['kit'],
  ['data-access'],
  ['i18n'],
  ['footprint', 'navigation', 'platform'],
  ['shared'],
];

/** The folders of the data layer, in the same order. */
const DATA_FOLDERS = [
  'sign-in',
  'reading',
  'shell',
  'challenge',
  'forest',
  'content',
  'device',
  'groups',
  'profile',
  'server',
].map((name) => `libs/mobile/data-access/${name}`);

/** The only features that may use another one: the first may use the second. */
const FEATURE_PAIRS = [
  ['onboarding', 'challenge'],
  ['onboarding', 'community'],
];

/** Lets a library import another one, but only through its `index.ts`. */
const mayUse = (from, to) => ({
  from: { element: from },
  allow: { to: { element: { ...to, internalPath: 'index.ts' } } },
});

/** Only the platform library knows the outside services. */
const VENDORS = [
  'firebase',
  '@firebase/*',
  '@maplibre/*',
  '@react-native-firebase/*',
  '@react-native-async-storage/*',
  '@sentry/*',
  '@stripe/*',
  'expo-*',
  'maplibre-gl',
  'react-native-mmkv',
  'react-native-onesignal',
  'react-native-permissions',
];
const SCREEN_LIBRARIES = ['!expo-font', '!expo-video', '!expo-clipboard', '!expo-localization'];

export default ts.config(
  { ignores: ['dist', 'ios', 'android', '.expo', 'node_modules'] },
  ts.configs.recommended,
  importX.flatConfigs.typescript,
  { ...hooks.configs.flat['recommended-latest'], files: ['src/**', 'libs/**'] },
  {
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver()],
      'import/resolver': { typescript: true },
      'boundaries/elements': [
        { type: 'app', pattern: 'src/app' },
        { type: 'feature', pattern: 'libs/mobile/feature-*', capture: ['name'] },
        // These two parts of the kit import nothing else of the project, so lower libraries may use them too.
        { type: 'leaf', pattern: 'libs/mobile/ui-kit/tokens' },
        { type: 'leaf', pattern: 'libs/mobile/ui-kit/toast' },
        { type: 'kit', pattern: 'libs/mobile/ui-kit' },
        { type: 'data-access', pattern: 'libs/mobile/data-access' },
        { type: 'i18n', pattern: 'libs/mobile/i18n' },
        { type: 'footprint', pattern: 'libs/mobile/footprint' },
        { type: 'navigation', pattern: 'libs/mobile/navigation' },
        { type: 'platform', pattern: 'libs/mobile/platform' },
        { type: 'shared', pattern: 'libs/shared/*', capture: ['name'] },
      ],
    },
    plugins: { boundaries },
    rules: {
      'import-x/no-cycle': 'error',
      'import-x/no-restricted-paths': [
        'error',
        {
          zones: DATA_FOLDERS.slice(1).map((target, above) => ({
            target,
            from: DATA_FOLDERS.slice(0, above + 1),
          })),
        },
      ],
      // Types of installed libraries are extended with such interfaces.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**', 'libs/**'],
    rules: {
      'boundaries/dependencies': [
        'error',
        {
          default: 'disallow',
          policies: [
            ...LAYERS.flatMap((types, level) =>
              types.map((type) => mayUse({ type }, { types: LAYERS.slice(level + 1).flat() })),
            ),
            ...['app', 'feature', 'kit', 'data-access'].map((type) => mayUse({ type }, { type: 'leaf' })),
            // The sign-in screens, which browsers load at the start. They load all other screens later.
            {
              from: { element: { type: 'app' } },
              allow: { to: { element: { type: 'feature', internalPath: 'entrance.ts' } } },
            },
            // The page that shows the kit, which builds for production do not have.
            {
              from: { element: { type: 'app' } },
              allow: { to: { element: { type: 'kit', internalPath: 'storybook/storybook-screen.tsx' } } },
            },
            // Tests of the data layer use the real platform library, on the device in this file.
            {
              from: { element: { type: 'data-access' } },
              allow: { to: { element: { type: 'platform', internalPath: 'test-device.ts' } } },
            },
            ...FEATURE_PAIRS.map(([from, to]) =>
              mayUse(
                { type: 'feature', captured: { name: from } },
                { type: 'feature', captured: { name: to } },
              ),
            ),
            mayUse(
              { type: 'shared', captured: { name: 'util' } },
              { type: 'shared', captured: { name: 'types' } },
            ),
          ],
        },
      ],
    },
  },
  {
    files: ['src/**', 'libs/**'],
    // `time.ts` exports the database's types for all libraries.
    ignores: ['libs/mobile/platform/**', 'libs/shared/types/time.ts'],
    rules: {
      'no-restricted-imports': [
        'error',
        { patterns: [{ group: [...VENDORS, ...SCREEN_LIBRARIES], message: 'Ask @sylva/platform.' }] },
      ],
    },
  },
  {
    // Stories lie beside the tokens that they show, but use the whole kit.
    files: ['**/*.stories.tsx'],
    rules: { 'boundaries/dependencies': 'off' },
  },
  {
    files: ['**/*.{js,cjs}'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
);
