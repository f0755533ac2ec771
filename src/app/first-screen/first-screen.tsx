/*
 * Decides what the app shows first: nothing until the fonts, the account and the opening link are
 * known, then the storybook, the home screen or the sign-in screen. The boot splash covers the
 * wait.
 */
import { signInWithMagicLink, useAuth, useProfile, userState } from '@sylva/data-access';
import { ENV, hideBootSplash, links } from '@sylva/platform';
import { StorybookScreen, useKitFonts } from '@sylva/ui-kit';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { HomeScreen } from './home-screen';
import { SignInScreen } from './sign-in-screen';

export function FirstScreen() {
  useAuth();
  useProfile();
  const store = useStore();
  const user = useAtomValue(userState);
  /** Where the link that opened the app leads; empty when nowhere. */
  const [address, setAddress] = useState<string>();
  // `useKitFonts` must stay first: behind another condition, `&&` could skip the hook in some
  // renders, which React forbids.
  const isReady = useKitFonts() && user !== undefined && address !== undefined;

  useEffect(() => {
    const follow = (link: string) => signInWithMagicLink(link, store);
    // A link that leads nowhere further gives undefined. The default turns it into '', since
    // undefined would mean "not known yet" and keep the screen blank.
    void links.openingLink(follow).then((next = '') => {
      links.forgetOpeningLink();
      setAddress(next);
    });
    // Links that arrive later take the same path through `follow`.
    return links.listen(follow, setAddress);
  }, [store]);
  useEffect(() => void (isReady && hideBootSplash()), [isReady]);

  if (!isReady) return null;
  if (ENV !== 'production' && address.endsWith('/storybook')) return <StorybookScreen />;
  return user ? <HomeScreen /> : <SignInScreen hasBadLink={address.includes('error=')} />;
}
