import { listenToForeground } from './foreground';

/** Says when the user leaves the app, and what is not saved has to be. */
export const listenToLeaving = (listener: () => void): (() => void) =>
  listenToForeground((isInForeground) => isInForeground || listener());
