/*
 * Uploads two pictures to one path through a local cloud and reads the second back over HTTP, to
 * check its address, content and headers. The single test ends by stopping the cloud, so a further
 * step that needs the service must come before that.
 */
import { customToken } from '../../../local-cloud/accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';
import { createDevice, type Device } from './test-device';

const PATH = 'images/users/mira/profilePicture.jpg';
let cloud: LocalCloud;
let device: Device;

beforeAll(async () => {
  const accounts = [{ uid: 'mira', email: 'mira@birch.example' }];
  cloud = await startLocalCloud({ world: { accounts } });
  device = createDevice(cloud.url);
});
afterAll(() => device.end());

it('gives each picture an address of its own, and fails when the service is gone', async () => {
  const { accounts, pictures } = await device.start();
  await accounts.signInWithToken(customToken(cloud, 'mira'));
  const first = await pictures.upload(PATH, 'data:image/png;base64,Zmlyc3Q=');
  const second = await pictures.upload(PATH, 'data:image/png;base64,c2Vjb25k');
  expect(second).not.toBe(first);

  // The data address says PNG, yet JPEG comes back: the type is the one that `upload` states, not
  // the one of the source.
  const served = await fetch(second);
  expect(await served.text()).toBe('second');
  expect(served.headers.get('content-type')).toBe('image/jpeg');
  expect(served.headers.get('cache-control')).toBe('public, max-age=31536000');

  await cloud.stop();
  await expect(pictures.upload(PATH, 'data:image/png;base64,Zmlyc3Q=')).rejects.toThrow(
    'Network request failed',
  );
});
