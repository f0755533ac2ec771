/*
 * Browser tests of a newcomer's way from the sign-in to the main tabs, and of invitations that
 * meet the user there. A test prepares documents in the preview cloud, signs in through a mailed
 * link, lets `introduce` answer the first questions and then goes on to teams, challenge and
 * reward. Calls to `control` and `loseAnswer` disturb single requests and have to come before the
 * press that sends them. The repeated press then shows whether the app recovers without doing
 * anything twice. Since the question about notifications stays open in all tests, `introduce` has
 * to pass it by hand.
 */
import type { Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import {
  awaitStored,
  button,
  choose,
  control,
  expect,
  loseAnswer,
  openLink,
  pressAgain,
  requestLink,
  sentTo,
  signIn,
  test,
} from './journey';

/** Nobody answers the question about notifications, as in browsers that hardly show it. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // `permission` is a read-only property of the browser's class, so a plain assignment would not
    // change it.
    Object.defineProperty(Notification, 'permission', { value: 'default' });
    // This promise never settles. Code that waits for the answer would wait for ever, so the
    // screen has to offer another way on.
    Notification.requestPermission = () => new Promise(() => {});
  }),
);

/** The steps between the sign-in and the teams. */
async function introduce(page: Page, site: string) {
  await choose(page, 'Please Select a Site...', site);
  await choose(page, 'Please Select a Department...', 'IT');
  await button(page, 'Confirm').click();
  await button(page, 'Let’s Get Started!').click();
  await button(page, 'All Of The Above!').click();
  // One press has to select all four answers. Waiting for them keeps "Continue" from being pressed
  // too early.
  await expect(page.getByRole('button', { pressed: true })).toHaveCount(4);
  await button(page, 'Continue').click();
  await button(page, 'Activate').click();
  // "Activate" has asked the question that nobody answers, so this button is the way out. The
  // profile then says `notifications: false`, which the first test checks at its end.
  await button(page, 'Not Now').click();
}

/** Adds a site. `teams` says how many members each of its teams has. */
function addSite({ documents }: Preview['cloud'], teams: Record<string, number>) {
  documents.set('groups/lyon', { id: 'lyon', type: 'site', customer: 'birch', name: 'Lyon', members: [] });
  // Names double as ids, so a test can reach a team as `groups/Comet`. A size of 2 gives that team
  // the members Comet0 and Comet1, and a size of 0 gives an empty list. Only Quarry is locked.
  for (const [name, size] of Object.entries(teams))
    documents.set(`groups/${name}`, {
      id: name,
      type: 'team',
      customer: 'birch',
      site: 'lyon',
      name,
      members: Array.from({ length: size }, (_, index) => `${name}${index}`),
      isLocked: name === 'Quarry',
      challengeActive: true,
      challengeHabits: ['greenCommuter'],
    });
}

test('a new employee joins a team and takes the first review', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  addSite(preview.cloud, { Harbour: 7, Comet: 2, Quarry: 1, Pebble: 0, Lantern: 2, Meadow: 12 });
  documents.set('groupInvites/waiting', { group: 'owls', referrer: 'mira', email: 'jonas@birch.example' });
  await page.goto('/');
  await openLink(page, await requestLink(page, preview, 'jonas@birch.example'));
  await page.getByRole('textbox', { name: 'Display Name:' }).fill('Jonas the Green');
  await introduce(page, 'Lyon');

  await expect(page.getByRole('heading', { name: 'Better Together!' })).toBeVisible();
  const joins = page.getByRole('button', { name: /^Join: / });
  await expect(joins).toHaveCount(3);
  await button(page, 'View All').click();
  await expect(page.getByText('Birch & Co Teams')).toBeVisible();
  // A list check compares every match, so names that are in the page but not visible must be left
  // out.
  const names = page.getByText(/^(Harbour|Comet|Quarry|Pebble|Lantern|Meadow)$/).filter({ visible: true });
  // Smaller teams come first: 0, 1, 2, 2, 7 and 12 members. Comet and Lantern are equal with 2 and
  // stand in the order of their names.
  await expect(names).toHaveText(['Pebble', 'Quarry', 'Comet', 'Lantern', 'Harbour', 'Meadow']);
  // The locked Quarry stays in the list, but cannot be joined.
  await expect(page.getByRole('button', { name: 'Join', disabled: true })).toHaveCount(1);

  // The index counts from 0 and includes the locked team: Pebble, Quarry, Comet. After Comet is
  // gone, the same index leads to Lantern.
  await joins.nth(2).click();
  await expect(button(page, 'Join Comet')).toBeVisible();
  // The team disappears while its page is open. Joining must fail with an alert and lead back to a
  // list without it.
  documents.remove('groups/Comet');
  await button(page, 'Join Comet').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect(names).toHaveText(['Pebble', 'Quarry', 'Lantern', 'Harbour', 'Meadow']);
  await joins.nth(2).click();
  await expect(button(page, 'Join Lantern')).toBeVisible();
  // This time the team still exists but gets locked before the press. Its button must turn off,
  // and the list then has two disabled ones, Quarry and Lantern.
  documents.update('groups/Lantern', { isLocked: true });
  await button(page, 'Join Lantern').click();
  await expect(button(page, 'Join Lantern')).toBeDisabled();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Join', disabled: true })).toHaveCount(2);

  await joins.first().click();
  await expect(page.getByText('Site - Lyon')).toBeVisible();
  // Pebble has no members, so its page shows no count.
  await expect(page.getByText('Total Members')).toBeHidden();
  await button(page, 'Join Pebble').click();
  await expect(page.getByRole('dialog')).toContainText('“Green Commuter” challenge');
  await button(page, 'Start Challenge').click();

  const slide = page.getByRole('heading', { name: 'Green Commuter' });
  await expect(slide).toBeVisible();
  // Each click moves one slide on. Waiting for the new value before the next click keeps a click
  // from falling into the change of slides.
  for (const step of ['2', '3', '4', '5']) {
    await page.mouse.click(300, 400);
    await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', step);
  }
  await expect(button(page, 'Skip')).toBeHidden();
  // Makes the first "Yes" fail. The second must succeed, and the count of 1 at the end shows that
  // only one answer was counted.
  await control(preview.cloud.url, 'fail', { path: '/tasks/dailyReview', status: 500 });
  await button(page, 'Yes').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await pressAgain(page, 'Yes');

  // The reward stays open when the main tabs appear.
  const reward = page.getByRole('dialog');
  await expect(reward).toContainText('Welcome Reward!');
  await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toBeVisible();
  await expect(reward).toContainText('25 Seedlings');
  // Time for a second dialog to turn up. The reward must still be the only one.
  await page.waitForTimeout(1000);
  await expect(reward).toHaveCount(1);
  await button(page, 'Plant').click();
  // The waiting invitation, present since before the sign-in, is held back until the reward is
  // done.
  await expect(reward).toContainText('Mira Okafor Invites You to Join the Night Owls Team!');
  await reward.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Forest', selected: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect
    .poll(() => documents.get('users/jonas'))
    .toMatchObject({ department: 'it', notifications: false, greenCommuter: { count: 1 } });
  expect(documents.get('publicProfiles/jonas')).toMatchObject({ displayName: 'Jonas the Green' });
});

