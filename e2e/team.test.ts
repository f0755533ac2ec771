/*
 * Follows a team lead through the community pages: locking the team, promoting and removing
 * members, renaming, leaving and joining another team. Steps are made on the page and compared
 * with the group record in the cloud or with the rows read out by their labels. The second test
 * changes that record from outside between ticking members and promoting them, as another lead
 * would.
 */
import type { Page } from '@playwright/test';
import { beginAtAlderWorks } from './alder-works';
import { button, control, expect, heading, tab, test } from './journey';

/** The rows of a board or a list, as they are read out. */
const rows = (page: Page) =>
  page
    .getByRole('img', { name: /^\d+, / })
    .filter({ visible: true })
    .evaluateAll((found) => found.map((row) => row.getAttribute('aria-label')));

test('a lead runs a team, leaves it and joins another', async ({ page, preview }) => {
  const { url, documents } = preview.cloud;
  await beginAtAlderWorks(page, preview);
  await tab(page, 'Community').click();
  await expect(heading(page, 'Alder Works')).toBeVisible();
  await expect(page.getByText('6,500')).toBeVisible();
  await expect(page.getByText('312')).toBeVisible();
  await expect(heading(page, 'Site Leaderboard')).toBeVisible();
  await expect(page.getByText('No Team Yet?')).toBeHidden();

  await tab(page, 'Team').click();
  await expect(heading(page, 'Green Foxes')).toBeVisible();
  await expect(page.getByText('Team Lead mira (You)')).toBeVisible();
  await expect(page.getByText('4 Active Members')).toBeVisible();
  const unlocked = page.getByText(/^This team is unlocked\./);
  await expect(unlocked).toBeVisible();
  await expect(button(page, 'Invite')).toBeHidden();

  // During the two seconds of delay the button already says Unlock, as the app shows the change
  // before it is confirmed. Once the refusal arrives, it has to return to Lock.
  await control(url, 'fail', { path: 'groups', status: 403, delay: 2000 });
  await button(page, 'Lock').click();
  await expect(button(page, 'Unlock')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect(button(page, 'Lock')).toBeVisible();
  await button(page, 'Lock').click();
  // The button alone proves nothing, since it changes before the answer. The record shows that the
  // team is really locked.
  await expect.poll(() => documents.get('groups/tGreen0001')).toMatchObject({ isLocked: true });
  await expect(button(page, 'Unlock')).toBeVisible();
  await expect(page.getByText(/^This team is locked\. No new members can join/)).toBeVisible();

  await button(page, 'Members').press('Enter');
  await expect(heading(page, 'Manage Members')).toBeVisible();
  // rows reads the page once without waiting, so it has to be polled until the list is there. The
  // list leaves out mira, who is managing it.
  await expect.poll(() => rows(page)).toEqual(['1, Ben', '2, Cleo', '3, Wondrous Elephant Foot Yam']);
  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: /Ben/ }).click();
  await page.getByRole('checkbox', { name: /Cleo/ }).click();
  await button(page, 'Make Team Lead').click();
  await expect(page.getByRole('alert')).toHaveText('Success! Ben and Cleo have become Team Leads!');
  await expect
    .poll(() => rows(page))
    .toEqual(['1, Ben (Team Lead)', '2, Cleo (Team Lead)', '3, Wondrous Elephant Foot Yam']);
  await expect(button(page, 'Edit')).toBeFocused();

  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: /Elephant/ }).click();
  await button(page, 'Remove').click();
  // A locator is looked up anew at each use, so this one also serves the question about leaving
  // the team.
  const modal = page.getByRole('dialog');
  await expect(modal).toContainText(
    'Are you sure you want to remove Wondrous Elephant Foot Yam from this team?',
  );
  await modal.getByRole('button', { name: 'Confirm' }).click();
  await expect(modal).toBeHidden();
  await button(page, 'Back').click();
  // Focus returns to the button that opened the list, so that keyboard users continue where they
  // left off.
  await expect(button(page, 'Members')).toBeFocused();
  await expect(page.getByText('Team Leads mira (You), Ben and Cleo')).toBeVisible();
  // Four members less the one removed.
  await expect(page.getByText('3 Active Members')).toBeVisible();
  // The board ranks by seedlings, so Cleo with 20 comes before Ben with 10, unlike in the list of
  // members.
  await expect
    .poll(() => rows(page))
    .toEqual(['1, mira (You), 40 Seedlings', '2, Cleo, 20 Seedlings', '3, Ben, 10 Seedlings']);

  await button(page, 'Edit').click();
  await expect(heading(page, 'Edit Your Team')).toBeVisible();
  const name = page.getByRole('textbox', { name: 'Enter Your Team Name' });
  await expect(name).toHaveValue('Green Foxes');
  await name.fill('Blue Foxes');
  await button(page, 'Done').click();
  await expect(heading(page, 'Blue Foxes')).toBeVisible();
  await button(page, 'Leave').click();
  await expect(modal).toContainText('Are your sure you want to leave this team?');
  await modal.getByRole('button', { name: 'Confirm' }).click();

  await expect(heading(page, 'Join Your Team')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Join: / })).toHaveCount(3);
  await expect(page.getByRole('button', { name: /^Join: /, disabled: true })).toHaveCount(2);
  await tab(page, 'Company').click();
  // This question was hidden while mira had a team. It appears now that she has left, and must
  // vanish again once she has joined another.
  await expect(heading(page, 'No Team Yet?')).toBeVisible();
  await button(page, 'Join Team').click();
  // The first press only picks the team; the second one joins it.
  await button(page, 'Join: Alpine Otters').click();
  await button(page, 'Join Alpine Otters').click();
  await expect(heading(page, 'Alpine Otters')).toBeVisible();
  await expect(page.getByText('Team Lead Eli')).toBeVisible();
  await expect(page.getByText('2 Active Members')).toBeVisible();
  await tab(page, 'Company').click();
  await expect(heading(page, 'Alder Works')).toBeVisible();
  await expect(page.getByText('No Team Yet?')).toBeHidden();
});

