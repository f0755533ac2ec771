import { awaitPart } from '@sylva/platform';
import { useEffect, useState } from 'react';

export type Screens = typeof import('./screens');

/** Nobody signs in sooner. */
const PAUSE = 1000;

/**
 * All screens but the first ones, which a browser fetches. Whoever is about to sign in has time, and must not find the
 * first screen busy.
 */
export function useScreens(areNeeded: boolean, isFirstShown: boolean): Screens | undefined {
  const [screens, setScreens] = useState<Screens>();
  const areWanted = areNeeded || isFirstShown;
  const pause = areNeeded ? 0 : PAUSE;
  useEffect(() => {
    if (!areWanted) return;
    const timer = setTimeout(() => void awaitPart(() => import('./screens')).then(setScreens), pause);
    return () => clearTimeout(timer);
  }, [areWanted, pause]);
  return screens;
}
