/*
 * Draws a card with the text that the caller passes as the route's `explanation`, and holds no
 * state of its own.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useTheme } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { CenteredModal, Text } from '@sylva/ui-kit';
import { StyleSheet } from 'react-native';

type Props = NativeStackScreenProps<Routes, ScreenName.tooltip>;

/** Explains something on the screen below, which stays bright. */
export function TooltipModal({ route }: Props) {
  // The theme's `header` colour serves as the text colour on `tooltip`, so the two have to
  // contrast.
  const { tooltip, header } = useTheme().colors;
  return (
    <CenteredModal showXmark={false} cardStyle={{ backgroundColor: tooltip }} overlayStyle={own.clear}>
      <Text type="tabText" style={{ color: header }}>
        {route.params.explanation}
      </Text>
    </CenteredModal>
  );
}

const own = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
