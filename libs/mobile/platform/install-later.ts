import { afterAbsence } from './after-absence';

let isWaiting = false;

/** Whether a downloaded release waits for the user to leave the app and come back. */
export const isInstallWaiting = () => isWaiting;

/** Calls `install` when the user comes back after at least `minimum` milliseconds in another app. */
export const installLater = (install: () => Promise<void>) => (minimum: number) => {
  if (isWaiting) return;
  isWaiting = true;
  afterAbsence(minimum, () => void install());
};
