import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { accounts, hideBootSplash, links } from '@sylva/platform';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { HomeScreen } from './first-screen/home-screen';
import { followLink } from './first-screen/sign-in';
import { SignInScreen } from './first-screen/sign-in-screen';

const queryClient = new QueryClient({
  defaultOptions: { queries: { networkMode: 'always', retry: false }, mutations: { networkMode: 'always' } },
});

export function App() {
  const [hasFonts, fontError] = useFonts({ regular: Nunito_400Regular, bold: Nunito_700Bold });
  const [user, setUser] = useState<accounts.User | null>();
  const [openingLink, setOpeningLink] = useState<'followed' | 'failed'>();
  const isReady = (hasFonts || fontError) && user !== undefined && openingLink;

  useEffect(() => accounts.listen(setUser), []);
  useEffect(() => {
    links.openingLink(followLink).then(
      () => setOpeningLink('followed'),
      () => setOpeningLink('failed'),
    );
    return links.listen(followLink, () => {});
  }, []);
  useEffect(() => void (isReady && hideBootSplash()), [isReady]);

  return (
    isReady && (
      <QueryClientProvider client={queryClient}>
        {user ? (
          <HomeScreen key={user.uid} user={user} />
        ) : (
          <SignInScreen hasBadLink={openingLink === 'failed'} />
        )}
      </QueryClientProvider>
    )
  );
}
