/*
 * Turns environment variables into typed settings, or throws one error that lists the problems
 * found. `readSettings` drops empty values, adds local defaults for "dev", lets `checked` parse
 * the result and then applies the rules that concern several settings or only production.
 * `readStoreSettings` takes the same path with a small schema of its own and no defaults. Every
 * failure ends in `fail`.
 */
import { Env } from '@sylva/types';
import { z } from 'zod';

/**
 * Every host, id and key of a build, checked when a build or a start begins. They come from the
 * environment or an `.env` file; `.env.example` says what each of them is for.
 */

const text = z.string().min(1, 'is empty');
/**
 * Other code appends paths that begin with "/", so a base must not end in one. A `page` is used
 * whole and may.
 */
const base = z.url('is not an address').refine((url) => !url.endsWith('/'), 'must not end in "/"');
const page = z.url('is not an address');
/**
 * Entries are trimmed and empty ones vanish: "a, ,b" gives "a" and "b".
 */
const list = z.string().transform((value) => value.split(',').flatMap((entry) => entry.trim() || []));
/**
 * "KENYA=kenya,NEPAL=nepal" gives an object with two keys. If a name comes twice, the later entry
 * wins.
 */
const table = list.transform((entries) =>
  Object.fromEntries(entries.map((entry) => entry.split('=', 2) as [string, string])),
);
/** The build can do without it. */
const optional = z.string().default('');

/**
 * Needed in every environment. A new setting that is not `optional` also needs a value in
 * `localDefaults`, or a plain "dev" build fails, and a test expects each name in the example file.
 */
const always = z.object({
  BUNDLE_ID: text,
  APP_STORE_ID: text,
  SCHEME: text,
  AUTH_SCHEME: text,
  DYNAMIC_LINKS_URL_PREFIX: text,

  APP_ENGINE_URL: base,
  WEB_APP_URL: base,
  CMS_URL: base,
  CMS_KEY: text,

  FIREBASE_PROJECT_ID: text,
  FIREBASE_API_KEY: text,
  FIREBASE_APP_ID: text,
  FIREBASE_AUTH_DOMAIN: text,
  FIREBASE_STORAGE_BUCKET: text,
  FIREBASE_SENDER_ID: text,
  FIREBASE_ANDROID_FILE: text,
  FIREBASE_IOS_FILE: text,
  FIREBASE_ACCOUNTS_URL: optional,
  FIREBASE_DOCUMENTS_URL: optional,
  FIREBASE_PICTURES_URL: optional,

  COUNTRY_LOOKUP_URL: base,
  COUNTRY_LOOKUP_KEY: text,
  STRIPE_PUB_KEY: text,
  ONESIGNAL_APP_ID: text,
  SENTRY_DSN: optional,
  UPDATES_URL: optional,
  UPDATES_CERTIFICATE: optional,
  MANDATORY_UPDATE: optional,
  BROWSER_SERVICES_URL: optional,

  SSO_OIDC_SUFFIX: optional,
  SSO_ISSUER: optional,
  SSO_CLIENT_ID: optional,
  SSO_EMAIL_DOMAIN: optional,

  WEBSITE_URL: base,
  TERMS_URL: page,
  PRIVACY_URL: page,
  SUPPORT_EMAIL: z.email('is not an e-mail address'),
  PUBLIC_MAIL_SERVICES: list,
  NO_INTRO_CHALLENGE_ID: text,
  PLANTING_PARTNER_URL: page,
  INVITE_IMAGE_URL: page,
  FAQ_FOOTNOTE_URLS: list,
  VIDEO_STREAM_URL: base,
  VIDEO_POSTER_URL: base,
  PROJECT_VIDEOS: table,
  TUTORIAL_VIDEO_URL: page,
  TUTORIAL_VIDEO_URL_QUENDA: page,
  TUTORIAL_IMAGE_URL: page,
});

/** Codes that testers type to see an outcome without the backend. Empty means off. */
const testCodes = z.object({
  TEST_JOIN_CODE: optional,
  TEST_JOIN_CODE_WRONG: optional,
  TEST_JOIN_CODE_NO_GROUP: optional,
  TEST_JOIN_CODE_NO_INTERNET: optional,
  TEST_JOIN_CODE_ERROR: optional,
  TEST_JOIN_CODE_CUSTOMER: optional,
  TEST_JOIN_CODE_SLOW: optional,
  TEST_GROUP_ID: optional,
  TEST_CUSTOMER_ID: optional,
  TEST_VOUCHER_CODE: optional,
});

