import { atom, useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '../../atoms/out-of-reach';

/** How many open sheets keep a phone's screen reader inside them. */
export const holdingSheetsState = atom(0);

/** Contains all screens. Screen readers cannot reach them while a sheet lies over them all. */
export const BehindSheets = ({ children }: { children: ReactNode }) => (
  <View {...outOfReach(useAtomValue(holdingSheetsState) > 0)} style={own.screens}>
    {children}
  </View>
);

const own = StyleSheet.create({ screens: { flex: 1 } });
