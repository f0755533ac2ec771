import { setTimeout as wait } from 'node:timers/promises';

/** From the library's build for phones. Tests use its build for Node, which does not store who is signed in. */
const { getReactNativePersistence } = jest.requireActual<typeof import('firebase/auth')>(
  '../../../node_modules/@firebase/auth/dist/rn',
);

/** Waits until `isSo` returns something true. */
export async function until(isSo: () => unknown) {
  while (!isSo()) await wait(10);
}

export type Device = ReturnType<typeof createDevice>;
export type App = Awaited<ReturnType<Device['start']>>;

/** A device that keeps what the app stores, and on which the app can be started again and again. */
export function createDevice(cloudUrl: string) {
  const stored = new Map<string, string>();
  const store = {
    getString: (key: string) => stored.get(key),
    set: (key: string, value: string) => void stored.set(key, value),
    delete: (key: string) => void stored.delete(key),
    getItem: async (key: string) => stored.get(key) ?? null,
    setItem: async (key: string, value: string) => void stored.set(key, value),
    removeItem: async (key: string) => void stored.delete(key),
  };
  let tellConnection = (_isConnected: boolean) => {};
  let tellForeground = (_isInForeground: boolean) => {};
  let end = async () => {};

  return {
    stored,
    /** What the phone says about its connection. */
    setConnected: (isConnected: boolean) => tellConnection(isConnected),
    /** The user comes back to the app, or leaves it. */
    setInForeground: (isInForeground: boolean) => tellForeground(isInForeground),
    end: () => end(),
    /** Starts the app anew, with nothing but what the device has stored. */
    async start() {
      await end();
      return this.load();
    },
    /** Loads fresh copies of the app's modules. */
    load() {
      jest.resetModules();
      jest.doMock('./settings/served-from', () => ({
        servedFrom: () => ({ cloud: cloudUrl, app: cloudUrl }),
      }));
      jest.doMock('./fast-store', () => ({ fastStore: store }));
      jest.doMock('@react-native-async-storage/async-storage', () => ({ __esModule: true, default: store }));
      jest.doMock('./sign-in-storage', () => ({ signInStorage: getReactNativePersistence(store) }));
      jest.doMock('./connection', () => ({
        listenToConnection: (listener: typeof tellConnection) => (tellConnection = listener),
      }));
      jest.doMock('./foreground', () => ({
        listenToForeground: (listener: typeof tellForeground) => {
          tellForeground = listener;
          return () => {};
        },
      }));
      const firebase = jest.requireActual<typeof import('./firebase')>('./firebase');
      const { deleteApp } = jest.requireActual<typeof import('firebase/app')>('firebase/app');
      end = () => deleteApp(firebase.app);
      return {
        accounts: jest.requireActual<typeof import('./accounts')>('./accounts'),
        documents: jest.requireActual<typeof import('./documents')>('./documents'),
        pictures: jest.requireActual<typeof import('./pictures')>('./pictures'),
        shortLinks: jest.requireActual<typeof import('./short-links')>('./short-links'),
        ...jest.requireActual<typeof import('./sign-on')>('./sign-on'),
        ...jest.requireActual<typeof import('./documents/timestamp')>('./documents/timestamp'),
      };
    },
  };
}

// The first run on a machine compiles what is loaded, and that takes longer than a test or hook may.
createDevice('http://127.0.0.1').load();
for (const part of ['./documents/service', './identity-provider', './picture-store'])
  jest.requireActual(part);
