/*
 * Builds the root of the app: the providers that the screens need, around the navigation, and
 * rebuilt whenever a session ends. Imports run in order, so './begin' stands first: error reports,
 * remote config and texts start before the modules below it that it does not need itself. The
 * query client is created outside this tree, so a rebuild keeps the same client.
 */
import './begin';
import { listenToSessionEnd, persistOptions, queryClient, ThemeProvider } from '@sylva/data-access';
import { accounts, errorReports, links, payments } from '@sylva/platform';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { Provider } from 'jotai';
import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AboveKeyboard } from './above-keyboard';
import { FailureGuard } from './failure-guard';
import { NavigationContainer } from './navigation-container';

// Notices take functions as route parameters. Navigation state is never stored, so that is fine.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

function AppContainer() {
  // The new `key` drops all state of the last session.
  const [session, setSession] = useState(0);
  useEffect(
    () =>
      listenToSessionEnd(() => {
        // The page is left before the count changes, so the new navigation container mounts only
        // afterwards.
        links.leavePage();
        // The effect runs once and would see `session` as 0 for good. Counting from the current
        // value gives 1, 2, 3, so each end of a session yields a new key.
        setSession((count) => count + 1);
      }),
    [],
  );
  // Without a user the uid is undefined, which takes the last user off later reports.
  useEffect(() => accounts.listen((user) => errorReports.setUser(user?.uid)), []);

  // FailureGuard catches only what is thrown below it, here the navigation. Its fallback still has
  // the theme and the safe area, as their providers are outside it.
  return (
    <Provider key={session}>
      <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
        <ThemeProvider>
          <payments.PaymentProvider>
            <GestureHandlerRootView>
              <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                <AboveKeyboard>
                  <FailureGuard>
                    <NavigationContainer />
                  </FailureGuard>
                </AboveKeyboard>
              </SafeAreaProvider>
            </GestureHandlerRootView>
          </payments.PaymentProvider>
        </ThemeProvider>
      </PersistQueryClientProvider>
    </Provider>
  );
}

export const App = errorReports.wrap(AppContainer);
