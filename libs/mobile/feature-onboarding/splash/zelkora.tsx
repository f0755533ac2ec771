/*
 * Fills the screen with the campaign's drawing on a green ground and puts the children, such as a
 * download bar, after it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZelkoraArt } from './zelkora-art';

/** The campaign that test builds start with. */
export const Zelkora = ({ children }: { children: ReactNode }) => (
  <View style={own.ground}>
    <ZelkoraArt width="100%" height="100%" />
    {children}
  </View>
);

const own = StyleSheet.create({ ground: { flex: 1, backgroundColor: '#00BD42' } });
