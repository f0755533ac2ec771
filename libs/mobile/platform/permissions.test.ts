import { Platform } from 'react-native';
import { check, request } from './permissions';

const mockAsked = jest.fn();
jest.mock('react-native-permissions', () => ({
  PERMISSIONS: {
    ANDROID: { READ_EXTERNAL_STORAGE: 'storage' },
    IOS: { PHOTO_LIBRARY: 'library' },
  },
  check: async () => 'denied',
  request: async (name: string) => {
    mockAsked(name);
    return 'blocked';
  },
}));

it.each([
  ['ios', '18', 'library'],
  ['android', 32, 'storage'],
  ['android', 33, undefined],
] as const)('on %s %s asks for photos only where needed', async (OS, version, name) => {
  jest.replaceProperty(Platform, 'OS', OS);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  mockAsked.mockClear();
  expect((await check('photos')).status).toBe(name ? 'denied' : 'granted');
  expect(await request('photos')).toBe(name ? 'blocked' : 'granted');
  expect(mockAsked.mock.calls).toEqual(name ? [[name]] : []);
});
