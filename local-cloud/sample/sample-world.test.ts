/*
 * Checks that the sample world agrees with itself: members with groups, balances with the ledger,
 * prices and rewards with the content. One world is built when the module loads and is read by
 * most tests, so no test may change it. Its clock stands still, which makes streaks and ages the
 * same on each run. The last test differs: it starts a real local cloud with the present time and
 * fetches the addresses found in its state.
 */
import type { ContentEntry } from '../cloud';
import { dayOf, streakOn } from '../backend/streak';
import { startLocalCloud } from '../server';
import { calendarFor, TIME_ZONE } from './calendar';
import { GUESTS } from './guests';
import { sampleWorld } from './sample-world';

interface Group {
  id: string;
  type: string;
  members: string[];
  admins?: string[];
  teams?: string[];
  seedlingsEarnedPerMember?: number;
  challengeActive?: boolean;
  challengeHabits?: string[];
}

interface Rewarding {
  id: number;
  seedlingReward?: unknown;
}

/**
 * Days, streaks and the ages of trees are all counted from this moment, so another date may shift
 * them across the limits that the tests expect.
 */
const now = new Date('2026-03-05T09:00:00Z');
const {
  accounts = [],
  documents = {},
  content = {},
} = sampleWorld({ url: 'http://cloud.example', appUrl: 'http://app.example', now: () => now });

/**
 * Takes direct children of a collection and leaves out what lies deeper: `groups/birch` counts,
 * `groups/birch/publicProfiles/mira` does not. For `seedlings` the result also contains the
 * summary `allSeedlings`, which has no uid, so tests on the ledger have to filter by a field that
 * real entries have.
 */
const under = <T>(collection: string): T[] =>
  Object.entries(documents).flatMap(([path, document]) =>
    path.startsWith(`${collection}/`) && !path.slice(collection.length + 1).includes('/')
      ? [document as T]
      : [],
  );
const groups = under<Group>('groups');
const sum = (figures: number[]) => figures.reduce((total, figure) => total + figure, 0);

// Membership is stored twice, in the group and in the user, and both sides have to agree. A member
// without a user document fails as well, because its groups are then undefined.
it('knows everybody it speaks of', () => {
  const emails = accounts.map(({ email }) => email);
  expect(GUESTS.filter(({ email }) => !emails.includes(email))).toEqual([]);
  for (const { id, members, admins = [], teams = [] } of groups) {
    for (const uid of members) {
      expect(documents[`users/${uid}`]?.groups).toContain(id);
      expect(documents[`groups/${id}/publicProfiles/${uid}`]).toBeDefined();
    }
    // Admins must be members too. A group without admins passes, as an empty list is contained in
    // any other.
    expect(members).toEqual(expect.arrayContaining(admins));
    expect(teams.filter((team) => !documents[`groups/${team}`])).toEqual([]);
  }
});

it('has a ledger that explains every balance and every tree', () => {
  const ledger = under<{ uid: string; amount: number; cost: number; offsetProject?: string }>('seedlings');
  for (const user of under<{ id: string; seedlingsEarned: number; offset: Record<string, number> }>(
    'users',
  )) {
    // Whatever is left in `offset` beside the balance is a number of trees for each project.
    const { seedlings, ...planted } = user.offset;
    const entries = ledger.filter(({ uid }) => uid === user.id);
    expect(seedlings).toBeGreaterThanOrEqual(0);
    expect(seedlings).toBe(sum(entries.map(({ amount }) => amount)));
    // Only income counts here. Entries of 40, 10 and -30 leave a balance of 20 but 50 seedlings
    // earned, so planting never lowers this figure.
    expect(user.seedlingsEarned).toBe(sum(entries.map(({ amount }) => Math.max(amount, 0))));
    for (const [project, amount] of Object.entries(planted)) {
      const plantings = entries.filter(({ offsetProject }) => offsetProject === project);
      // Amounts are negative for plantings, so the sign is turned before dividing: -30 at a cost
      // of 15 makes 2 trees.
      expect(amount).toBe(sum(plantings.map((planting) => -planting.amount / planting.cost)));
    }
  }
});

// The way to a price leads from the user to the company, from its group to the provider and from
// there to the projects. A project of another provider has no price in that table, so the
// comparison fails for it as well as for a wrong price.
it('plants only where the company may, and at the price that the content names', () => {
  const prices = (customer: string): Record<string, number> => {
    const provider = content['project-providers']?.find(
      ({ attributes }) => attributes.uid === documents[`groups/${customer}`]?.projectProvider,
    );
    const { data } = provider?.attributes.projects as { data: ContentEntry[] };
    return Object.fromEntries(data.map(({ attributes: { uid, cost } }) => [uid, cost]));
  };
  for (const { uid, offsetProject, cost } of under<{ uid: string; offsetProject?: string; cost: number }>(
    'seedlings',
  ))
    if (offsetProject) expect(prices(String(documents[`users/${uid}`]?.customer))[offsetProject]).toBe(cost);
});