test('a new team is made once, and without a challenge the app begins at once', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  const company = documents.get<{ teamChallenge: object }>('groups/quenda')!;
  // Only `active` changes. The other settings of the challenge are carried over from the existing
  // document.
  documents.update('groups/quenda', { teamChallenge: { ...company.teamChallenge, active: false } });
  await page.goto('/');
  await page.getByTestId('enter-email-input').fill('sam@partner.example');
  await page.getByRole('switch').click();
  await button(page, 'Next').click();
  await choose(page, 'Select Company', 'Zelkora');
  await pressAgain(page, 'Next');
  await page.getByRole('heading', { name: 'Check your email' }).waitFor();
  // The last mail holds the link only once it has been sent, which is why the heading is awaited
  // before.
  await page.goto(preview.cloud.state.mails.at(-1)!.link!);
  await introduce(page, 'Edinburgh');

  await button(page, 'Create Team').click();
  const name = page.getByPlaceholder('Enter Your Team Name');
  await name.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Please enter a team name.');
  await name.fill('Bog Friends');
  // Listening starts before the press, and the promise is awaited only afterwards. Otherwise the
  // chooser could open before anyone listens.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Change the picture' }).click();
  await (await chooser).setFiles('libs/mobile/ui-kit/assets/seedling@3x.png');
  // With this path failing, the first attempt to make the team ends in an alert. The name changes
  // before the second attempt, so the check of the teams below can tell which attempt was kept.
  await control(url, 'fail', { path: '/v0/b/sylva/o', status: 403 });
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await name.fill('Bog Friends Forever');
  // A query tries four times by itself. All of them fail.
  await control(url, 'fail', { path: '/tasks/createGroupInvite', status: 500, times: 4 });
  await pressAgain(page, 'Next');
  await expect(page.getByRole('heading', { name: 'Invite Your Team Members' })).toBeVisible();
  await expect(button(page, 'Copy')).toBeDisabled();
  const emails = page.getByRole('textbox', { name: 'Email Invite' });
  // Without a status, this only delays the answer by a second. Meanwhile the next address is
  // typed, and the late answer must not clear it from the field.
  await control(url, 'fail', { path: '/tasks/inviteUsersByEmail', delay: 1000 });
  await emails.fill('ada@quenda.example');
  await button(page, 'Invite').click();
  await emails.fill('ben@quenda.example');
  await expect(page.getByRole('alert').filter({ hasText: /sent/i })).toBeVisible();
  await expect(emails).toHaveValue('ben@quenda.example');
  // The link arrives only after the four failed tries, hence the longer timeout. The field shows
  // it shortened, with three dots at the end.
  await expect(page.getByRole('textbox', { name: 'Direct Link' })).toHaveValue(/^127\.0\.0\.1.*\.\.\.$/, {
    timeout: 20_000,
  });
  await expect(button(page, 'Copy')).toBeEnabled();
  await page.goBack();
  await button(page, 'Skip').click();
  await expect(page.getByText('Site - Edinburgh')).toBeVisible();

  await control(url, 'fail', { path: '/tasks/welcomeReward', status: 500 });
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  // The first request failed outright. For the second, only the answer is lost, and the reward
  // must appear all the same.
  await loseAnswer(page, '/tasks/welcomeReward');
  await pressAgain(page, 'Next');
  await expect(page.getByRole('dialog')).toContainText('you are awarded 7 seedlings');
  const teams = documents.find<{ image: string }>(
    'groups',
    ['members', 'array-contains', 'sam'],
    ['type', '==', 'team'],
  );
  // The expected list has exactly one entry, so a team left over from the failed first attempt
  // would break the test.
  expect(teams.map(({ data }) => data)).toEqual([
    expect.objectContaining({ name: 'Bog Friends Forever', image: expect.stringContaining('groupAvatar') }),
  ]);
  await button(page, 'Restore').click();
  await expect(page.getByRole('tab', { name: 'Restoration', selected: true })).toBeVisible();
});

