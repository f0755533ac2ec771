import { MMKV } from 'react-native-mmkv';

const store = new MMKV();

/** Answers at once, so the first screen can use it. In a browser without storage it lasts until the page closes. */
export const fastStore = {
  getString: (key: string) => store.getString(key),
  set(key: string, value: string) {
    try {
      store.set(key, value);
    } catch {
      // The device is full. What is kept here can be fetched again.
    }
  },
  delete: (key: string) => store.delete(key),
};
