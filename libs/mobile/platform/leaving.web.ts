import type { listenToLeaving as onPhones } from './leaving';
import { listenToForeground } from './foreground';

/** A page that is closed or loaded anew says so too late: by then requests that begin are dropped. */
export const listenToLeaving: typeof onPhones = (listener) => {
  const stop = listenToForeground((isInForeground) => isInForeground || listener());
  window.addEventListener('beforeunload', listener);
  return () => {
    stop();
    window.removeEventListener('beforeunload', listener);
  };
};
