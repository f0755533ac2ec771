import { Pressable, StyleSheet, View } from 'react-native';

interface Props {
  next: () => void;
  previous: () => void;
  /** Leaves room for buttons at the bottom. */
  progress: boolean;
}

/** Leafs through pages: the left third of the parent goes back, the rest goes on. */
export const FullscreenPressables = ({ next, previous, progress }: Props) => (
  <View style={[own.zones, progress && own.above]}>
    <Pressable accessible={false} tabIndex={-1} onPress={previous} style={own.previous} />
    <Pressable accessible={false} tabIndex={-1} onPress={next} style={own.next} />
  </View>
);

const own = StyleSheet.create({
  // Above a page that is still on its way out.
  zones: { ...StyleSheet.absoluteFill, zIndex: 1, flexDirection: 'row' },
  above: { bottom: '20%' },
  previous: { flex: 1 },
  next: { flex: 2 },
});