/**
 * `ENV` selects the shape. The one for production lacks the test codes, so parsing removes them
 * even if the environment sets them. With an unknown `ENV` no shape applies, and only that problem
 * is reported.
 */
const schema = z.discriminatedUnion(
  'ENV',
  [
    always.extend({ ENV: z.literal(Env.dev), ...testCodes.shape }),
    always.extend({ ENV: z.literal(Env.staging), ...testCodes.shape }),
    always.extend({ ENV: z.literal(Env.production) }),
  ],
  'must be "dev", "staging" or "production"',
);

/** What the app stores want besides. Only phone apps for staging and production need it; `Settings` lacks it. */
const forStores = z.object({
  BUILD_NUMBER: z.string().regex(/^[1-9]\d{0,8}$/, 'is not a number from 1 to 999999999'),
  APPLE_TEAM_ID: text,
  ANDROID_KEY_FILE: text,
});

export type StoreSettings = z.infer<typeof forStores>;

/**
 * The type names the test codes for every environment, but in production the object has none of
 * them, and reading one gives undefined.
 */
export type Settings = z.infer<typeof always> & z.infer<typeof testCodes> & { ENV: Env };

/** Where the local cloud answers and the app is opened unless `CLOUD_PORT` and `APP_PORT` say otherwise. */
const LOCAL_CLOUD_URL = 'http://127.0.0.1:8090';
const LOCAL_APP_URL = 'http://127.0.0.1:8081';

