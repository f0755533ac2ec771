import type { listenToLeaving as onPhones } from './leaving';
import { listenToForeground } from './foreground';

/** A page that closes or reloads leaves the foreground too late: the browser drops requests that begin then. */
export const listenToLeaving: typeof onPhones = (listener) => {
  const stop = listenToForeground((isInForeground) => isInForeground || listener());
  window.addEventListener('beforeunload', listener);
  return () => {
    stop();
    window.removeEventListener('beforeunload', listener);
  };
};
