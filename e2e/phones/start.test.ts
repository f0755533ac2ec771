/*
 * Starts the app on a phone in several ways and checks what appears and what is kept: by a mailed
 * link, by a link to a page, without a connection, after a logout, and in Polish. A second start
 * of the same phone is played by turning the first one off and passing its stored data to start,
 * together with a link where one opens the app. The last group runs for Android alone.
 */
import { expect } from '@playwright/test';
import { requestLink, signIn, signInAsMira, test } from './journey';
import type { Phone } from './phone';
import { FIRST_PICTURE } from './phone/views';

/**
 * Puts both stores into one text, so that a search finds a word wherever the app keeps it.
 */
const keptOn = ({ stored }: Phone) => JSON.stringify([...stored.values, ...stored.strings]);

test('the splash and push notices are set up before the app draws anything', async ({ phone }) => {
  await phone.sees('Enter Work Email');
  const calls = phone.calls.map(({ name }) => name);
  // Takes the calls before the first picture, in whatever order they came. FIRST_PICTURE must be
  // among them: indexOf would otherwise give -1, and slice would drop just the last call.
  expect(calls.slice(0, calls.indexOf(FIRST_PICTURE))).toEqual(
    expect.arrayContaining(['ExpoSplashScreen.preventAutoHideAsync', 'OneSignal.initialize']),
  );
});

test('a mailed link signs in, and all tabs open', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  for (const [tab, text] of [
    ['Challenge', /Green Commuter/],
    ['Forest', 'About Our Projects'],
    ['Community', 'Member Leaderboard'],
    ['Profile', 'Terms and Conditions'],
  ] as const) {
    await phone.press(tab);
    await phone.sees(text);
  }
});

test('a mailed link also signs in when it starts the app', async ({ phone, preview, start }) => {
  const link = await requestLink(phone, preview, 'mira@birch.example');
  phone.turnOff();
  await start({ stored: phone.stored, openedBy: link }).sees(/Hey, Mira/);
});

test('a link is followed once, even if the app’s scripts start anew', async ({ phone, preview, start }) => {
  const { appUrl } = preview;
  await signInAsMira(phone, preview);
  await phone.sees('A year of trees');
  phone.turnOff();
  const opened = start({ stored: phone.stored, openedBy: `${appUrl}/community` });
  await opened.sees('Member Leaderboard');
  opened.openLink(`${appUrl}/restoration`);
  await opened.sees('About Our Projects');
  opened.turnOff();
  // The scripts start anew with whatever link the surroundings still hold. Arriving at the home
  // content instead of "About Our Projects" shows that the followed link has no second effect.
  const { link } = opened.surroundings;
  const next = start({ stored: opened.stored, openedBy: link ?? undefined });
  await next.sees('A year of trees');
});

test('a second start shows the last known content without a connection', async ({
  phone,
  preview,
  start,
}) => {
  await signInAsMira(phone, preview);
  // Content may be stored later than it is shown, so the phone must not be turned off before this.
  await expect.poll(() => keptOn(phone)).toContain('A year of trees');
  phone.turnOff();
  await preview.stop();
  const next = start({ stored: phone.stored });
  await next.sees(/Hey, Mira/);
  await next.sees('A year of trees');
});

test('signing out leaves nothing behind, and the next user begins anew', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  // Without this, the check after the logout would also pass if nothing had ever been stored.
  await expect.poll(() => keptOn(phone)).toMatch(/mira/i);

  await phone.press('Profile');
  await phone.press('Logout');
  await phone.press('Confirm');
  await phone.sees('Enter Work Email');
  expect(keptOn(phone)).not.toMatch(/mira/i);

  await signIn(phone, preview, 'nils@alder.example');
  await phone.sees(/Hey, Nils/);
  expect(phone.texts().join()).not.toMatch(/mira/i);
});

test('the app speaks the phone’s language from the first screen on', async ({ start, preview }) => {
  const phone = start({ language: 'pl-PL' });
  await phone.sees('Witamy w sylva!');
  await phone.type('mira@birch.example');
  await phone.turnOnSwitch();
  await phone.press('Dalej');
  await phone.sees(/Sprawdź/);
  phone.openLink(preview.cloud.state.mails.at(-1)?.link ?? '');
  await phone.press('Lovely');
  await phone.press('Las');
  await phone.press('Mój Las');
  // Both lines come from 12.5 kg for a tree: 16 × 12.5 = 200. Polish writes the fraction with a
  // comma.
  await phone.sees('1 drzewo w Nepalu · 12,5 kg');
  await phone.sees('16 drzewa na Madagaskarze · 200 kg');
});

test.describe('Android', () => {
  test.skip(({ system }) => system !== 'android', 'iPhones do this in other ways');

  test('the back button closes what lies on top', async ({ phone, preview }) => {
    await signInAsMira(phone, preview);
    await phone.press('Profile');
    await phone.press('Settings');
    await phone.sees('Language');
    phone.pressBack();
    await phone.sees('Logout');
  });

  test('a link opens the app that was left with the back button', async ({ phone, preview, start }) => {
    await signInAsMira(phone, preview);
    phone.turnOff();
    const opened = start({ stored: phone.stored, openedBy: `${preview.appUrl}/community` });
    await opened.sees('Member Leaderboard');
    // Closes the window but does not turn the phone off, so the next link reaches the same started
    // app through a new window.
    opened.closeWindow();
    await expect.poll(opened.texts).toEqual([]);
    opened.openWindow(`${preview.appUrl}/restoration`);
    await opened.sees('About Our Projects');
  });

  test('the keyboard takes the place of the tabs as long as it is there', async ({ phone, preview }) => {
    await signInAsMira(phone, preview);
    phone.showKeyboard(true);
    // Polls, since the tabs may go a moment after the keyboard appears.
    await expect.poll(phone.texts).not.toContain('Community');
    phone.showKeyboard(false);
    await phone.sees('Community');
  });
});
