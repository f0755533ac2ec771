import { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type ComponentPropsWithRef, useContext } from 'react';
import type { FlatList, ScrollView } from 'react-native';

/** The library's lists and scroll views share their gestures with the sheet around them. */
export const FlatListInSheet = BottomSheetFlatList as unknown as typeof FlatList;
const Scroll = BottomSheetScrollView as unknown as typeof ScrollView;

/** In a sheet with several tabs, the open tab moves the sheet. By default, the tab that was mounted last would. */
const IN_FRONT = { focusHook: useFocusEffect };

export function ScrollViewInSheet(props: ComponentPropsWithRef<typeof ScrollView>) {
  // `useFocusEffect` works only inside a screen, and some sheets lie over all screens.
  const isOnScreen = useContext(NavigationContext) !== undefined;
  return <Scroll {...(isOnScreen && IN_FRONT)} {...props} />;
}
