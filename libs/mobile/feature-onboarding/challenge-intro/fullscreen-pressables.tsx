import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';

interface Props {
  next: () => void;
  previous: () => void;
  /** Leaves room for buttons at the bottom. */
  progress: boolean;
}

/** Turns pages: a press on the left third of the parent goes back, one on the rest goes on. */
export function FullscreenPressables({ next, previous, progress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[own.zones, progress && own.above]}>
      <Pressable role="button" aria-label={t('controls.back')} onPress={previous} style={own.previous} />
      <Pressable role="button" aria-label={t('controls.next')} onPress={next} style={own.next} />
    </View>
  );
}

const own = StyleSheet.create({
  // Above the last page, which is still fading out.
  zones: { ...StyleSheet.absoluteFill, zIndex: 1, flexDirection: 'row' },
  above: { bottom: '20%' },
  previous: { flex: 1 },
  next: { flex: 2 },
});
