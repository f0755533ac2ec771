import { color } from '@sylva/ui-kit/tokens';
import { Fragment, type ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

export const styles = StyleSheet.create({
  container: { flex: 1 },
  bottomSheetContainer: { backgroundColor: color.card },
  scrollView: { flex: 1 },
  // A short page fills the screen, so that it can push a button to the bottom.
  contentContainer: { flexGrow: 1 },
  padding: { paddingTop: 28, paddingHorizontal: 16, paddingBottom: 40 },
});

export const contentStyle = (noPadding: boolean, style: StyleProp<ViewStyle>) => [
  styles.contentContainer,
  !noPadding && styles.padding,
  style,
];

interface Props {
  edges?: Edge[];
  isBottomSheet: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Tells phones how far this place is from the system's bars. In browsers it would only measure the window again. */
const OwnInsets = Platform.OS === 'web' ? Fragment : SafeAreaProvider;

/** Keeps a scroll view clear of the system's bars, except for the one at the bottom. */
export const ScrollFrame = ({ edges = ['top', 'right', 'left'], isBottomSheet, style, children }: Props) => (
  <OwnInsets>
    <SafeAreaView
      edges={edges}
      style={[styles.container, isBottomSheet && styles.bottomSheetContainer, style]}
    >
      {children}
    </SafeAreaView>
  </OwnInsets>
);
