/*
 * Shortens a link on a running local cloud and resolves it again through the app's own modules,
 * loaded by a test device.
 */
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';
import { createDevice, type Device } from './test-device';

let cloud: LocalCloud;
let device: Device;
beforeAll(async () => {
  cloud = await startLocalCloud({ world: {} });
  device = createDevice(cloud.url);
});
afterAll(() => Promise.all([device.end(), cloud.stop()]));

it('finds the long link behind a short one, and fails when there is none', async () => {
  const { resolve, shorten } = (await device.start()).shortLinks;
  const link = `${cloud.url}/?groupId=g1&referrer=mira`;
  const code = (await shorten({ link })).split('/').at(-1) ?? '';
  expect(await resolve(code)).toBe(link);
  // `resolve` encodes the slashes of the second code, so it stays one path segment and cannot
  // reach another address of the cloud.
  for (const unknown of ['abcd', '../auth/providers'])
    await expect(resolve(unknown)).rejects.toMatchObject({ code: 'dynamicLinks/not-found' });
});
