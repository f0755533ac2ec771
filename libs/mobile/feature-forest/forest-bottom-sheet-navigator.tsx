import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import {
  BottomSheetHandle,
  BOTTOM_SHEET_HANDLE_HEIGHT,
  closeSheet,
  createBottomSheetNavigator,
  elevationFromBelow,
} from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { Platform, StatusBar, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ForestTopTabNavigator } from './forest-top-tab-navigator';
import { BOTTOM_SHEET_MIDDLE_SNAPPOINT, MapScreen } from './map/map-screen';
import { PlantTrees } from './planting/plant-trees';
import { MyForestLocationDetails } from './my-forest/my-forest-location-details';
import { ProjectScreen } from './projects/project-screen';
import { BuySeedlingsScreen } from './shop/buy-seedlings-screen';
import { RedeemCodeScreen } from './shop/redeem-code-screen';
import { TreeDetails } from './trees/tree-details';

const Sheets = createBottomSheetNavigator<Routes, NavigatorID.forestBottomSheet>();

const FIRST = { index: 1, routes: [{ name: ScreenName.map }, { name: ScreenName.forestTopTabs }] };

/** On phones, Back does nothing at the top tabs. In a browser, it leads to the page before. */
const atTopTabs = <State,>(state: State) => (Platform.OS === 'web' ? null : state);

/** The sheet with the top tabs always lies over the map. Back does not close it. */
const keepTopTabs: ComponentProps<typeof Sheets.Navigator>['UNSTABLE_router'] = (router) => ({
  getInitialState: (options) => router.getRehydratedState(FIRST, options),
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    return next && next.routes.length < FIRST.routes.length ? atTopTabs(state) : next;
  },
});

const UP_TO_FULL = [BOTTOM_SHEET_HANDLE_HEIGHT, BOTTOM_SHEET_MIDDLE_SNAPPOINT, '100%'];
/** Height of the text in the lower sheets, which grows with the system's font size. */
const TEXT = 160;
const VOUCHER = 450 + BOTTOM_SHEET_HANDLE_HEIGHT;

/** The sheet takes only vertical drags. Horizontal ones are for the tabs inside: Android gives a drag to one only. */
const UP_AND_DOWN = { activeOffsetY: [-5, 5], failOffsetX: [-5, 5] } satisfies Record<
  string,
  [number, number]
>;

/** The forest tab: a map, and all else in sheets over it. */
export function ForestBottomSheetNavigator() {
  const { top } = useSafeAreaInsets();
  const growth = TEXT * Math.max(0, useWindowDimensions().fontScale - 1);
  // Unlike `useIsFocused`, this stays true when a modal opens over the tabs: the map is still visible behind it.
  const isOpen = useNavigationState(
    ({ routes, index }) => routes[index]?.name === ScreenName.forestBottomSheet,
  );
  return (
    <>
      {useIsFocused() && <StatusBar barStyle="light-content" />}
      <Sheets.Navigator
        id={NavigatorID.forestBottomSheet}
        UNSTABLE_router={keepTopTabs}
        screenOptions={({ navigation }) => ({
          snapPoints: [BOTTOM_SHEET_HANDLE_HEIGHT, BOTTOM_SHEET_MIDDLE_SNAPPOINT + growth],
          index: 1,
          topInset: top,
          backgroundStyle: elevationFromBelow(64),
          handleComponent: () => <BottomSheetHandle goBack={() => closeSheet(navigation)} />,
        })}
      >
        <Sheets.Screen name={ScreenName.map}>{() => <MapScreen isInSight={isOpen} />}</Sheets.Screen>
        <Sheets.Screen
          name={ScreenName.forestTopTabs}
          component={ForestTopTabNavigator}
          options={{ ...UP_AND_DOWN, snapPoints: UP_TO_FULL, handleComponent: () => <BottomSheetHandle /> }}
        />
        <Sheets.Screen
          name={ScreenName.project}
          component={ProjectScreen}
          options={{ snapPoints: UP_TO_FULL, index: 2 }}
        />
        <Sheets.Screen
          name={ScreenName.buySeedlings}
          component={BuySeedlingsScreen}
          options={{ snapPoints: UP_TO_FULL, index: 2 }}
        />
        <Sheets.Screen name={ScreenName.plantTrees} component={PlantTrees} />
        <Sheets.Screen name={ScreenName.treeDetails} component={TreeDetails} />
        <Sheets.Screen name={ScreenName.myVirtualForest} component={MyForestLocationDetails} />
        <Sheets.Screen
          name={ScreenName.redeemCode}
          component={RedeemCodeScreen}
          options={{ snapPoints: [BOTTOM_SHEET_HANDLE_HEIGHT, VOUCHER + growth] }}
        />
      </Sheets.Navigator>
    </>
  );
}
