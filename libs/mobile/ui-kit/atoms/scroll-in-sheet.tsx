import { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { type ComponentPropsWithRef, useContext } from 'react';
import type { FlatList, ScrollView } from 'react-native';

/** They share their gestures with the sheet around them. */
export const FlatListInSheet = BottomSheetFlatList as unknown as typeof FlatList;
const Scroll = BottomSheetScrollView as unknown as typeof ScrollView;

/** Of several tabs in one sheet the one in front moves with it, not the one that came last. */
const IN_FRONT = { focusHook: useFocusEffect };

export function ScrollViewInSheet(props: ComponentPropsWithRef<typeof ScrollView>) {
  // Some sheets lie over all screens and belong to none.
  const isOnScreen = useContext(NavigationContext) !== undefined;
  return <Scroll {...(isOnScreen && IN_FRONT)} {...props} />;
}
