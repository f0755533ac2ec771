import { listenToForeground } from '@sylva/platform';
import { MINUTE } from '@sylva/util';
import { useEffect, useState } from 'react';

/** Milliseconds until a time, counted every minute and whenever the user comes back. */
export function useTimeLeft(until: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const count = () => setNow(Date.now());
    const timer = setInterval(count, MINUTE);
    // Timers stand still while a phone sleeps.
    const stop = listenToForeground(count);
    return () => {
      clearInterval(timer);
      stop();
    };
  }, []);
  return until - now;
}