test('a new user who reloads the app continues with the answers and the invitation from before', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  documents.set('groupInvites/inv1', { group: 'owls', referrer: 'mira', consumable: true });
  await page.goto('/invite?id=inv1');
  await page.goto(await requestLink(page, preview, 'jonas@birch.example'));
  await introduce(page, 'Hamburg');
  await page.getByRole('heading', { name: 'Better Together!' }).waitFor();
  await page.reload();
  // The box carries its answer in its name, so this shows that the site outlived the reload.
  await expect(page.getByRole('combobox', { name: 'Hamburg' })).toBeVisible();
  await choose(page, 'Please Select a Department...', 'HR');
  await choose(page, 'Please Select a Site...: Hamburg', 'Porto');
  // The keyboard puts the focus on this button before the modal opens. That gives the focus a
  // definite place to return to.
  await button(page, 'Confirm').press('Enter');
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Are you sure you want to switch to Porto?');
  // Tab stays within the modal. When it closes, the focus goes back to the button.
  for (const name of ['Close', 'No', 'Confirm']) {
    await page.keyboard.press('Tab');
    await expect(modal.getByRole('button', { name, exact: true })).toBeFocused();
  }
  // Two more steps from the last button lead round to "Close" again.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(modal.getByRole('button', { name: 'Close' })).toBeFocused();
  // Closes the modal without switching the site, so the question has to be asked a second time.
  await page.keyboard.press('Enter');
  await expect(button(page, 'Confirm')).toBeFocused();
  await pressAgain(page, 'Confirm');
  await modal.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('heading', { name: 'Welcome to sylva x Birch & Co' })).toBeVisible();
  expect(documents.get<{ members: string[] }>('groups/porto')!.members).toContain('jonas');

  // Onboarding ends on another device.
  documents.update('users/jonas', { completedOnboarding: true });
  await expect(modal).toContainText('Mira Okafor Invites You to Join the Night Owls Team!');
  // Nobody has pressed a button in the invitation. Having been shown is enough to keep it away
  // after the reload, provided that this was stored first.
  await awaitStored(page);
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(modal).toBeHidden();
});

