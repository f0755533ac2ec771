/**
 * What `@sylva/platform` is in most unit tests, those that only draw or calculate. Its settings and pure functions are
 * real. Its services exist and do nothing. Tests named `*.cloud.test.ts` have the real ones.
 */
import { Linking } from 'react-native';

export * as maps from './map/flatten';
export { fromStored } from './documents/timestamp';
export { isNetworkFailure } from './network-failure';
export { isRefusal, RefusedAnswer } from './refusal';
export { awaitPart, fetchPart } from './parts';
export * from './settings';
export { withinTime } from './within-time';

const stored = new Map<string, string>();

export const fastStore = {
  getString: (key: string) => stored.get(key),
  set: (key: string, value: string) => void stored.set(key, value),
  delete: (key: string) => void stored.delete(key),
};

const none = () => () => {};
export const listenToConnection = none;
export const listenToForeground = none;
export const openPage = (address: string) => Linking.openURL(address);
export const hideBootSplash = () => {};
export const accounts = { currentUser: () => undefined };
export const documents = {};
export const errorReports = { reportError: () => {} };
