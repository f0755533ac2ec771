import { color, readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Card } from '../molecules/card';
import { Xmark } from '../molecules/xmark';
import { PressShield } from './press-shield';
import { useClose } from './use-close';

interface Props {
  children: ReactNode;
  showXmark?: boolean;
  /** Of the box inside the card. */
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Called after the user has closed the modal, but not when a button among the `children` closes it. */
  onDismiss?: () => void;
}

const EDGE = 16;

/** A card over the dimmed screen, for a modal route. */
export function CenteredModal({
  children,
  showXmark = true,
  style,
  cardStyle,
  overlayStyle,
  onDismiss,
}: Props) {
  const { t } = useTranslation();
  const close = useClose(onDismiss);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      role="dialog"
      aria-modal
      style={[own.route, { paddingTop: EDGE + top, paddingBottom: EDGE + bottom }]}
    >
      <Pressable
        // Screen readers and keys use the cross instead, if there is one.
        aria-hidden={showXmark}
        tabIndex={showXmark ? -1 : 0}
        role="button"
        aria-label={t('controls.close')}
        onPress={close}
        style={[StyleSheet.absoluteFill, own.overlay, overlayStyle]}
      />
      <Card style={[own.card, cardStyle]}>
        {showXmark && <Xmark onPress={close} style={own.cross} />}
        {/* With large letters the content may be higher than the screen. */}
        <ScrollView keyboardShouldPersistTaps="handled" style={own.scroll} contentContainerStyle={style}>
          {children}
        </ScrollView>
      </Card>
      <PressShield />
    </View>
  );
}

const own = StyleSheet.create({
  route: { flex: 1, justifyContent: 'center', paddingHorizontal: EDGE },
  overlay: { backgroundColor: color.overlay, opacity: 0.5 },
  card: { ...readingWidth, flexGrow: 0, flexShrink: 1 },
  scroll: { flexGrow: 0 },
  // The cross can be pressed beyond its edges too, so it has to lie over the content.
  cross: { zIndex: 1, alignSelf: 'flex-end', marginRight: 8 },
});
