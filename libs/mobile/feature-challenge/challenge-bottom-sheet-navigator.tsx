import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { type Routes, NavigatorID, ScreenName } from '@sylva/navigation';
import {
  Backdrop,
  BottomSheetHandle,
  BOTTON_SHEET_HANDLE_HEIGHT,
  color,
  createBottomSheetNavigator,
  elevation,
} from '@sylva/ui-kit';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChallengeStackNavigator } from './challenge-stack-navigator';
import { ChallengeStartSheet } from './challenge-start-sheet';
import { ReviewSheet } from './review-sheet';
import { useDueSheet } from './use-due-sheet';
import { useTabBar, useTabBarHeight } from './use-tab-bar';

const Sheets = createBottomSheetNavigator<Routes, NavigatorID.challengeBottomSheet>();

type Props = BottomTabScreenProps<Routes, ScreenName.challengeBottomSheet>;

/** The challenge tab. It asks for the day's review by itself, and for nothing else while that is under way. */
export function ChallengeBottomSheetNavigator({ navigation }: Props) {
  const { top } = useSafeAreaInsets();
  const lowest = BOTTON_SHEET_HANDLE_HEIGHT + useTabBarHeight();
  const [isExpanded, setExpanded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  useDueSheet(navigation);
  // Who cannot send the answer can go elsewhere.
  useTabBar(navigation, isExpanded && !hasFailed);

  return (
    <Sheets.Navigator
      id={NavigatorID.challengeBottomSheet}
      screenOptions={{
        index: 1,
        enablePanDownToClose: false,
        handleComponent: () => <BottomSheetHandle showIndicator={!isExpanded} />,
        backdropComponent: Backdrop,
        backgroundStyle: elevation(isExpanded ? 0 : 64),
        containerStyle: isExpanded && { backgroundColor: color.screenBackground_light },
      }}
    >
      <Sheets.Screen name={ScreenName.challengeStack} component={ChallengeStackNavigator} />
      <Sheets.Screen
        name={ScreenName.startTheChallenge}
        component={ChallengeStartSheet}
        options={{ snapPoints: [lowest, 690] }}
      />
      <Sheets.Screen
        name={ScreenName.dailyReview}
        options={{
          topInset: top,
          snapPoints: [lowest, isExpanded ? '100%' : 660],
          enableContentPanningGesture: !isExpanded,
          enableHandlePanningGesture: !isExpanded,
          backdropComponent: isExpanded ? undefined : Backdrop,
        }}
        listeners={{ beforeRemove: () => setExpanded(false) }}
      >
        {() => (
          <ReviewSheet
            isExpanded={isExpanded}
            onPressReview={() => setExpanded(true)}
            onFail={() => setFailed(true)}
          />
        )}
      </Sheets.Screen>
    </Sheets.Navigator>
  );
}
