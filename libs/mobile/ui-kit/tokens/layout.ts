import { StyleSheet, type ViewStyle } from 'react-native';
import { atoms } from './atoms';

/** One row of a list, a form field or a large button. */
export const rowHeight = atoms.h14;

export const centerRow = [atoms.row, atoms.itemsCenter, atoms.justifyCenter];

/** For the content of a sheet. */
export const bottomSheetWrapper = [atoms.bgWhite, atoms.px4, atoms.pb12];

export const sLayout = StyleSheet.create({
  grow1: { flexGrow: 1 },
  reverse: { flexDirection: 'row-reverse' },
  grow6: { flexGrow: 6 },
  shrink: { flexShrink: 1 },
  minWidth43: { minWidth: '43%' },
});

export const lineMargin = StyleSheet.create({ margin1Half: { margin: 2 } });

/** Keeps lines short enough to read on wide screens. */
export const readingWidth: ViewStyle = { width: '100%', maxWidth: 560, alignSelf: 'center' };
