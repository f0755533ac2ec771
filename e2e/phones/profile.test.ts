import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { PHOTO, signInAsMira, test } from './journey';

test('a photo becomes the profile picture, byte for byte', async ({ phone, preview }) => {
  const address = () =>
    preview.cloud.documents.get<{ profilePicture?: string }>('publicProfiles/mira')?.profilePicture;
  await signInAsMira(phone, preview);
  await phone.press('Profile');
  await phone.press('Change the picture');
  await expect.poll(address).toContain('profilePicture');
  const picture = await fetch(address()!);
  expect(Buffer.from(await picture.arrayBuffer()).equals(readFileSync(PHOTO))).toBe(true);
});

test('what somebody writes without a connection stays out of the log', async ({ phone, preview }) => {
  await signInAsMira(phone, preview);
  await phone.press('Profile');
  await phone.sees('Logout');
  await preview.stop();
  await phone.type('I am ill and afraid');
  await expect.poll(() => phone.connection.failed.join()).toContain(':commit');
  await phone.press('Settings');
  await phone.sees('Language');
  expect(phone.problems).toEqual([]);
});
