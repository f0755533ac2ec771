import {
  getAnalytics,
  logEvent as log,
  logScreenView as logView,
  setUserProperty as set,
} from '@react-native-firebase/analytics';

export const setUserProperty = (name: string, value: string) =>
  void set(getAnalytics(), name, value).catch(() => {});

/** Whether the view was recorded. */
export const logScreenView = (screen: string) =>
  logView(getAnalytics(), { screen_name: screen, screen_class: screen }).then(
    () => true,
    () => false,
  );

export const logEvent = (event: string, parameters: Record<string, string>) =>
  // Its types say nothing of the promise that it gives.
  void Promise.resolve(log(getAnalytics(), event, parameters)).catch(() => {});
