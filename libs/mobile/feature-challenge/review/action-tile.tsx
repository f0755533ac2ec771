/*
 * Draws an action as a checkbox tile that takes half of a row. It keeps no state: the parent says
 * whether it is chosen and changes that in `onPress`.
 */
import { type ChallengeAction, useTheme } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { Tappable, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

interface Props {
  action: ChallengeAction;
  isChosen: boolean;
  onPress: () => void;
}

/** An action to choose if the user has done it today. */
export function ActionTile({ action: { short, impact }, isChosen, onPress }: Props) {
  const { t } = useTranslation();
  const { writeFigure } = useWriting();
  const { alt, light } = useTheme().colors.text;
  // Text and background swap together: a chosen tile is filled with `alt`, so its text has to be
  // `light` to stay readable.
  const ink = { color: isChosen ? light : alt };
  // `!!` matters for an impact of 0: the bare number would be rendered outside a `Text`, which
  // React Native does not allow.
  return (
    <View style={own.half}>
      <Tappable
        role="checkbox"
        aria-checked={isChosen}
        held={0.6}
        onPress={onPress}
        style={[own.tile, { borderColor: alt }, isChosen && { backgroundColor: alt }]}
      >
        <Text type="tabTextSelected" style={[own.text, ink]}>
          {short}
        </Text>
        {!!impact && (
          <Text type="tabText" style={[own.text, ink]}>
            {t('challenge.current-actions-screen.impact', { impact: writeFigure(impact) })}
          </Text>
        )}
      </Tappable>
    </View>
  );
}

/**
 * The space between tiles is padding inside the half, 6 on each side. A `gap` in the row would
 * make two halves wider than the row, and they would wrap.
 */
const own = StyleSheet.create({
  half: { width: '50%', padding: 6 },
  tile: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 8,
    minHeight: 120,
    padding: 12,
    borderWidth: 2,
    borderRadius: 12,
  },
  text: { textAlign: 'center' },
});
