/*
 * Checks how settings are read: the defaults for "dev", the wording of errors, the separate
 * settings for stores and the rules for production. The cases share three samples made at the top,
 * and `production` is derived from `local`, so a new setting with a default reaches both.
 */
import { readFileSync } from 'node:fs';
import { readSettings, readStoreSettings } from './schema';

const local = readSettings({});
/**
 * Turns parsed settings back into input. Local addresses, with or without "http", get a public
 * host, since production refuses them. Lists and tables become the text "a=b", which the schema
 * can read as either.
 */
const production = {
  ...Object.fromEntries(
    Object.entries(local).map(([name, value]) => [
      name,
      typeof value === 'string'
        ? value.replace(/http:\/\/127[.\d]+:\d+|127[.\d]+:\d+/, 'https://sylva.example')
        : 'a=b',
    ]),
  ),
  ENV: 'production',
};
const store = { BUILD_NUMBER: '12', APPLE_TEAM_ID: 'A1B2C3', ANDROID_KEY_FILE: '/keys/upload.properties' };

it('uses the local cloud by default, on any ports', () => {
  expect(local).toMatchObject({ ENV: 'dev', APP_ENGINE_URL: 'http://127.0.0.1:8090' });
  expect(readSettings({ CLOUD_PORT: '9001', APP_PORT: '9002' })).toMatchObject({
    CMS_URL: 'http://127.0.0.1:9001/api',
    WEB_APP_URL: 'http://127.0.0.1:9002',
  });
});

it.each([
  ['an unknown environment', { ENV: 'prod' }, 'ENV "prod" must be "dev", "staging" or "production"'],
  ['defaults outside dev', { ENV: 'staging' }, 'APP_ENGINE_URL is missing'],
  ['an address that is none', { CMS_URL: 'content' }, 'CMS_URL "content" is not an address'],
  [
    'a slash at the end',
    { CMS_URL: 'https://a.example/' },
    'CMS_URL "https://a.example/" must not end in "/"',
  ],
  ['unsigned updates', { UPDATES_URL: 'https://a.example' }, 'UPDATES_CERTIFICATE is missing'],
  [
    'a production build on a local host',
    { ...production, FIREBASE_DOCUMENTS_URL: 'http://192.168.1.4:8090' },
    'FIREBASE_DOCUMENTS_URL is an address of this machine or its network',
  ],
])('refuses %s and says what is wrong', (_case, env, message) => {
  expect(() => readSettings(env)).toThrow(message);
});

it('has every setting explained in the example file', () => {
  // Finds names that stand between a "#" at the start of a line and a "=".
  const explained = readFileSync('.env.example', 'utf8').match(/(?<=^#)[A-Z_]+(?==)/gm);
  const names = Object.keys({ ...local, ...readStoreSettings(store) });
  // The two ports are added by hand because `readSettings` uses them up and does not return them.
  expect(explained?.sort()).toEqual([...names, 'APP_PORT', 'CLOUD_PORT'].sort());
});

it('checks the settings for app stores separately, and keeps them out of the app', () => {
  // The schema drops keys that it does not know, so the store settings leave no trace.
  expect(readSettings({ ...production, ...store })).toEqual(readSettings(production));
  // The pattern spans two lines: both problems must be in one error, and an empty value counts as
  // missing.
  expect(() => readStoreSettings({ ...store, BUILD_NUMBER: '1.2', ANDROID_KEY_FILE: '' })).toThrow(
    /BUILD_NUMBER "1.2" is not a number.*\n.*ANDROID_KEY_FILE is missing/,
  );
});

it('leaves test codes out of production', () => {
  const codes = { TEST_VOUCHER_CODE: 'free' };
  expect(readSettings(codes)).toMatchObject(codes);
  expect(readSettings({ ...production, ...codes })).not.toHaveProperty('TEST_VOUCHER_CODE');
});
