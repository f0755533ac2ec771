/*
 * Decides which screens the root stack has at the moment. The app's state and the company are read
 * here and handed to `screensFor`, which comes with the loaded `screens`. Until then the screens
 * for signing in hold the place, whatever the state is, so the stack has something to show. The
 * frames go around the stack and each screen.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { appState, customerIdState, mainGroupQuery, useTheme } from '@sylva/data-access';
import { CheckEmailScreen, SignInScreen } from '@sylva/feature-onboarding/entrance';
import { NavigatorID, ScreenName } from '@sylva/navigation';
import type { Group } from '@sylva/types';
import { color } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { ScreenFrame, StackFrame } from './root-frames';
import { Stack } from './stack';
import { useNotifications } from './use-notifications';
import type { Screens } from './use-screens';
import { forgetPast } from './without-past';

const PLAIN: NativeStackNavigationOptions = { contentStyle: { backgroundColor: color.screenBackground } };

/**
 * A missing list and an empty one both count as having no sites. The function stays outside the
 * component so that the query can reuse its last result.
 */
const ofCompany = ({ name, sites }: Group) => ({ name, hasSites: Boolean(sites?.length) });

/** The outermost navigator. It has the screens for signing in, and all others as soon as they are loaded. */
export function RootStackNavigator({ screens }: { screens: Screens | undefined }) {
  useNotifications();
  const { t } = useTranslation(['app', 'community']);
  const { colors } = useTheme();
  // Also the `navigationKey` of the last screen below: when the state changes, that screen closes
  // if it is open.
  const state = useAtomValue(appState);
  const { data: company } = useQuery({
    ...mainGroupQuery(useAtomValue(customerIdState)),
    select: ofCompany,
  });

  return (
    <Stack.Navigator
      id={NavigatorID.rootStack}
      UNSTABLE_router={forgetPast}
      layout={(props) => <StackFrame {...props} />}
      screenLayout={(props) => <ScreenFrame {...props} />}
      screenOptions={{ headerShown: false }}
    >
      {(state === 'sign-in' || state === 'loading' || !screens) && (
        <Stack.Group screenOptions={{ ...PLAIN, animationTypeForReplace: 'pop' }}>
          <Stack.Screen name={ScreenName.signIn} component={SignInScreen} />
          <Stack.Screen name={ScreenName.checkEmail} component={CheckEmailScreen} />
        </Stack.Group>
      )}
      {screens?.screensFor({ state, company, colors, t })}

      <Stack.Screen
        navigationKey={state}
        name={ScreenName.devSignIn}
        component={SignInScreen}
        options={PLAIN}
      />
    </Stack.Navigator>
  );
}
