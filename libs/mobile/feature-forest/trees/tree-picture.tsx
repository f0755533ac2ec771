/*
 * Draws a tree as it looks when selected. Stages count from 1 but the pictures from 0, hence the
 * subtraction.
 */
import { Image, StyleSheet } from 'react-native';
import { SELECTED_TREE } from './tree-stages';

export const TreePicture = ({ stage }: { stage: number }) => (
  <Image source={SELECTED_TREE[stage - 1]} style={own.picture} />
);

const own = StyleSheet.create({
  picture: { width: 120, height: 120, alignSelf: 'center', marginBottom: 12 },
});