test('an invitation is accepted only when the backend says so', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  await signIn(page, preview, 'kofi@birch.example');
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // This group cannot be loaded, so the dialog shows an error and offers nothing to accept.
  documents.set('groupInvites/inv0', { group: 'gone', referrer: 'mira', consumable: true });
  documents.set('groupInvites/inv1', { group: 'owls', referrer: 'mira', consumable: true });
  const invitation = page.getByRole('dialog');
  await page.goto('/invite?id=inv0');
  await expect(invitation).toContainText('Oops, something went wrong.');
  await expect(button(page, 'Accept')).toBeDisabled();
  await page.goto('/invite?id=inv1');
  await expect(invitation).toContainText('Mira Okafor Invites You to Join the Night Owls Team!');
  await expect(invitation).toContainText('3 Members');
  // The status says 200 and only the body tells of the refusal. An app that looked at the status
  // alone would close the dialog here.
  await control(url, 'fail', { path: '/tasks/consumeInvitation', status: 200, body: { success: false } });
  await button(page, 'Accept').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await pressAgain(page, 'Accept');
  await expect(invitation).toBeHidden();
  expect(documents.get<{ members: string[] }>('groups/owls')!.members).toContain('kofi');
});

test('a newcomer whose first answer got lost is welcomed all the same, and once', async ({
  page,
  preview,
}) => {
  const { documents, url } = preview.cloud;
  const team = documents.get<{ members: string[] }>('groups/owls')!;
  // The newcomer is already in a team, so no team has to be chosen after the introduction.
  documents.update('groups/owls', { members: [...team.members, 'jonas'] });
  await page.goto('/');
  await page.goto(await requestLink(page, preview, 'jonas@birch.example'));
  await introduce(page, 'Hamburg');
  await button(page, 'Skip').click();
  await page.route('**/tasks/dailyReview', async (route) => {
    // The request reaches the backend and takes effect there. Aborting afterwards makes the app
    // see a failed connection.
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Yes').click();

  const reward = page.getByRole('dialog');
  await expect(reward).toContainText('Welcome Reward!');
  await expect(reward).toContainText('25 Seedlings');
  await expect.poll(() => documents.get('users/jonas')).toMatchObject({ completedOnboarding: true });
  await awaitStored(page);
  // As if the end of onboarding had been lost as well.
  documents.update('users/jonas', { completedOnboarding: false });
  // The app must finish onboarding again by itself, without another press and without showing the
  // reward twice.
  await page.reload();
  await expect.poll(() => documents.get('users/jonas')).toMatchObject({ completedOnboarding: true });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(reward).toBeHidden();
  // Counts the requests from before and after the reload together, so the reward was asked for
  // once in all.
  expect(await sentTo(url, '/tasks/welcomeReward')).toHaveLength(1);
});
