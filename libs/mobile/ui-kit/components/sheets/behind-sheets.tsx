import { atom, useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '../../atoms/out-of-reach';

/** How many sheets hold a phone's screen reader. */
export const holdingSheetsState = atom(0);

/** Holds what lies behind the sheets that open over all screens. */
export const BehindSheets = ({ children }: { children: ReactNode }) => (
  <View {...outOfReach(useAtomValue(holdingSheetsState) > 0)} style={own.screens}>
    {children}
  </View>
);

const own = StyleSheet.create({ screens: { flex: 1 } });
