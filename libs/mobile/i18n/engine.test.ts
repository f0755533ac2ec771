/*
 * Asks real engines for texts and compares the answers with a table of cases. The table covers
 * where a text is looked for, what a missing one gives, plural forms, lists, numbers and inserted
 * values. All cases run twice, once with the script engine's own plurals and lists and once with
 * those that the app adds. English is the app's real catalogue, while the other languages hold
 * just what the cases ask for.
 */
import type { Texts } from './texts/catalogue';
import { en } from './texts/en';

/** As much of other languages as the cases need. */
const others: Record<string, Record<string, Texts>> = {
  de: {
    app: { challenge: { 'tab-label-deep-dive': 'Einblick' } },
    challenge: {
      errors: { unhandled: 'Hoppla, etwas ist schiefgelaufen.' },
      'total-teams_one': 'Unter <bold>{{teams}}</bold> Team',
      'total-teams_other': 'Unter allen <bold>{{teams}}</bold> Teams',
    },
    common: { 'my-forest': { title: 'Nicht gefragt' } },
    community: {
      'member-management': {
        'team-lead-success_one': 'Erfolg! {{leader}} leitet jetzt das Team!',
        'team-lead-success_other': 'Erfolg! {{count}} Mitglieder leiten jetzt das Team!',
      },
      team: { overview: { 'team-leads_other': '{{teamLeads, list}}' } },
    },
  },
  fr: { profile: { kpis: { streak_one: 'Série', streak_other: 'Séries' } } },
  ja: {
    community: {
      'member-management': {
        'team-lead-success_other': '成功！ {{count}} 人のメンバーがチーム リーダーになりました。',
      },
    },
  },
  pl: {
    community: {
      'member-management': {
        'team-lead-success_one': 'Powodzenie! {{leader}} został Liderem Zespołu!',
        'team-lead-success_few': 'Powodzenie! {{count}} członków zostało Liderami Zespołu!',
        'team-lead-success_many': 'Powodzenie! {{count}} członków zostało Liderami Zespołu (many)!',
        'team-lead-success_other': 'Powodzenie! {{count}} członka zostało Liderami Zespołu!',
      },
    },
  },
  sl: { community: { 'member-management': { 'team-lead-success_two': '{{count}} člana' } } },
};

interface Case {
  lng: string;
  /**
   * Without it the lookup starts in `app`, the default namespace.
   */
  ns?: string;
  /**
   * May name a namespace before a colon. That part is dropped when nothing is found:
   * "common:no.such" gives "no.such".
   */
  key: string;
  /**
   * Here `count` picks the plural form and `defaultValue` stands in for a missing text. A
   * placeholder without a value stays in the text as it is, as in "Hey, {{name}}".
   */
  options?: Record<string, unknown>;
  text: string;
}

/**
 * Keeps the number and the names in step for counts up to 3: `leads(1)` gives a count of 1 and
 * only Ana.
 */
const leads = (count: number) => ({ count, teamLeads: ['Ana', 'Ben', 'Cleo'].slice(0, count) });

/**
 * English in the asked namespace comes before the asked language in a fallback namespace:
 * `my-forest.title` in `forest` gives "My Forest", although German has that key in `common`.
 * French treats 0 as singular; a million has a plural form of its own, which the catalogue above
 * lacks, so the text of `streak_other` appears.
 */
