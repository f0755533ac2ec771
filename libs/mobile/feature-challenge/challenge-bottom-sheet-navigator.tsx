import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { type Routes, NavigatorID, ScreenName } from '@sylva/navigation';
import {
  Backdrop,
  BottomSheetHandle,
  BOTTOM_SHEET_HANDLE_HEIGHT,
  color,
  createBottomSheetNavigator,
  elevationFromBelow,
  isWayBack,
  useTabBarHeight,
} from '@sylva/ui-kit';
import { type ComponentProps, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChallengeStackNavigator } from './challenge-stack-navigator';
import { ChallengeStartSheet } from './review/challenge-start-sheet';
import { ReviewSheet } from './review/review-sheet';
import { useDueSheet } from './review/use-due-sheet';
import { useHiddenTabBar } from './use-hidden-tab-bar';

const Sheets = createBottomSheetNavigator<Routes, NavigatorID.challengeBottomSheet>();

/** Shows one sheet at a time. A due review stays: neither the system's Back nor a link closes its sheet. */
const keepSheet: ComponentProps<typeof Sheets.Navigator>['UNSTABLE_router'] = (router) => ({
  getStateForAction(state, action, options) {
    if (isWayBack(action)) return null;
    const next = router.getStateForAction(state, action, options);
    if (!next || action.type !== 'NAVIGATE') return next;
    const [screen, ...sheets] = next.routes as typeof state.routes;
    const routes = [screen!, ...(sheets.length ? sheets : state.routes.slice(1)).slice(-1)];
    return { ...state, routes, index: routes.length - 1 };
  },
  // When the user opens something on the screen below, the sheet stays.
  getStateForRouteFocus: (state) => state,
});

/** Each day gets a sheet of its own, so that yesterday's does not live on. */
const getId = ({ params }: { params: { day: number } }) => String(params.day);

type Props = BottomTabScreenProps<Routes, ScreenName.challengeBottomSheet>;

/** The challenge tab. It asks for the day's review by itself. */
export function ChallengeBottomSheetNavigator({ navigation }: Props) {
  const { top } = useSafeAreaInsets();
  const lowest = BOTTOM_SHEET_HANDLE_HEIGHT + useTabBarHeight();
  const [review, setReview] = useState<'due' | 'begun' | 'failed'>('due');
  const isExpanded = review !== 'due';
  useDueSheet(navigation, { isBegun: review === 'begun', beforeOpen: () => setReview('due') });
  // If the answer could not be sent, the tab bar comes back, so that the user can leave.
  useHiddenTabBar(navigation, review === 'begun');

  return (
    <Sheets.Navigator
      id={NavigatorID.challengeBottomSheet}
      UNSTABLE_router={keepSheet}
      screenOptions={{
        index: 1,
        topInset: top,
        handleComponent: () => <BottomSheetHandle showIndicator={!isExpanded} />,
        backdropComponent: isExpanded ? undefined : Backdrop,
        enableContentPanningGesture: !isExpanded,
        enableHandlePanningGesture: !isExpanded,
        backgroundStyle: !isExpanded && elevationFromBelow(64),
        containerStyle: isExpanded && { backgroundColor: color.screenBackground_light },
      }}
    >
      <Sheets.Screen name={ScreenName.challengeStack} component={ChallengeStackNavigator} />
      <Sheets.Screen
        name={ScreenName.startTheChallenge}
        component={ChallengeStartSheet}
        getId={getId}
        options={{ snapPoints: [lowest, 690] }}
      />
      <Sheets.Screen
        name={ScreenName.dailyReview}
        getId={getId}
        options={{ snapPoints: [lowest, isExpanded ? '100%' : 660] }}
        listeners={{ beforeRemove: () => setReview('due') }}
      >
        {() => (
          <ReviewSheet
            isExpanded={isExpanded}
            onPressReview={() => setReview('begun')}
            onFail={() => setReview('failed')}
          />
        )}
      </Sheets.Screen>
    </Sheets.Navigator>
  );
}
