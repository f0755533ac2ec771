import {
  getAnalytics,
  logEvent as log,
  logScreenView as logView,
  setUserProperty as set,
} from '@react-native-firebase/analytics';

export const setUserProperty = (name: string, value: string) =>
  void set(getAnalytics(), name, value).catch(() => {});

/** Records that a screen was opened, and returns whether that worked. */
export const logScreenView = (screen: string) =>
  logView(getAnalytics(), { screen_name: screen, screen_class: screen }).then(
    () => true,
    () => false,
  );

export const logEvent = (event: string, parameters: Record<string, string>) =>
  // `log` returns a promise, although its types do not say so.
  void Promise.resolve(log(getAnalytics(), event, parameters)).catch(() => {});