test('only users who are still members become leads', async ({ page, preview }) => {
  const { documents } = preview.cloud;
  await beginAtAlderWorks(page, preview);
  await tab(page, 'Community').click();
  await tab(page, 'Team').click();
  await button(page, 'Members').click();
  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: /Ben/ }).click();
  await page.getByRole('checkbox', { name: /Cleo/ }).click();
  // Another lead removes Cleo.
  documents.update('groups/tGreen0001', { members: ['uMira00001', 'uBen000001', 'uDana00001'] });
  // Both were ticked, but only Ben still belongs to the team. The message must name those actually
  // promoted, here in the singular.
  await button(page, 'Make Team Lead').click();
  await expect(page.getByRole('alert')).toHaveText('Success! Ben has become a Team Lead!');
  // The member uDana00001 is the one listed as Wondrous Elephant Foot Yam.
  await expect.poll(() => rows(page)).toEqual(['1, Ben (Team Lead)', '2, Wondrous Elephant Foot Yam']);
  await expect(button(page, 'Make Team Lead')).toBeHidden();

  await button(page, 'Edit').click();
  await page.getByRole('checkbox', { name: /Elephant/ }).click();
  documents.update('groups/tGreen0001', { members: ['uMira00001', 'uBen000001'] });
  // The only member ticked has just been removed, so nobody is left to promote and the attempt
  // ends in an error.
  await button(page, 'Make Team Lead').click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect.poll(() => rows(page)).toEqual(['1, Ben (Team Lead)']);
  // toMatchObject compares arrays in full, so an additional lead would fail this check. The admins
  // must be the same two as after Ben's promotion.
  expect(documents.get('groups/tGreen0001')).toMatchObject({ admins: ['uMira00001', 'uBen000001'] });
});
