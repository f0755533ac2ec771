/*
 * Edits the name, the words and the picture of a profile, and compares the page with what the
 * local cloud holds. Texts are saved after a pause in typing, so the tests move the page's clock
 * by PAUSE or reload before it is over. The control calls make requests fail or wait, which brings
 * out the order of saves and what happens to unsaved input. The documents and accounts of the
 * cloud also serve to play another device.
 */
import type { Page } from '@playwright/test';
import { beginAtAlderWorks } from './alder-works';
import { control, cutOff, expect, sentTo, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin' });

const NAMES = '/users/updateDisplayName';
const MIRA = 'users/uMira00001';
const FAILURE = 'Oops, something went wrong.';
/** From the last keystroke until a text is saved. */
const PAUSE = 3000;

const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();
const fieldsOf = (page: Page) => ({
  name: page.getByRole('textbox', { name: 'Your name' }),
  bio: page.getByRole('textbox', { name: 'About you' }),
});

test('a user with a new name keeps the old one until it is accepted, and loses nothing by logging out', async ({
  page,
  preview,
}) => {
  const { url, documents } = preview.cloud;
  const { name, bio } = fieldsOf(page);
  // The leaderboard entry is found by its whole label, so rank, name and seedlings must fit
  // together.
  const inBoard = (shown: string) => page.getByRole('img', { name: `1, ${shown} (You), 40 Seedlings` });
  await beginAtAlderWorks(page, preview);
  const before = documents.get(MIRA);

  await openTab(page, 'Profile');
  await expect(name).toHaveValue('mira');
  await expect(bio).toHaveAttribute('placeholder', 'Eco enthusiast, nature lover!');
  for (const figure of ['1Streak', '1Challenge', '3Trees Planted', '25Available'])
    await expect(page.getByText(figure)).toBeVisible();
  // Nothing was typed, so 5 seconds after opening the tab there must still be no request and no
  // changed document.
  await page.clock.runFor(PAUSE + 2000);
  expect(await sentTo(url, NAMES)).toEqual([]);
  expect(documents.get(MIRA)).toEqual(before);

  // This failure hits one request: "Mira A" is refused, and "Mira B" later gets through.
  await control(url, 'fail', { path: NAMES, status: 500 });
  await name.fill('Mira A');
  await page.clock.runFor(PAUSE);
  await expect(page.getByRole('alert')).toHaveText(FAILURE);
  await expect(name).toHaveValue('Mira A');
  // The field keeps the refused name, while the leaderboard must go on showing the accepted one.
  await openTab(page, 'Community');
  await expect(inBoard('mira')).toBeVisible();

  await openTab(page, 'Profile');
  await name.fill('Mira B');
  await page.clock.runFor(PAUSE);
  await expect.poll(() => sentTo(url, NAMES)).toEqual([{ name: 'Mira A' }, { name: 'Mira B' }]);
  await openTab(page, 'Community');
  await expect(inBoard('Mira B')).toBeVisible();

  await openTab(page, 'Profile');
  await bio.fill('Walks to work');
  // The clock was not moved by PAUSE here, so the new words have to survive a reload that comes
  // soon after the typing.
  await page.reload();
  await expect(bio).toHaveValue('Walks to work');

  await bio.fill('Cycles to work');
  // The slow answer would let a logout overtake the last save. The document is checked as soon as
  // the welcome text shows, so the save must be finished by then.
  await control(url, 'fail', { path: 'users', delay: 1000 });
  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Are you sure you want to log out?')).toBeVisible();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByText('Welcome to sylva!')).toBeVisible();
  expect(documents.get(MIRA)).toMatchObject({ bio: 'Cycles to work' });
});

test('texts that could not be saved do not replace newer ones from another device', async ({
  page,
  preview,
}) => {
  const { documents } = preview.cloud;
  const { name, bio } = fieldsOf(page);
  await beginAtAlderWorks(page, preview);
  const [account] = preview.cloud.state.accounts;
  await openTab(page, 'Profile');
  // Matches the requests of both texts, the one for the words and the one for the name.
  const saves = /Firestore\/Write|updateDisplayName/;
  await cutOff(page, saves);
  await name.fill('Old name');
  await bio.fill('Old words');
  await page.reload();
  await expect(bio).toHaveValue('Old words');
  await expect(page.getByRole('alert')).toBeVisible();

  // Changes both texts in the cloud directly, as if another device had saved them after the failed
  // attempts here.
  documents.update(MIRA, { bio: 'New words' });
  account!.name = 'New name';
  // From now on the old texts could be sent, so the next start must drop them instead of writing
  // over the newer ones.
  await page.unroute(saves);
  await page.reload();
  await expect(bio).toHaveValue('New words');
  await expect(name).toHaveValue('New name');
  expect(documents.get(MIRA)).toMatchObject({ bio: 'New words' });
  expect(account!.name).toBe('New name');
});

test('the picture chosen last reaches every group', async ({ page, preview }) => {
  const { url, documents } = preview.cloud;
  const PICTURES = '/v0/b/sylva/o';
  let uploads = 0;
  page.on('response', (response) => {
    if (response.request().method() === 'POST' && response.url().includes(PICTURES)) uploads += 1;
  });
  const choose = async (picture: string) => {
    // The wait begins before the click, or the file chooser could open unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Change the picture' }).click();
    await (await chooser).setFiles(`libs/mobile/ui-kit/assets/${picture}@3x.png`);
  };
  /** The size of the user's picture in bytes, or 0 while the profile and the groups show different ones. */
  const shown = async () => {
    // The empty place stands for the user's profile outside of the groups; the other three are
    // copies within groups.
    const addresses = ['', 'groups/main0001/', 'groups/siteA0001/', 'groups/tGreen0001/'].map(
      (place) =>
        documents.get<{ profilePicture?: string }>(`${place}publicProfiles/uMira00001`)?.profilePicture,
    );
    // A set keeps equal addresses once. Four equal ones leave no others, and the picture's size is
    // returned; two different ones, or no picture at all, give 0.
    const [address, ...others] = new Set(addresses);
    return address && !others.length ? (await (await fetch(address)).arrayBuffer()).byteLength : 0;
  };
  await beginAtAlderWorks(page, preview);
  await openTab(page, 'Profile');
  await choose('seedling');
  await expect.poll(shown).toBeGreaterThan(0);
  const seedling = await shown();

  // Holds up the upload of the door by 1.5 seconds, so that without care it would end after the
  // seedling and replace it.
  await control(url, 'fail', { path: PICTURES, delay: 1500 });
  await choose('door');
  await choose('seedling');
  // One seedling, the door and the second seedling make 3 uploads. Comparing the sizes earlier
  // could pass just because the door had not arrived yet.
  await expect.poll(() => uploads).toBe(3);
  await expect.poll(shown).toBe(seedling);

  // A picture that was chosen here has an address that begins with "blob".
  const picture = page.getByRole('button', { name: 'Change the picture' }).locator('xpath=..').locator('img');
  await expect(picture).toHaveAttribute('src', /^blob:/);
  await control(url, 'fail', { path: PICTURES, status: 403 });
  await choose('door');
  await expect(page.getByRole('alert')).toHaveText(FAILURE);
  // After the refused upload, the local picture must give way to the one from the server.
  await expect(picture).toHaveAttribute('src', /^http/);
});
