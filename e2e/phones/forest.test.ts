import { expect } from '@playwright/test';
import { signInAsMira, test } from './journey';

test('a tree is planted', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Forest');
  await phone.press('Plant', 0);
  await phone.sees(/How many trees/);
  await phone.press('Plant');
  await phone.sees(/You've planted/);
});

test('a pack of seedlings leads to the payment sheet', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Forest');
  await phone.press('My Forest');
  await phone.press('50 Seedlings, €9.52');
  await expect.poll(() => phone.calls.map(({ name }) => name)).toContain('StripeSdk.presentPaymentSheet');
});

test('a film plays on when the user comes back to the app', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Forest');
  await phone.press('Play');
  const isPlaying = () => phone.videos.some(({ playing }) => playing);
  await expect.poll(isPlaying).toBe(true);
  phone.leaveApp();
  // Checked without polling: the film has to stop before `leaveApp` returns.
  expect(isPlaying()).toBe(false);
  phone.comeBack();
  await expect.poll(isPlaying).toBe(true);
});

for (const [lessMotion, flight] of [
  [false, { duration: 1200, easing: 'fly' }],
  [true, { duration: 0 }],
] as const)
  test(`the map ${lessMotion ? 'turns at once' : 'flies'} to a project`, async ({ start, preview }) => {
    // The `phone` fixture starts with defaults, but this setting has to be in the engine before
    // the app's script runs.
    const phone = start({ lessMotion });
    await signInAsMira(phone, preview);
    await phone.press('Forest');
    await phone.press('Plant', 0);
    await phone.sees(/How many trees/);
    const moves = () => phone.calls.filter(({ name }) => name === 'MLRNCameraModule.setStop');
    // Looks at the latest camera move, and keeps polling while there is none. `toEqual` also
    // rejects an `easing` in the case with less motion.
    await expect
      .poll(() => moves().at(-1)?.args[1])
      .toEqual({
        center: [expect.any(Number), expect.any(Number)],
        zoom: expect.any(Number),
        ...flight,
      });
  });
