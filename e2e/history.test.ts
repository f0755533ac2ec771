import type { Page } from '@playwright/test';
import { beginInFernhill } from './fernhill';
import { control, expect, heading, tab, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

const closeMark = (page: Page) => page.getByRole('button', { name: 'Close' });

/** Expects these texts in the page that lies over the tabs. */
async function showsAll(page: Page, texts: (string | RegExp)[]) {
  for (const text of texts) await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
}

/** Days with reviews. Today is one of them, so no sheet asks for a review and covers the tab. */
const reviewed = ['09', '10', '11'];

const members = ['u1', 'u2', 'u3', 'u4', 'u5'];

/** How everybody did in the last challenge. */
const lastChallenge = {
  id: 'may',
  challengeSource: 'lightsOff',
  participants: members,
  startTimestamp: new Date('2025-05-01T00:00+02:00'),
  endTimestamp: new Date('2025-05-30T23:59+02:00'),
  seedlingsEarned: 310,
  estimatedCO2Reduction: 12_500,
  totalActions: 84,
};
const results = {
  'challengesNew/may/publicProfiles/u1': {
    displayName: 'Mia',
    seedlingsEarned: 90,
    estimatedCO2Reduction: 1600,
    totalActions: 24,
    sqmRestored: 18,
  },
  'challengesNew/may/publicProfiles/u3': { displayName: 'Ida', seedlingsEarned: 110 },
  'challengesNew/may/teams/g-team1': { id: 'g-team1', name: 'Blue Foxes', seedlingsEarnedPerUser: 70 },
};

/** An earlier challenge, for which each group has a record of its own. */
const early = { challengeId: 'early', timestamp: new Date('2024-03-10T12:00+01:00'), habits: ['recycling'] };
const earlyResults = {
  'challenges/early-team': {
    ...early,
    groupType: 'team',
    members: ['u1', 'u2'],
    challengeDuration: -30,
    seedlingsEarned: 150,
  },
  'challenges/early-company': {
    ...early,
    groupType: 'mainGroup',
    members,
    seedlingsEarnedAllTeams: 120,
    mostActiveUsers: ['Ida', 'Ben', 'Mia', 'Tom'].map((displayName, place) => ({
      uid: ['u3', 'u2', 'u1', 'u4'][place],
      displayName,
      seedlingsEarned: 90 - place,
    })),
    mostActiveTeams: [{ groupId: 'g-team1', groupName: 'Blue Foxes', seedlingsEarnedPerUser: 75 }],
  },
};

test('past challenges show their results, in the old and the new kind of records', async ({
  page,
  preview,
}) => {
  await beginInFernhill(page, preview, {
    reviewed,
    deepDive: [{ id: 5, title: 'How Lamps Work' }],
    changes: { 'challengesNew/may': lastChallenge, ...results, ...earlyResults },
  });
  await tab(page, 'Challenge').click();
  await tab(page, 'History').click();
  await expect(heading(page, 'Past Challenges')).toBeVisible();
  const details = page.getByRole('button', { name: 'Details' });
  await expect(details.locator('..')).toHaveText([
    '10.03.24 - 09.04.24Recycle Your TrashDetails',
    '01.05.25 - 30.05.25Lights OffDetails',
  ]);

  await details.first().click();
  await showsAll(page, [
    'Recycle Your Trash',
    'Dates: Mar 10 - Apr 09',
    'Ida - 1st place! 👑',
    'Mia - 3rd place! ✌️',
    'Congratulations, you earned 88 seedlings!',
    // Only the first three are praised.
    'Tom',
    'Blue Foxes - 1st place! 👑',
    'Congratulations, your team earned 75 seedlings per member!',
    '150Team Seedlings Progress',
    '150Company Seedlings Progress',
  ]);
  await closeMark(page).click();

  await details.last().click();
  await showsAll(page, [
    'Lights Off',
    'Dates: May 01 - May 30',
    'Congratulations! In 30 days you and 4 of your colleagues have earned 310 seedlings, reduced approximately 13 kgCO2, restored 0 sqm of land and completed 84 actions.',
    '90Seedlings Earned',
    '1600 gEstimated CO2 Reduction',
    '18sqm Restored',
    '24Total Actions',
    'Ida - 1st place! 👑',
    'earned 110 seedlings!',
    'Congratulations, you earned 90 seedlings!',
    'Congratulations, your team earned 70 seedlings per member!',
    'How Lamps Work',
  ]);
});

test('a challenge that ends while the app is open shows how it went, and stays in the history', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, { reviewed, changes: results });
  await tab(page, 'Challenge').click();
  await expect(tab(page, 'Deep Dive')).toBeVisible();
  await expect(tab(page, 'History')).toBeHidden();

  documents.update('groups/g-team1', { challengeActive: false });
  documents.update('users/u1', { showChallengeEnd: 'may' });
  await expect(heading(page, 'The challenge has ended')).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect.poll(() => documents.get('users/u1')).not.toHaveProperty('showChallengeEnd');
  // The backend writes the challenge's record later, and its end later still.
  await expect(async () => {
    await page.clock.runFor(3000);
    await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.', { timeout: 500 });
  }).toPass();
  const { endTimestamp, ...unfinished } = lastChallenge;
  documents.set('challengesNew/may', unfinished);
  await page.clock.runFor(5000);
  await showsAll(page, [/^Congratulations! In 1 days/]);
  await expect(page.getByText(/^Dates:/)).toBeHidden();
  documents.update('challengesNew/may', { endTimestamp });
  await page.clock.runFor(5000);
  await showsAll(page, [
    /^Congratulations! In 30 days/,
    'You can always find this summary in the challenge history.',
    '90Seedlings Earned',
  ]);
  await closeMark(page).click();
  await expect(heading(page, 'No Active Challenge')).toBeVisible();

  await tab(page, 'History').click();
  await page.getByRole('button', { name: 'Details' }).click();
  await showsAll(page, ['Lights Off', /^Congratulations! In 30 days/]);
  await expect(heading(page, 'The challenge has ended')).toBeHidden();
  await expect(page.getByText('You can always find this summary')).toBeHidden();
});

