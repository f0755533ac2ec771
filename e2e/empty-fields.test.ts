/*
 * Opens the main pages with a sample world in which most values are null, to show that they get by
 * without them. The world is built, emptied, and sent to the local cloud before the user signs in,
 * so the app does not see the full data first.
 */
import { sampleWorld } from '../local-cloud/sample/sample-world';
import { toJson, type World } from '../local-cloud/world/world';
import { button, control, expect, heading, signIn, tab, test } from './journey';

/** What a record cannot do without: what it is, whom it belongs to, and when it was made. */
const NEEDED = new Set([
  ...[
    'id',
    'uid',
    'type',
    'groupType',
    'customer',
    'customerId',
    'challengeId',
    'groupId',
    'projectProvider',
  ],
  ...['active', 'challengeActive', 'completedOnboarding', 'visibility', 'publishedAt', 'liveDate'],
  ...['timestamp', 'startTimestamp', 'endTimestamp', 'amount', 'offsetProject', 'cost', 'lat', 'lng'],
]);

/** Makes everything else null. Records stay, and so do lists of records or ids. */
function emptied(value: unknown): unknown {
  // Texts in lists are kept, because they may be ids. A record such as { id: 'a', name: 'x',
  // members: ['b'] } keeps its id and members, and its name becomes null.
  if (Array.isArray(value)) return value.map((entry) => (typeof entry === 'string' ? entry : emptied(entry)));
  if (typeof value !== 'object' || !value) return null;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, NEEDED.has(name) ? member : emptied(member)]),
  );
}

test('no page needs what services may leave empty', async ({ page, preview }) => {
  const { cloud, appUrl } = preview;
  const world = toJson(sampleWorld({ url: cloud.url, appUrl, now: cloud.now })) as World;
  const { documents = {}, content } = emptied(world) as World;
  // Emptying leaves an object with null inside. Here the object itself is missing as well.
  documents['users/mira']!.offset = null;
  // The rest of the world, such as its accounts, stays filled, since the sign-in needs it.
  await control(cloud.url, 'world', { ...world, documents, content });
  await signIn(page, preview, 'mira@birch.example');
  await expect(tab(page, 'Home')).toBeVisible();

  for (const [address, title, press] of [
    ['/', 'News'],
    ['/challenge', '“” Challenge'],
    ['/community', 'Member Leaderboard'],
    ['/community/team', 'Manage Members', 'Members'],
    ['/restoration', 'Your forest in Madagascar', 'Madagascar - 0'],
    ['/profile', 'Settings', 'Settings'],
  ] as const) {
    await page.goto(address);
    if (press) await button(page, press).click();
    await expect(heading(page, title)).toBeVisible();
  }
});
