import { listenToForeground } from './foreground';

/** Calls `listener` when the user leaves the app, as the last chance to save something. */
export const listenToLeaving = (listener: () => void): (() => void) =>
  listenToForeground((isInForeground) => isInForeground || listener());
