import { color } from '@sylva/ui-kit/tokens';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '../molecules/card';
import { Xmark } from '../molecules/xmark';
import { useClose } from './use-close';

/** As long as the second press of two may come after the first. */
const SECOND_PRESS = 400;

interface Props {
  children: ReactNode;
  showXmark?: boolean;
  /** Of the box inside the card. */
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  /** Told once the user has closed it. Buttons inside close it themselves, and it is not told. */
  onDismiss?: () => void;
}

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
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setNew(false), SECOND_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="dialog" aria-modal style={own.route}>
      <Pressable
        // The cross says the same.
        aria-hidden={showXmark}
        tabIndex={showXmark ? -1 : 0}
        role="button"
        aria-label={t('controls.close')}
        onPress={close}
        style={[StyleSheet.absoluteFill, own.overlay, overlayStyle]}
      />
      <Card style={[own.card, cardStyle]}>
        {showXmark && <Xmark onPress={close} style={own.cross} />}
        {/* With large letters it may be higher than the screen. */}
        <ScrollView keyboardShouldPersistTaps="handled" style={own.scroll} contentContainerStyle={style}>
          {children}
        </ScrollView>
      </Card>
      {/* Takes a press that was meant for what stood here before. */}
      {isNew && (
        <View collapsable={false} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const own = StyleSheet.create({
  route: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  overlay: { backgroundColor: color.overlay, opacity: 0.5 },
  card: { flexGrow: 0, flexShrink: 1 },
  scroll: { flexGrow: 0 },
  cross: { alignSelf: 'flex-end', marginRight: 8 },
});
