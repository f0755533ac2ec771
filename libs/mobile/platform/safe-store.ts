import AsyncStorage from '@react-native-async-storage/async-storage';

/** For data that must not get lost unnoticed: each call fails when the store does. */
export const safeStore = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};

/** The text under `key`; null when there is none or the store fails. */
export const loadString = (key: string) => safeStore.get(key).catch(() => null);

/** Whether the text was stored. */
export const saveString = (key: string, value: string) =>
  safeStore.set(key, value).then(
    () => true,
    () => false,
  );