test('the end of a challenge shows only after the open dialog, even if the app is closed meanwhile', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, { reviewed, changes: { 'challengesNew/may': lastChallenge } });
  await tab(page, 'Challenge').click();
  // This tab has been open, so it keeps working behind the next one.
  await expect(heading(page, 'Lights Off')).toBeVisible();
  await tab(page, 'Actions').click();
  await page.getByRole('button', { name: 'What does this mean?' }).click();
  documents.update('users/u1', { showChallengeEnd: 'may', notifications: true });
  await expect(page.getByText('17:00')).toBeAttached();
  await expect(heading(page, 'The challenge has ended')).toBeHidden();

  await page.goto('/');
  await expect(heading(page, 'The challenge has ended')).toBeVisible();
  await expect.poll(() => documents.get('users/u1')).not.toHaveProperty('showChallengeEnd');
});

test('when the service fails, loaded records stay and missing ones show an error', async ({
  page,
  preview,
}) => {
  const { url } = preview.cloud;
  const refuse = (path: string) => control(url, 'fail', { path, status: 403, times: 1000 });
  await beginInFernhill(page, preview, { reviewed, changes: { 'challengesNew/may': lastChallenge } });
  await refuse('challenges');
  await tab(page, 'Challenge').click();
  await page.clock.runFor(8000);
  await tab(page, 'History').click();
  const details = page.getByRole('button', { name: 'Details' });
  await expect(details).toBeVisible();
  await page.clock.runFor(8000);
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');

  // Two hours later, the app loads the records again.
  const now = '2025-06-11T12:00:00+02:00';
  await control(url, 'clock', { now });
  await page.clock.setSystemTime(now);
  await refuse('challengesNew');
  await page.goto('/challenge/history');
  await details.click();
  await expect(page.getByText(/^Congratulations! In 30 days/)).toBeVisible();
});