const CASES: Case[] = [
  // Where a text is looked for
  { lng: 'de-DE', ns: 'challenge', key: 'errors.unhandled', text: 'Hoppla, etwas ist schiefgelaufen.' },
  { lng: 'de-DE', ns: 'challenge', key: 'challenge.tab-label-deep-dive', text: 'Einblick' },
  { lng: 'de-DE', ns: 'forest', key: 'my-forest.title', text: 'My Forest' },
  { lng: 'en-GB', ns: 'onboarding', key: 'errors.unhandled', text: 'Oops, something went wrong.' },
  { lng: 'en-GB', key: 'errors.try-again', text: 'Try again' },
  { lng: 'en-GB', key: 'common:errors.try-again', text: 'Try Again' },
  {
    lng: 'de-DE',
    ns: 'community',
    key: 'member-management.team-lead-success_two',
    options: { leader1: 'Ana', leader2: 'Ben' },
    text: 'Success! Ana and Ben have become Team Leads!',
  },
  {
    lng: 'sl-SI',
    ns: 'community',
    key: 'member-management.team-lead-success_two',
    options: { leader1: 'Ana', leader2: 'Ben', count: 2 },
    text: '2 člana',
  },
  // Missing texts
  {
    lng: 'fr-FR',
    ns: 'profile',
    key: 'bio-placeholder',
    options: { defaultValue: 'Eco enthusiast, nature lover!' },
    text: 'Eco enthusiast, nature lover!',
  },
  { lng: 'en-GB', key: 'common:no.such', text: 'no.such' },
  { lng: 'zh-CN', key: 'settings.reminder-time', text: 'Reminder notification time' },
  // Plurals
  {
    lng: 'en-GB',
    ns: 'challenge',
    key: 'total-teams',
    options: { teams: 1, count: 1 },
    text: 'Among <bold>1</bold> Team',
  },
  {
    lng: 'en-GB',
    ns: 'challenge',
    key: 'total-teams',
    options: { teams: 0, count: 0 },
    text: 'Among All <bold>0</bold> Teams',
  },
  {
    lng: 'de-DE',
    ns: 'challenge',
    key: 'total-teams',
    options: { teams: 2, count: 2 },
    text: 'Unter allen <bold>2</bold> Teams',
  },
  { lng: 'fr-FR', ns: 'profile', key: 'kpis.streak', options: { count: 0 }, text: 'Série' },
  { lng: 'fr-FR', ns: 'profile', key: 'kpis.streak', options: { count: 1_000_000 }, text: 'Séries' },
  {
    lng: 'pl-PL',
    ns: 'community',
    key: 'member-management.team-lead-success',
    options: { count: 3 },
    text: 'Powodzenie! 3 członków zostało Liderami Zespołu!',
  },
  {
    lng: 'ja-JP',
    ns: 'community',
    key: 'member-management.team-lead-success',
    options: { count: 1 },
    text: '成功！ 1 人のメンバーがチーム リーダーになりました。',
  },
  // Lists, numbers, values
  {
    lng: 'en-US',
    ns: 'community',
    key: 'team.overview.team-leads',
    options: leads(3),
    text: '<bold>Team Leads</bold> Ana, Ben and Cleo',
  },
  {
    lng: 'en-GB',
    ns: 'community',
    key: 'team.overview.team-leads',
    options: leads(1),
    text: '<bold>Team Lead</bold> Ana',
  },
  {
    lng: 'de-DE',
    ns: 'community',
    key: 'team.overview.team-leads',
    options: leads(3),
    text: 'Ana, Ben und Cleo',
  },
  {
    lng: 'en-GB',
    ns: 'forest',
    key: 'project-details.kpis.co2-removed-yearly-kg',
    options: { value: 1234 },
    text: '1,234 kg',
  },
  {
    lng: 'de-DE',
    ns: 'forest',
    key: 'project-details.kpis.co2-removed-yearly-kg',
    options: { value: 1234 },
    text: '1.234 kg',
  },
  {
    lng: 'en-GB',
    ns: 'forest',
    key: 'my-forest.seedling-product-discount',
    options: { discount: '20%' },
    text: '20% Discount',
  },
  { lng: 'en-GB', ns: 'home', key: 'heading-username', text: 'Hey, {{name}} 🌱' },
  {
    lng: 'en-GB',
    ns: 'home',
    key: 'heading-username',
    options: { name: '<Tom> & Ana' },
    text: 'Hey, <Tom> & Ana 🌱',
  },
];

/**
 * Saved before a run removes them, so that they can be put back.
 */
const own = { PluralRules: Intl.PluralRules, ListFormat: Intl.ListFormat };

describe.each([
  ['a script engine that knows plurals and lists', own],
  ['one that does not', { PluralRules: undefined, ListFormat: undefined }],
])('with %s', (_engine, services) => {
  // Set in `beforeAll`, because jest collects the cases of both runs before it starts the first.
  let text: (asked: Case) => string;

  beforeAll(() => {
    // Must come before the engine is loaded: `intl.ts` looks at `Intl` once, while it is being
    // loaded, and fills in only what is missing.
    Object.assign(Intl, services);
    // A fresh module registry makes `intl.ts` run again for this run; a cached copy would keep the
    // outcome of an earlier load.
    jest.isolateModules(() => {
      const { createEngine } = jest.requireActual<typeof import('./engine')>('./engine');
      const engine = createEngine({ en, ...others });
      // The casts get past the typed keys, which would reject the cases that ask for texts that do
      // not exist.
      text = ({ lng, ns, key, options }) => String(engine.getFixedT(lng, ns as 'app')(key as never, options));
    });
  });
  // Other tests in the same process would otherwise find `Intl` changed.
  afterAll(() => void Object.assign(Intl, own));

  it.each(CASES)('$lng $ns $key gives "$text"', (asked) => expect(text(asked)).toBe(asked.text));
});
