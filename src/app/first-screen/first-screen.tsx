import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { signInWithMagicLink, useAuth, useProfile, userState } from '@sylva/data-access';
import { ENV, hideBootSplash, links } from '@sylva/platform';
import { StorybookScreen, useKitFonts } from '@sylva/ui-kit';
import { useFonts } from 'expo-font';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { HomeScreen } from './home-screen';
import { SignInScreen } from './sign-in-screen';

export function FirstScreen() {
  useAuth();
  useProfile();
  const store = useStore();
  const user = useAtomValue(userState);
  const [hasFonts, fontError] = useFonts({ regular: Nunito_400Regular, bold: Nunito_700Bold });
  /** Where the link that opened the app leads; empty when nowhere. */
  const [address, setAddress] = useState<string>();
  const hasKitFonts = useKitFonts();
  const isReady = hasKitFonts && (hasFonts || fontError) && user !== undefined && address !== undefined;

  useEffect(() => {
    const follow = (link: string) => signInWithMagicLink(link, store);
    void links.openingLink(follow).then((next = '') => {
      links.forgetOpeningLink();
      setAddress(next);
    });
    return links.listen(follow, setAddress);
  }, [store]);
  useEffect(() => void (isReady && hideBootSplash()), [isReady]);

  if (!isReady) return null;
  if (ENV !== 'production' && address.endsWith('/storybook')) return <StorybookScreen />;
  return user ? <HomeScreen /> : <SignInScreen hasBadLink={address.includes('error=')} />;
}
