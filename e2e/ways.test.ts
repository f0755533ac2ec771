/*
 * Browser tests of what reaches the user from outside the current screen: addresses, invitations,
 * notices and the reminder. The tests drive the page as a user would and check the screen, the
 * documents of the preview cloud, or both. Test and backend work on the same documents, so a
 * change made midway plays the part of another person or device. Several tests end by checking
 * that something stays away. Such a check passes at once when nothing is there, so a finished
 * screen or a pause has to come first.
 */
import { beginInFernhill } from './fernhill';
import { awaitStored, expect, loseAnswer, openLink, requestLink, signIn, test } from './journey';

test('addresses open screens of the app, but only after the sign-in and only some', async ({
  page,
  preview,
}) => {
  // Playwright looks a locator up anew at each use, so this one stands for whichever dialog is
  // open at the moment, even after another page load.
  const modal = page.getByRole('dialog');
  await page.goto('/article/12');
  // The sign-in form has to be visible first. Only then does the check for no dialog show that the
  // article was held back, and not merely that the page was still empty.
  await expect(page.getByText('Enter Work Email')).toBeVisible();
  await expect(modal).toBeHidden();

  await signIn(page, preview, 'kofi@birch.example');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/community/team');
  await expect(page.getByRole('tab', { name: 'Team', selected: true })).toBeVisible();
  await page.goto('/article/12');
  await expect(modal).toContainText('Redirecting to article...');
  // Presses near the top left corner of the button instead of its centre, where Playwright would
  // click by default.
  await modal.getByRole('button', { name: 'Close' }).click({ position: { x: 9, y: 9 } });
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await page.goto('/delete-account');
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  await expect(modal).toBeHidden();
});

test('an invitation from a link opens first, then the one that came by mail', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  const modal = page.getByRole('dialog');
  await signIn(page, preview, 'kofi@birch.example');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Only the second invitation carries an email address, which lets it reach the user without a
  // link. Both name the same group and referrer, so their dialogs read alike and only the order
  // tells them apart: the first must be closed before the next is expected.
  documents.set('groupInvites/inv1', { group: 'commuters', referrer: 'mira' });
  documents.set('groupInvites/waiting', {
    group: 'commuters',
    referrer: 'mira',
    email: 'kofi@birch.example',
  });

  await page.goto('/invite?id=inv1');
  await expect(modal).toContainText('Mira Okafor Invites You to Join the Green Commuters Team!');
  await modal.getByRole('button', { name: 'Close' }).first().click();
  await expect(modal).toBeHidden();
  // An empty id names no invitation, so the dialog that opens now must come from the waiting one.
  await page.goto('/invite?id=');
  await expect(modal).toContainText('Mira Okafor Invites You to Join the Green Commuters Team!');
});

test('an invitation to the user’s own team opens the team and does not ask to join', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, { reviewed: ['11'] });
  // Two ids for the same team, so that the second link is a new invitation and not a repetition of
  // the first.
  for (const id of ['own', 'other'])
    documents.set(`groupInvites/${id}`, { group: 'g-team1', referrer: 'u2' });
  const team = page.getByRole('heading', { name: 'Blue Foxes' });
  await page.goto('/invite?id=own');
  await expect(team).toBeVisible();
  // Leaves the team for the settings, so that the second link has a screen to replace. Otherwise
  // the team's heading would still be there from the first link and prove nothing.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  await openLink(page, '/invite?id=other');
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeHidden();
  await expect(team).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  // After the user was removed from the team, the link invites again.
  documents.update('groups/g-team1', { members: ['u2'] });
  await page.goto('/invite?id=own');
  await expect(page.getByRole('dialog')).toContainText('Ben Invites You to Join the Blue Foxes Team!');
});

test('an invitation is kept during the sign-in by mail, even if that ends in another browser tab', async ({
  page,
  preview,
  context,
}) => {
  preview.cloud.documents.set('groupInvites/inv1', { group: 'owls', referrer: 'mira', consumable: true });
  await page.goto('/invite?id=inv1');
  const link = await requestLink(page, preview, 'kofi@birch.example');
  // Pages of one browser context share their storage, so the second tab can know of the invitation
  // opened in the first. A page of a new context would start empty.
  const other = await context.newPage();
  await other.goto(link);
  const invitation = other.getByRole('dialog');
  await expect(invitation).toContainText('Mira Okafor Invites You to Join the Night Owls Team!');
  await invitation.getByRole('button', { name: 'Decline' }).click();
  await expect(invitation).toBeHidden();
  // The answer to the invitation must outlast the reload, so the test lets it be stored before it
  // loads the page again.
  await awaitStored(other);
  await other.reload();
  await expect(other.getByRole('tab', { name: 'Home' })).toBeVisible();
  await other.waitForTimeout(1000);
  await expect(invitation).toBeHidden();
});

