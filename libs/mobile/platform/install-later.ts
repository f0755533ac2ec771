import { afterAbsence } from './after-absence';

let isWaiting = false;

/** Whether a downloaded release waits for the user to be away. */
export const isInstallWaiting = () => isWaiting;

/** Has `install` wait until the user comes back after some time in another app. */
export const installLater = (install: () => Promise<void>) => (minimum: number) => {
  if (isWaiting) return;
  isWaiting = true;
  afterAbsence(minimum, () => void install());
};
