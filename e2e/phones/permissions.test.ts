/*
 * Follows a user from blocked notifications to granted ones. The test sets the phone's permission
 * by hand, answers the app's question, leaves and returns, and then expects the user's document in
 * the cloud to have changed.
 */
import { expect } from '@playwright/test';
import { signInAsMira, test } from './journey';

test('a user who once refused notifications can allow them in the system’s settings', async ({
  phone,
  preview,
}) => {
  const { surroundings } = phone;
  const isOn = () => preview.cloud.documents.get<{ notifications: boolean }>('users/mira')?.notifications;
  surroundings.permissions.notifications = 'blocked';
  await signInAsMira(phone, preview);
  await phone.press('Challenge');
  await phone.sees('Enable Notifications');
  expect(isOn()).toBe(false);

  await phone.turnOnSwitch();
  await expect.poll(() => surroundings.question?.text).toMatch(/send you notifications/i);
  surroundings.question?.answer(/Allow in settings/i);
  await expect.poll(() => phone.calls.at(-1)?.name).toBe('RNPermissions.openSettings');
  phone.leaveApp();
  // Changing this tells the app nothing; the return below does, so it must come first.
  surroundings.permissions.notifications = 'granted';
  phone.comeBack();
  await expect.poll(isOn).toBe(true);
});
