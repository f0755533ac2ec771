/*
 * Checks that creating a team survives failures halfway: one test refuses the picture, the other
 * loses the server's answer. In both, the user stays on the form, tries again and must end up with
 * a single team. The tests also play another lead by writing to the cloud's documents directly,
 * and expect the app to respect those changes.
 */
import { beginAtAlderWorks } from './alder-works';
import { control, expect, holdBack, loseAnswer, pressAgain, sentTo, test } from './journey';

test('a new team is made once, and keeps what another lead has changed', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  // Takes Mira out of every team, so that the app offers her to join or create one.
  await beginAtAlderWorks(page, preview, {
    'users/uMira00001': { groups: ['main0001', 'siteA0001'] },
    'groups/tGreen0001': { members: ['uBen000001'], admins: ['uBen000001'] },
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const name = page.getByPlaceholder('Enter Your Team Name');
  await page.getByRole('tab', { name: 'Community' }).click();
  await page.getByRole('tab', { name: 'Team', exact: true }).click();
  await expect(page.getByRole('button', { name: /^Join: / })).toHaveCount(3);
  await expect(button('Join: Quiet Owls')).toBeDisabled();

  await button('Create Team').click();
  await expect(name).toBeFocused();
  // Starts to listen before the press and is awaited only afterwards. Awaiting it here would
  // block, since the chooser opens with the next press.
  const chooser = page.waitForEvent('filechooser');
  await button('Change the picture').click();
  await (await chooser).setFiles('libs/mobile/ui-kit/assets/seedling@3x.png');
  await name.fill('Bog Friends');
  const letThrough = await holdBack(page, '/groups/createTeam');
  // Refuses the upload of the picture, while the request that makes the team still gets through
  // once it is released.
  await control(url, 'fail', { path: '/v0/b/sylva/o', status: 403 });
  await name.press('Enter');
  // Back does not leave the screen before it is clear whether the team was made.
  await button('Back').click();
  letThrough();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  await expect(name).toHaveValue('Bog Friends');
  await expect(button('Done')).toBeEnabled();
  await pressAgain(page, 'Back');
  // The team exists in spite of the alert, so going back leads to it and no longer to the list
  // with "Create Team".
  await expect(page.getByRole('heading', { name: 'Bog Friends' })).toBeVisible();
  await expect(button('Create Team')).toBeHidden();

  await button('Edit').click();
  // A function, because the documents have to be read afresh after each change.
  const made = () =>
    documents.find<{ id: string }>(
      'groups',
      ['members', 'array-contains', 'uMira00001'],
      ['type', '==', 'team'],
    );
  // Changes the picture while the form is open. Saving the name must not write the old picture
  // back.
  documents.update(`groups/${made()[0]!.data.id}`, { image: 'https://pictures.example/new.jpg' });
  await name.fill('Fen Friends');
  await button('Done').click();
  await expect(page.getByRole('heading', { name: 'Fen Friends' })).toBeVisible();
  await expect(name).toBeHidden();
  // A list with one entry also proves that no second team was made.
  expect(made().map(({ data }) => data)).toEqual([
    expect.objectContaining({ name: 'Fen Friends', image: 'https://pictures.example/new.jpg' }),
  ]);
});

test('a team whose answer was lost is not made again', async ({ page, preview }) => {
  const { documents, url } = preview.cloud;
  await beginAtAlderWorks(page, preview, {
    'users/uMira00001': { groups: ['main0001', 'siteA0001'] },
    'groups/tGreen0001': { members: ['uBen000001'], admins: ['uBen000001'] },
  });
  const name = page.getByPlaceholder('Enter Your Team Name');
  await page.getByRole('tab', { name: 'Community' }).click();
  await page.getByRole('tab', { name: 'Team', exact: true }).click();
  await page.getByRole('button', { name: 'Create Team' }).click();
  await name.fill('Bog Friends');
  await loseAnswer(page, '/groups/createTeam');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('alert')).toHaveText('Oops, something went wrong.');
  // The second attempt has a new name, which has to reach the team that already exists and not
  // make another one.
  await name.fill('Fen Friends');
  await pressAgain(page, 'Done');
  await expect(page.getByRole('heading', { name: 'Fen Friends' })).toBeVisible();
  expect(await sentTo(url, '/groups/createTeam')).toHaveLength(1);

  // Another lead removes the user.
  const [team] = documents.find('groups', ['name', '==', 'Fen Friends']);
  // Membership is kept in the team and in the user's own document, so both have to change.
  documents.update(team!.path, { members: ['uBen000001'], admins: ['uBen000001'] });
  documents.update('users/uMira00001', { groups: ['main0001', 'siteA0001'] });
  await expect(page.getByRole('heading', { name: 'Join Your Team' })).toBeVisible();
});
