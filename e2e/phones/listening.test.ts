/*
 * Plays a user who hears the app instead of seeing it: the tests press controls by name and check
 * which stops a screen reader can reach and what it has announced. After signing in, each test
 * walks from screen to screen, so a press works only where the one before has led. The app changes
 * its screens a moment after a press, so content that should appear is polled for. That something
 * is absent is checked once, after other content has proved that the new screen is there.
 */
import { expect } from '@playwright/test';
import { signInAsMira, test } from './journey';

test('a screen reader finds a name and a role at every stop of the main screens', async ({
  phone,
  preview,
}) => {
  // Unclear stops are collected by screen instead of failing at the first, so one run reports them
  // together at the end.
  const unclear: Record<string, string[]> = {};
  const listen = async (screen: string, text: string | RegExp) => {
    // A sheet that is still closing covers the screen, so a text that can be seen may not be heard yet.
    await expect.poll(() => phone.stops().join('\n')).toMatch(text);
    const stops = phone.unclearStops();
    if (stops.length) unclear[screen] = stops;
  };
  await listen('sign-in', 'Enter Work Email');
  await signInAsMira(phone, preview);
  await listen('home', 'A year of trees');

  // The order is a route: each opener must be within reach on the screen that the one before has
  // opened. Stops are joined with line breaks, so `^` with the `m` flag matches at the start of a
  // stop.
  for (const [opener, text] of [
    ['Challenge', /Take 10 seconds/],
    ['Close', /^Description/m],
    ['Actions', /Take the bike/],
    ['Deep Dive', 'Find your quiet road'],
    ['History', 'The Stair Climber'],
    ['Forest', 'About Our Projects'],
    ['My Forest', 'Use The Code'],
    ['Redeem', 'ENTER YOUR CODE'],
    ['Community', 'Member Leaderboard'],
    ['Team', /Team Lead/],
    ['Members', /Yuki Tanaka/],
    ['Back', /Team Lead/],
    ['Edit', 'Edit Your Team'],
    ['Back', /Team Lead/],
    ['Profile', 'Terms and Conditions'],
    ['Settings', 'Units'],
  ] as const) {
    await phone.press(opener);
    await listen(opener, text);
  }
  expect(unclear).toEqual({});
});

test('a screen reader cannot reach the page behind a sheet that dims it', async ({ phone, preview }) => {
  const page = 'Green Commuter, heading';
  await signInAsMira(phone, preview);
  await phone.press('Challenge');
  await phone.sees(/Take 10 seconds/);
  await phone.sees('Green Commuter');
  // The title can still be seen, as the line above has checked, yet it must not be a stop.
  expect(phone.stops()).not.toContain(page);
  await phone.press('Close');
  // That the same text comes back shows that the check above did not pass merely because of a
  // wrong name.
  await expect.poll(phone.stops).toContain(page);
});

test('a screen reader continues in a sheet of the settings when that opens', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Profile');
  await phone.press('Settings');
  await phone.press('Units: Metric');
  await expect.poll(phone.announced).toContain('Units, Metric');
  expect(phone.stops()).not.toContain('Units: Metric, button');
  await phone.press('Close');
  await expect.poll(phone.stops).toContain('Units: Metric, button');
});

test('messages that appear by themselves are read aloud once', async ({ phone, preview }) => {
  // Waits until exactly one announcement matches. None or several keep it waiting until it times
  // out.
  const hears = (text: RegExp) =>
    expect.poll(() => phone.announced().filter((said) => text.test(said))).toHaveLength(1);
  await signInAsMira(phone, preview);
  await phone.press('Forest');
  await phone.press('My Forest');
  await phone.press('Redeem');
  await phone.type('WRONG');
  await hears(/^This code is not correct$/);

  await phone.press('Community');
  await phone.press('Team');
  await phone.press('Lock');
  await hears(/^This team is locked/);

  // From here on nothing answers the app, so "Unlock" has to end in the error message. Steps that
  // need the preview must come before this.
  await preview.stop();
  await phone.press('Unlock');
  await hears(/^Oops/);
  // The message must also be a stop, and come after the "Members" button in reading order.
  expect(phone.stops().join()).toMatch(/Members, button.*Oops/);
});

test('the answers to a review are read aloud when they appear', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Challenge');
  await phone.press('Do The Review');
  // The list is compared by whole announcements, so both answers must come in a single one.
  await expect.poll(phone.announced).toContain('No, Yes');
});