it('leaves Mira a streak, seedlings to plant and a review to do', () => {
  const { today, start } = calendarFor(now);
  const days = under<{ uid: string; timestamp: Date }>('reviews').flatMap(({ uid, timestamp }) =>
    uid === 'mira' ? [dayOf(timestamp, TIME_ZONE)] : [],
  );
  // Today is still open, yet the streak below has to count at least ten days: a missing review for
  // the present day does not end it.
  expect(days).not.toContain(today);
  expect(streakOn(today, days)).toBeGreaterThanOrEqual(10);
  expect(Math.min(...days)).toBe(start);
  expect((documents['users/mira']?.offset as { seedlings: number }).seedlings).toBeGreaterThan(25);
  expect(documents['users/mira']?.timeZone).toBe(TIME_ZONE);
});

it('has paid for reading what the content promises', () => {
  // The keys are built like the `contentId` of a ledger entry: `article_` with the article's id,
  // or the challenge's uid with the id of a deep dive.
  const promised: Record<string, unknown> = Object.fromEntries([
    ...content.articles!.map(({ id, attributes }) => [`article_${id}`, attributes.seedlingReward]),
    ...content.challenges!.flatMap(({ attributes: { uid, deepDive } }) =>
      (deepDive as Rewarding[]).map(({ id, seedlingReward }) => [`${uid}_${id}`, seedlingReward]),
    ),
  ]);
  const paid = under<{ contentId?: string; amount: number }>('seedlings').filter(
    ({ contentId }) => contentId,
  );
  // Without this, an empty list would let the loop below pass without comparing anything.
  expect(paid.length).toBeGreaterThan(0);
  for (const { contentId = '', amount } of paid)
    expect(promised[contentId]).toContainEqual(expect.objectContaining({ seedlings: amount }));
});

it('has a guest before, in and after a challenge', () => {
  // The running challenge is looked at first, because a company may have an upcoming one at the
  // same time. Only people outside a running challenge are split into before and after.
  const stateOf = (uid: string) => {
    if (groups.some(({ members, challengeActive }) => challengeActive && members.includes(uid))) return 'in';
    return documents[`upcomingChallenges/${documents[`users/${uid}`]?.customer}`] ? 'before' : 'after';
  };
  // The part before the @ is the uid. Guests without a user document have no state and are left
  // out.
  const uids = GUESTS.map(({ email }) => email.replace(/@.*/, '')).filter((uid) => documents[`users/${uid}`]);
  expect(new Set(uids.map(stateOf))).toEqual(new Set(['before', 'in', 'after']));
});

it.each(['mira', 'rosa'])('remembers early challenges of the company and of the site for %s', (uid) => {
  const records = under<Group & { groupType: string }>('challenges').filter(({ members }) =>
    members.includes(uid),
  );
  // Winter gives a team and a site record, spring a team and a company record. Sorting makes the
  // order of the documents irrelevant.
  expect(records.map(({ groupType }) => groupType).toSorted()).toEqual(['mainGroup', 'site', 'team', 'team']);
});

it('has more sites, teams and people than the first three of each board', () => {
  const { sites, members } = documents['groups/birch'] as { sites: string[]; members: string[] };
  // The site is found through its members, so the test does not depend on which site Mira's team
  // belongs to.
  const home = groups.find(({ type, members: colleagues }) => type === 'site' && colleagues.includes('mira'));
  for (const board of [sites, members, home?.teams, home?.members]) expect(board?.length).toBeGreaterThan(3);
});

it('has content for every challenge that somebody takes part in', () => {
  const known = content.challenges?.map(({ attributes }) => attributes.uid);
  for (const { challengeHabits = [] } of groups)
    expect(known).toEqual(expect.arrayContaining(challengeHabits));
});

// Ages are in days. The ranges leave gaps around the changes, so a tree of 29 or 30 days proves
// nothing for either side, and the result does not hinge on the length of a month.
it('shows Mira trees of every age in one place', () => {
  const ages = under<{ uid: string; offsetProject?: string; timestamp: Date }>('seedlings')
    .filter(({ uid, offsetProject }) => uid === 'mira' && offsetProject === 'MADAGASCAR')
    .map(({ timestamp }) => (now.getTime() - timestamp.getTime()) / 86_400_000);
  // A tree changes its look after one, three and six months.
  for (const [from, to] of [
    [0, 28],
    [31, 89],
    [93, 181],
    [185, Infinity],
  ] as const)
    // prettier-ignore
    expect(ages.some((age) => age > from && age < to)).toBe(true);
});

it('leads to nothing that is missing', async () => {
  // Without options the cloud takes a free port and builds the sample world with its own address,
  // so the links in its state can really be fetched.
  const cloud = await startLocalCloud();
  const { content: entries, documents: stored, customers } = cloud.state;
  // In the JSON text an address ends at the next quotation mark. Addresses with https are not
  // matched and so not requested.
  const addresses = JSON.stringify([entries, stored, customers]).match(/http:[^"]+/g) ?? [];
  expect(addresses.length).toBeGreaterThan(100);
  const answers = await Promise.all(
    [...new Set(addresses)].map(async (address) => [address, (await fetch(address)).status]),
  );
  // Stopping comes before the expectation, so that a broken link does not leave the server
  // running.
  await cloud.stop();
  expect(answers.filter(([, status]) => status !== 200)).toEqual([]);
});
