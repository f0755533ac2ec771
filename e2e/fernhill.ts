/*
 * Builds the small company in which the review tests play, and brings the app to the point where
 * they begin. A test describes what differs in a Start, from which fernhill makes a complete world
 * with one account, two teams and one challenge. beginIn then loads that world into the local
 * cloud, sets the clocks, applies the changes and signs in. It also takes worlds from elsewhere,
 * as long as they have an account.
 */
import type { Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import type { World } from '../local-cloud/world/world';
import { control, signIn } from './journey';

/** Wednesday morning in the second week of the challenge. */
const NOW = '2025-06-11T10:00:00+02:00';

/**
 * Takes day, hour and minute in Berlin's summer time and gives the moment in UTC. For example,
 * 09T12:00 becomes 2025-06-09T10:00:00.000Z.
 */
const at = (time: string) => ({ time: new Date(`2025-06-${time}:00+02:00`).toISOString() });

const media = (url: string) => ({ data: { id: 1, attributes: { url } } });

/**
 * Gives a pair of path and document, ready for Object.fromEntries. The day serves as the id, so a
 * test that writes the same day again replaces this review and does not add a second one.
 */
const reviewOn = (day: string) => [
  `reviews/${day}`,
  { uid: 'u1', habit: 'lightsOff', review: 0, timestamp: at(`${day}T12:00`) },
];

/**
 * The last member is the admin. In the Blue Foxes that is u2, so Mia is a plain member of her own
 * team.
 */
const team = (id: string, name: string, members: string[], seedlingsEarnedPerMember: number) => ({
  id,
  type: 'team',
  customer: 'c1',
  name,
  members,
  admins: [members.at(-1)],
  challengeActive: true,
  challengeHabits: ['lightsOff'],
  seedlingsEarnedPerMember,
});

/**
 * Describes how a test's start differs from the usual one. Content replaces whole collections,
 * because it is spread over the default ones: a test that passes challenges has to pass complete
 * ones. Changes work on single documents and are applied once the world is in place. Without
 * rewards, a review brings 2 seedlings and its actions 3.
 */
interface Start extends Pick<World, 'rewards' | 'content'> {
  /** The days in June on which Mia has reviewed. */
  reviewed?: string[];
  /** Further fields of documents, or further documents, by path. */
  changes?: Record<string, object>;
  /** Attributes of articles, by id. */
  articles?: Record<number, Record<string, unknown>>;
  /** Lessons of the challenge. */
  deepDive?: object[];
}

/** Seedlings for Mia's company. */
export const rewardOf = (seedlings: number) => [
  { seedlings, customer: { data: { id: 1, attributes: { customerId: 'c1' } } } },
];

/** The stored profile of somebody who is not new. */
export const PROFILE = {
  completedOnboarding: true,
  seedlingsEarned: 30,
  notifications: false,
  country: 'DE',
  usesMetricSystem: true,
  activeHabits: [],
  activeDays: [20250611],
  debugBuild: false,
  timeZone: 120,
  hasResetOnesignal: true,
};

/** A small company whose figures are easy to follow. */
const fernhill = (
  url: string,
  {
    reviewed = ['09', '10'],
    rewards = { review: 2, actions: 3 },
    articles = {},
    deepDive = [],
    content,
  }: Start,
): World => ({
  accounts: [
    { uid: 'u1', email: 'mia@fernhill.example', name: 'Mia', customers: ['c1'], created: at('08T10:00') },
  ],
  documents: {
    'users/u1': {
      ...PROFILE,
      id: 'u1',
      customer: 'c1',
      offset: { seedlings: 4 },
      streak: 2,
      groups: ['g-main', 'g-team1'],
    },
    'publicProfiles/u1': { displayName: 'Mia' },
    'publicProfiles/u2': { displayName: 'Ben' },
    'publicProfiles/u3': { displayName: 'Ida' },
    'publicProfiles/u4': {},
    'publicProfiles/u5': {},
    'groups/g-main': {
      id: 'g-main',
      type: 'mainGroup',
      customer: 'c1',
      name: 'Fernhill',
      members: ['u1', 'u2', 'u3', 'u4', 'u5'],
      sites: [],
      teams: ['g-team1', 'g-team2'],
      projectProvider: 'zuze',
      theme: { id: 'default' },
      teamChallenge: {
        active: true,
        habits: ['lightsOff'],
        startTimestamp: at('02T00:00'),
        endTimestamp: at('27T23:59'),
      },
    },
    'groups/g-team1': team('g-team1', 'Blue Foxes', ['u1', 'u2'], 12),
    'groups/g-team1/publicProfiles/u1': { seedlingsEarned: 8 },
    'groups/g-team2': team('g-team2', 'Red Owls', ['u3', 'u4', 'u5'], 20),
    ...Object.fromEntries(reviewed.map(reviewOn)),
  },
  content: {
    challenges: [
      {
        id: 1,
        attributes: {
          uid: 'lightsOff',
          name: 'Lights Off',
          description: 'Switch off what you do not need.',
          // Some slides are empty, as in real content.
          intro: [{}, { description: 'Screens' }, { description: null }, { description: 'Together' }],
          review: {
            intro: 'What do you expect from this challenge?',
            daily: 'Did you switch off the lights you did not need today?',
            outro: 'Will you keep switching off unused lights?',
          },
          actions: [
            {
              id: 1,
              short: 'Left no empty room lit',
              description: 'Switch off the light when you leave a room.',
              explanation: 'One lamp uses about 10 W.',
              impact: 150,
            },
            {
              id: 2,
              short: 'Energiesparlampenbeleuchtung',
              description: 'Move your desk to the window.',
              impact: 0,
            },
          ],
          deepDive,
          image: media(`${url}/art/challenge-lightsOff.png`),
          localizations: { data: [] },
        },
      },
    ],
    'project-providers': [
      {
        id: 1,
        attributes: {
          uid: 'zuze',
          projects: {
            data: [
              { id: 1, attributes: { uid: 'KENYA', name: 'Kenya', cost: 5 } },
              { id: 2, attributes: { uid: 'NEPAL', name: 'Nepal', cost: 8 } },
            ],
          },
        },
      },
    ],
    articles: Object.entries(articles).map(([id, attributes]) => ({ id: Number(id), attributes })),
    ...content,
  },
  rewards,
});

/** Sets the cloud to `world` and all clocks to `NOW`, and signs the first account in. For `changes` see `Start`. */
export async function beginIn(page: Page, preview: Preview, world: World, changes: Start['changes'] = {}) {
  const { url, documents } = preview.cloud;
  // The world has to come first. The changes below look up its documents to choose between
  // updating and creating, and they are meant to win over its values.
  await control(url, 'world', world);
  await control(url, 'clock', { now: NOW });
  // A document that exists is updated and keeps the fields that are not named. A path that is new
  // gets a document with just these fields. The copy keeps the top level of the caller's object
  // apart from the stored one.
  for (const [path, fields] of Object.entries(changes))
    if (documents.get(path)) documents.update(path, { ...fields });
    else documents.set(path, { ...fields });
  // The clock must be in place before the sign-in opens the app, so that the app reads this time
  // and uses these timers from its first line on.
  await page.clock.install({ time: NOW });
  // The world must have at least one account. The first one is used, and the others play no part.
  await signIn(page, preview, world.accounts![0]!.email);
  // The sign-in is over when the tabs are there. Callers can press them right away.
  await page.getByRole('tab', { name: 'Home' }).waitFor();
}

/** The same with Mia in Fernhill. */
export const beginInFernhill = (page: Page, preview: Preview, start: Start = {}) =>
  beginIn(page, preview, fernhill(preview.cloud.url, start), start.changes);
