import { listenToSessionEnd, persistOptions, queryClient } from '@sylva/data-access';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { FirstScreen } from './first-screen/first-screen';

export function App() {
  // A new session begins with nothing of the one before.
  const [session, setSession] = useState(0);
  useEffect(() => listenToSessionEnd(() => setSession((count) => count + 1)), []);

  return (
    <Provider key={session}>
      <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
        <FirstScreen />
      </PersistQueryClientProvider>
    </Provider>
  );
}
