/*
 * Checks that `settings` swaps in the addresses from `servedFrom` when the module loads.
 */
import { readSettings } from './schema';

const withPorts = (CLOUD_PORT: string, APP_PORT: string) =>
  readSettings({ CLOUD_PORT, APP_PORT, CMS_URL: 'https://content.example/api' });

it('finds the local cloud that the page names, whatever ports the build was made with', () => {
  // The served ports are the built ones swapped, so replacing one after the other would turn 9001
  // into 9002 and back.
  const built = withPorts('9001', '9002');
  const served = { cloud: 'http://127.0.0.1:9002', app: 'http://127.0.0.1:9001' };
  jest.doMock('expo-constants', () => ({ expoConfig: { extra: { settings: built } } }));
  jest.doMock('./served-from', () => ({ servedFrom: () => served }));
  const { settings } = jest.requireActual<typeof import('./settings')>('./settings');
  expect(settings).toEqual(withPorts('9002', '9001'));
});