test('an accepted invitation does not come back when the backend’s answer is lost', async ({
  page,
  preview,
}) => {
  await beginInFernhill(page, preview, { reviewed: ['11'] });
  const invitation = { group: 'g-team2', referrer: 'u3', email: 'mia@fernhill.example' };
  preview.cloud.documents.set('groupInvites/waiting', invitation);
  await page.reload();
  // The backend still does its work, as the members at the end show. Only its answer does not
  // arrive.
  await loseAnswer(page, '/tasks/consumeInvitation');
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect(page.getByRole('dialog')).toBeHidden();
  // Arrays must agree in length and order here, so u1 has to be in the list exactly once, after
  // the other three.
  expect(preview.cloud.documents.get('groups/g-team2')).toMatchObject({ members: ['u3', 'u4', 'u5', 'u1'] });
});

test('an invitation of a link counts as accepted when only the answer is lost', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  await beginInFernhill(page, preview, { reviewed: ['11'] });
  documents.set('groupInvites/i1', { group: 'g-team2', referrer: 'u3', consumable: true });
  await page.goto('/invite?id=i1');
  await loseAnswer(page, '/tasks/consumeInvitation');
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  // Here the lost answer raises no alert, unlike that for the invitation with an email address in
  // the test above.
  await expect(page.getByRole('alert')).toBeHidden();
  expect(documents.get('groups/g-team2')).toMatchObject({ members: ['u3', 'u4', 'u5', 'u1'] });
});

test('a dismissed invitation does not come back with the reward', async ({ page, preview }) => {
  await beginInFernhill(page, preview, { reviewed: ['03'] });
  const invitation = { group: 'g-team2', referrer: 'u3', email: 'mia@fernhill.example' };
  preview.cloud.documents.set('groupInvites/waiting', invitation);
  await page.reload();
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText('Ida Invites You to Join the Red Owls Team!');
  await modal.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab', { name: 'Challenge' }).click();
  await page.getByRole('button', { name: 'Do The Review' }).click();
  // Without `exact`, the name would match any button whose name contains these two letters, in
  // upper or lower case.
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await modal.getByRole('button', { name: 'Got It' }).click();
  await modal.getByRole('button', { name: 'Plant' }).click();
  await expect(page.getByRole('tab', { name: 'Forest', selected: true })).toBeVisible();
  // The locator has matched both the invitation and the reward by now. The pause gives either of
  // them time to come back before the last check.
  await page.waitForTimeout(1000);
  await expect(modal).toBeHidden();
});

test('a tab that cannot be drawn leaves the others working', async ({ page, preview }) => {
  await beginInFernhill(page, preview);
  // The object belongs to the preview's own content, so the assignment below changes what the
  // cloud holds. The working image is kept to be put back later.
  const { attributes } = preview.cloud.state.content.challenges![0]!;
  const { image } = attributes;
  attributes.image = { data: { attributes: null } };
  const challenge = page.getByRole('tab', { name: 'Challenge' }).last();
  await challenge.click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByRole('textbox', { name: 'Your name' })).toHaveValue('Mia');
  await challenge.click();
  // Put back only after the tab was opened again. The button must then draw it without a reload of
  // the page.
  attributes.image = image;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('button', { name: 'Do The Review' })).toBeVisible();
});

test('unread notices open one after the other', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  // The copy differs from the first notice only in its id and headings, so whatever makes the
  // first one open for this user holds for the second too.
  const notice = documents.get<object>('notifications/first-forest')!;
  documents.set('notifications/second', {
    ...notice,
    id: 'second',
    headings: { en: 'Five days in a row' },
  });
  await signIn(page, preview, 'mira@birch.example');
  await page.getByRole('heading', { name: 'Your forest grows' }).waitFor();
  // The second press of a double press must not close the next notice.
  await page.getByRole('button', { name: 'Lovely' }).dblclick({ delay: 60 });
  await page.getByRole('heading', { name: 'Five days in a row' }).waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(() => documents.get('notifications/second')).toMatchObject({ read: true });
});

test.describe('the reminder', () => {
  // A fixed zone makes the result independent of the machine. This one has no summer time.
  test.use({ timezoneId: 'Africa/Johannesburg' });

  test('keeps its hour on a new device, and ends when notifications are no longer allowed', async ({
    page,
    preview,
  }) => {
    const { documents } = preview.cloud;
    documents.update('users/kofi', { notifications: true });
    // `former` serves as a marker: once it is gone, the app has rewritten the document, and a
    // single look shows whether '06' survived. Without that wait, the look could come before the
    // app had done anything.
    documents.set('push/kofi', { dailyReview: '06', former: 'group' });
    await page.context().grantPermissions(['notifications']);
    await signIn(page, preview, 'kofi@birch.example');
    await expect.poll(() => documents.get('push/kofi')).not.toHaveProperty('former');
    expect(documents.get('push/kofi')).toMatchObject({ dailyReview: '06' });

    // The app starts again without the permission. Then the profile must turn to false and the
    // hour must leave the push document.
    await page.context().clearPermissions();
    await page.reload();
    await expect.poll(() => documents.get('users/kofi')).toMatchObject({ notifications: false });
    await expect.poll(() => documents.get('push/kofi')).not.toHaveProperty('dailyReview');
  });
});
