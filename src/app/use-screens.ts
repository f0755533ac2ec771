import { awaitPart } from '@sylva/platform';
import { useEffect, useState } from 'react';

export type Screens = typeof import('./screens');

/** Milliseconds before the other screens load behind the sign-in screen. Nobody signs in faster. */
const PAUSE = 1000;

/**
 * Loads all screens except the first ones. While nobody is signed in there is time, so this waits until the sign-in
 * screen has been drawn and is not slowed down.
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
