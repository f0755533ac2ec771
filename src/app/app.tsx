import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { listenToSessionEnd, persistOptions, queryClient, ThemeProvider } from '@sylva/data-access';
import { ToastHost } from '@sylva/ui-kit';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { FirstScreen } from './first-screen/first-screen';

export function App() {
  // A new session begins with nothing of the one before.
  const [session, setSession] = useState(0);
  useEffect(() => listenToSessionEnd(() => setSession((count) => count + 1)), []);

  return (
    <Provider key={session}>
      <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
        <ThemeProvider>
          <GestureHandlerRootView>
            <SafeAreaProvider>
              <BottomSheetModalProvider>
                <FirstScreen />
              </BottomSheetModalProvider>
              <ToastHost />
            </SafeAreaProvider>
          </GestureHandlerRootView>
        </ThemeProvider>
      </PersistQueryClientProvider>
    </Provider>
  );
}
