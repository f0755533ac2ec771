/*
 * Keeps the remaining seconds in state; each new value schedules the next timeout until 0, and
 * unmounting clears the pending one.
 */
import { useEffect, useState } from 'react';

/** Counts down to 0, once a second. */
export function useCountdown(start: number): number {
  const [left, setLeft] = useState(start);
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return left;
}
