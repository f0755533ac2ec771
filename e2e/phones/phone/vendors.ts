import { type Device, INSETS, SCREEN } from './device';
import type { Engine } from './engine';
import type { Modules } from './native-modules';
import type { Surroundings } from './react-native';

type Done = (error: null, answer?: unknown) => void;

function stores({ stored }: Device, { after }: Engine): Modules {
  const { values, strings } = stored;
  const later = (done: Done, answer?: unknown) => void after(() => done(null, answer));
  return {
    MmkvPlatformContext: { getBaseDirectory: () => '/data' },
    MmkvCxx: {
      initialize: () => true,
      createMMKV: () => ({
        set: (key: string, value: unknown) => void values.set(key, value),
        getString: (key: string) => values.get(key),
        getBoolean: (key: string) => values.get(key),
        getNumber: (key: string) => values.get(key),
        contains: (key: string) => values.has(key),
        delete: (key: string) => void values.delete(key),
        getAllKeys: () => [...values.keys()],
        clearAll: () => values.clear(),
      }),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Done) =>
        later(
          done,
          keys.map((key) => [key, strings.get(key) ?? null]),
        ),
      multiSet: (pairs: [string, string][], done: Done) => {
        for (const [key, value] of pairs) strings.set(key, value);
        later(done);
      },
      multiRemove: (keys: string[], done: Done) => {
        for (const key of keys) strings.delete(key);
        later(done);
      },
      getAllKeys: (done: Done) => later(done, [...strings.keys()]),
      clear: (done: Done) => {
        strings.clear();
        later(done);
      },
    },
  };
}

function notices(): Modules {
  const tags: Record<string, unknown> = {};
  let user: string | null = null;
  return {
    OneSignal: {
      login: (id: string) => void (user = id),
      logout: () => void (user = null),
      getExternalId: () => user,
      getOnesignalId: () => 'this-phone',
      getTags: () => tags,
      addTags: (more: object) => void Object.assign(tags, more),
      removeTags: (names: string[]) => names.forEach((name) => delete tags[name]),
    },
  };
}

function permissions({ system }: Device, { permissions: given }: Surroundings): Modules {
  const kindOf = (name: string) => (/notifications/i.test(name) ? 'notifications' : 'photos');
  const request = (name: string) => (given[kindOf(name)] ??= 'granted');
  const check = (name: string) => {
    const status = given[kindOf(name)];
    // On Android, `check` says "denied" also when the app may not ask again. Only `request` says "blocked" then.
    return status && (system === 'ios' || status === 'granted') ? status : 'denied';
  };
  return {
    RNPermissions: {
      getConstants: () => ({ available: ['ios.permission.PHOTO_LIBRARY', 'ios.permission.NOTIFICATIONS'] }),
      check,
      request,
      checkNotifications: () => ({ status: check('notifications'), settings: {} }),
      requestNotifications: () => ({ status: request('notifications'), settings: {} }),
    },
  };
}

function firebase(): Modules {
  const constants = {
    fetchTimeout: 60,
    minimumFetchInterval: 43_200,
    lastFetchTime: 0,
    lastFetchStatus: 'no_fetch_yet',
    values: {},
  };
  const answer = () => ({ result: true, constants });
  return {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [
          {
            appConfig: { name: '[DEFAULT]', automaticDataCollectionEnabled: true },
            options: { apiKey: 'key', appId: '1:1:phone:1', projectId: 'sylva', messagingSenderId: '1' },
          },
        ],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
    NativeRNFBTurboConfig: {
      getConstants: () => constants,
      activate: answer,
      fetchAndActivate: answer,
      fetch: answer,
      ensureInitialized: answer,
      setConfigSettings: answer,
      setDefaults: answer,
      reset: answer,
    },
  };
}

/** The modules of all vendors that the app calls, except Expo's. */
export const vendorModules = (device: Device, engine: Engine, surroundings: Surroundings): Modules => ({
  ...stores(device, engine),
  ...notices(),
  ...permissions(device, surroundings),
  ...firebase(),
  StripeSdk: {
    getConstants: () => ({ API_VERSIONS: { CORE: '1', ISSUING: '1' } }),
    isPlatformPaySupported: () => true,
    initPaymentSheet: () => ({}),
    presentPaymentSheet: () => ({}),
  },
  RNCImageCropPicker: {
    openPicker: () => ({
      path: `${device.system === 'ios' ? '' : 'file://'}${device.photo}`,
      width: 552,
      height: 552,
      mime: 'image/jpeg',
      size: 1,
    }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } } }),
  },
  MLRNMapViewModule: { getZoom: () => 3, getCenter: () => [0, 0] },
});
