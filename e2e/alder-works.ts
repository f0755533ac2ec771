/*
 * Describes a small company as test data and signs a member in to it. `group` and `team` turn
 * short descriptions into documents by path, which are spread into one world. `beginAtAlderWorks`
 * hands that world to `beginIn`, together with the changes that a test asks for.
 */
import type { Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import type { World } from '../local-cloud/world/world';
import { beginIn, PROFILE } from './fernhill';

/** The seedlings that each member has earned, the same in every group. */
const EARNED = { uMira00001: 40, uDana00001: 30, uCleo00001: 20, uBen000001: 10, uEli000001: 5 };
/**
 * The order matters: the first team takes the first four with `slice(0, 4)`, and the last one
 * belongs to another team.
 */
const EVERYBODY = ['uMira00001', 'uBen000001', 'uCleo00001', 'uDana00001', 'uEli000001'];
/**
 * These ids have to match the `team` calls below, since the main group and the site both list
 * them.
 */
const TEAMS = ['tGreen0001', 'tOtter0001', 'tLocked001'];

/**
 * Makes the group's own document and one public profile for each member found in `EARNED`. Four
 * members give five documents, and an empty list gives just the group. A member without an entry
 * in `EARNED` gets no profile, and nothing reports it.
 */
const group = (id: string, fields: { members: string[]; [field: string]: unknown }) => ({
  [`groups/${id}`]: { id, customer: 'cust1', ...fields },
  ...Object.fromEntries(
    Object.entries(EARNED)
      .filter(([uid]) => fields.members.includes(uid))
      .map(([uid, seedlingsEarned]) => [`groups/${id}/publicProfiles/${uid}`, { seedlingsEarned }]),
  ),
});

/**
 * `fields` is spread last, so a caller can replace the type or the site.
 */
const team = (id: string, fields: { members: string[]; [field: string]: unknown }) =>
  group(id, { type: 'team', site: 'siteA0001', ...fields });

/** A company with a site and three teams, one of which Mira leads. */
const ALDER_WORKS: World = {
  accounts: [{ uid: 'uMira00001', email: 'mira@alder.example', name: 'mira', customers: ['cust1'] }],
  documents: {
    'users/uMira00001': {
      ...PROFILE,
      id: 'uMira00001',
      customer: 'cust1',
      groups: ['main0001', 'siteA0001', 'tGreen0001'],
      offset: { seedlings: 25, MADAGASCAR: 3 },
      streak: 1,
    },
    'publicProfiles/uMira00001': { displayName: 'mira' },
    'publicProfiles/uBen000001': { displayName: 'Ben' },
    'publicProfiles/uCleo00001': { displayName: 'Cleo' },
    'publicProfiles/uDana00001': {},
    'publicProfiles/uEli000001': { displayName: 'Eli' },
    ...group('main0001', {
      type: 'mainGroup',
      name: 'Alder Works',
      members: EVERYBODY,
      sites: ['siteA0001'],
      teams: TEAMS,
      projectProvider: 'zuze',
      theme: { id: 'default' },
      seedlingsEarned: 6500,
      reviews: { totalReviews: 312 },
    }),
    ...group('siteA0001', { type: 'site', name: 'Harbour Site', members: EVERYBODY, teams: TEAMS }),
    ...team('tGreen0001', {
      name: 'Green Foxes',
      members: EVERYBODY.slice(0, 4),
      admins: ['uMira00001'],
      seedlingsEarnedPerMember: 3.5,
    }),
    ...team('tOtter0001', {
      name: 'Alpine Otters',
      members: ['uEli000001'],
      admins: ['uEli000001'],
      seedlingsEarnedPerMember: 12.5,
    }),
    ...team('tLocked001', {
      name: 'Quiet Owls',
      members: [],
      isLocked: true,
      seedlingsEarnedPerMember: 0,
    }),
    'challengesNew/c1': {
      id: 'c1',
      participants: ['uMira00001'],
      endTimestamp: { time: '2025-05-30T22:00:00.000Z' },
    },
  },
};

/** Signs Mira in at Alder Works. `changes` are further fields of documents, or further documents, by path. */
export async function beginAtAlderWorks(page: Page, preview: Preview, changes: Record<string, object> = {}) {
  // The permission is granted before signing in, so the app already has it when it starts.
  await page.context().grantPermissions(['notifications']);
  await beginIn(page, preview, ALDER_WORKS, changes);
}