/** What a build for "dev" uses: the local cloud for everything. */
const localDefaults = (cloud: string, app: string): Record<string, string> => ({
  BUNDLE_ID: 'example.sylva.app.dev',
  APP_STORE_ID: '1000000001',
  SCHEME: 'sylva-dev',
  AUTH_SCHEME: 'sylva-dev-auth',
  DYNAMIC_LINKS_URL_PREFIX: app.replace(/^https?:\/\//, ''),
  APP_ENGINE_URL: cloud,
  WEB_APP_URL: app,
  CMS_URL: `${cloud}/api`,
  CMS_KEY: 'local',
  FIREBASE_PROJECT_ID: 'sylva',
  FIREBASE_API_KEY: 'local',
  FIREBASE_APP_ID: '1:1:web:1',
  FIREBASE_AUTH_DOMAIN: app.replace(/^https?:\/\//, ''),
  FIREBASE_STORAGE_BUCKET: 'sylva',
  FIREBASE_SENDER_ID: '1',
  FIREBASE_ANDROID_FILE: './native/google-services.json',
  FIREBASE_IOS_FILE: './native/GoogleService-Info.plist',
  FIREBASE_ACCOUNTS_URL: cloud,
  FIREBASE_DOCUMENTS_URL: cloud,
  FIREBASE_PICTURES_URL: cloud,
  COUNTRY_LOOKUP_URL: cloud,
  COUNTRY_LOOKUP_KEY: 'local',
  STRIPE_PUB_KEY: 'pk_test_local',
  ONESIGNAL_APP_ID: '00000000-0000-4000-8000-000000000000',
  BROWSER_SERVICES_URL: cloud,
  WEBSITE_URL: `${cloud}/website`,
  TERMS_URL: `${cloud}/website/sylvatermsandconditions`,
  PRIVACY_URL: `${cloud}/website/sylvaprivacypolicy`,
  SUPPORT_EMAIL: 'support@sylva.example',
  PUBLIC_MAIL_SERVICES:
    'gmail,googlemail,yahoo,ymail,rocketmail,outlook,hotmail,icloud,aol,gmx,zoho,fastmail,protonmail,tutanota,' +
    'posteo,mailbox,t-online,freenet,orange,wanadoo,laposte,libero,virgilio,tiscali,btinternet,virginmedia,' +
    'telenet,ziggo,kpnmail,bluewin,interia,docomo,ezweb,softbank',
  NO_INTRO_CHALLENGE_ID: 'quick-start',
  PLANTING_PARTNER_URL: `${cloud}/website/planting-partner`,
  INVITE_IMAGE_URL: `${cloud}/art/invite.png`,
  FAQ_FOOTNOTE_URLS: Array.from({ length: 10 }, (_, i) => `${cloud}/website/sources/${i + 1}`).join(),
  VIDEO_STREAM_URL: `${cloud}/videos`,
  VIDEO_POSTER_URL: `${cloud}/videos`,
  PROJECT_VIDEOS: ['HONDURAS', 'HAITI', 'KENYA', 'MOZAMBIQUE', 'MADAGASCAR', 'NEPAL', 'INDONESIA']
    .map((project) => `${project}=${project.toLowerCase()}`)
    .join(),
  TUTORIAL_VIDEO_URL: `${cloud}/website/tutorial`,
  TUTORIAL_VIDEO_URL_QUENDA: `${cloud}/website/tutorial-quenda`,
  TUTORIAL_IMAGE_URL: `${cloud}/art/tutorial.png`,
});

/**
 * Replaces the digits at the very end, so `url` must end in its port: with "9001", a final 8090
 * becomes 9001.
 */
const onPort = (url: string, port: string | undefined) => (port ? url.replace(/\d+$/, port) : url);

/**
 * Looks only at the start of a value. Scheme and user name may be absent, so a bare host with a
 * port is found too. Of the 172 range only 172.16 to 172.31 count: 172.20 matches, 172.32 does
 * not.
 */
const LOCAL_HOST =
  /^(https?:\/\/)?([^/@]*@)?(localhost|127\.|10\.|192\.168\.|172\.(1[6-9]|2\d|3[01])\.|0\.0\.0\.0|\[::1?\]|[^/:]+\.local\b)/i;

/**
 * Lists and tables are searched entry by entry, and one local entry is enough.
 */
const isLocal = (value: unknown): boolean =>
  typeof value === 'string' ? LOCAL_HOST.test(value) : Object.values(value as object).some(isLocal);

const ADVICE = 'Set them in the environment or in a file named .env; .env.example explains each of them.';

/**
 * The return type `never` tells TypeScript that nothing after a call runs, so callers need no
 * value for the failed case.
 */
function fail(problems: string[]): never {
  throw new Error(['sylva cannot be built with these settings:', ...problems, ADVICE].join('\n  '));
}

type Environment = Record<string, string | undefined>;

/**
 * `safeParse` collects the problems instead of throwing, so one run can show several. The schema's
 * messages are written as the end of a sentence that starts with the setting's name and value, as
 * in: CMS_URL "content" is not an address.
 */
function checked<Shape extends z.ZodType>(shape: Shape, values: Environment): z.infer<Shape> {
  const { data, error } = shape.safeParse(values);
  if (!error) return data;
  return fail(
    error.issues.map(({ path, code, message }) => {
      const name = path.join('.');
      const value = values[name];
      // An absent value has nothing to quote, so it gets a wording of its own.
      return value === undefined && code === 'invalid_type'
        ? `${name} is missing`
        : `${name} "${value}" ${message}`;
    }),
  );
}

/**
 * An empty variable counts as not set. It cannot replace a default, so in "dev" an empty `CMS_KEY`
 * still gives "local".
 */
const given = (env: Environment): Environment =>
  Object.fromEntries(Object.entries(env).filter(([, value]) => value));

/** The settings in `env`, or an error that names everything that is wrong with them. */
export function readSettings(env: Environment): Settings {
  // Without `ENV` the build is for "dev". The ports only shape the defaults and are no settings,
  // so they are taken out here.
  const { ENV = Env.dev, APP_PORT, CLOUD_PORT, ...others } = given(env);
  // Other environments get no defaults: a forgotten address must stop the build, not lead to the
  // local cloud.
  const defaults =
    ENV === Env.dev
      ? localDefaults(onPort(LOCAL_CLOUD_URL, CLOUD_PORT), onPort(LOCAL_APP_URL, APP_PORT))
      : {};

  // Later entries win, so a given value replaces its default while the rest stay local. Unrelated
  // variables in `others` are dropped by the schema.
  const data = checked(schema, { ENV, ...defaults, ...others });
  // Each of the two is optional by itself, so the schema cannot see that one needs the other.
  if (data.UPDATES_URL && !data.UPDATES_CERTIFICATE)
    fail(['UPDATES_CERTIFICATE is missing: without it any code at UPDATES_URL would run']);
  // Uses the parsed data, where lists are already split, so a local address in the middle of one
  // is found. Staging may use local hosts.
  const local = ENV === Env.production ? Object.entries(data).filter(([, value]) => isLocal(value)) : [];
  if (local.length) fail(local.map(([name]) => `${name} is an address of this machine or its network`));
  return data as Settings;
}

/** What the app stores want, read from `env`, or an error that names everything that is wrong with it. */
export const readStoreSettings = (env: Environment): StoreSettings => checked(forStores, given(env));
