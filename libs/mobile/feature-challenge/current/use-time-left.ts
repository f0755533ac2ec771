import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/** Milliseconds until a time, counted every minute. */
export function useTimeLeft(until: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return until - now;
}
