import { BottomSheetFlatList, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { FlatList, ScrollView } from 'react-native';

/** They share their gestures with the sheet around them. */
export const FlatListInSheet = BottomSheetFlatList as unknown as typeof FlatList;
export const ScrollViewInSheet = BottomSheetScrollView as unknown as typeof ScrollView;
