/*
 * Draws the sheet with two actions for the members chosen in `MemberList`. It keeps no state of
 * its own: the choice and the progress of both actions come in as props, and presses go back out
 * through callbacks. `stateOf` turns those props into the look of each button, so that both follow
 * the same rules.
 */
import { useTheme } from '@sylva/data-access';
import { color, elevationFromBelow, TextButton, useHeldFocus, useSinglePress } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the sheet, which covers the end of the list. */
export const ACTIONS_HEIGHT = 112;

const QUICKLY = 200;

interface Props {
  isAnybodyChosen: boolean;
  onMakeLeads: () => void;
  isMakingLeads: boolean;
  onRemove: () => void;
  isRemoving: boolean;
}

/** A sheet over the end of the member list, with what a lead can do with the chosen members. */
export function MemberActions({ isAnybodyChosen, onMakeLeads, isMakingLeads, onRemove, isRemoving }: Props) {
  const { t } = useTranslation('community');
  const { enabledTextButton, destructiveTextButton, disabledTextButton } = useTheme().colors.button;
  const { bottom } = useSafeAreaInsets();
  // `MemberList` starts the mutation directly from this press, whereas its `onRemove` only opens a
  // confirmation. That is why just this handler is wrapped.
  const makeLeads = useSinglePress(onMakeLeads);
  // When the sheet closes, the keyboard focus returns to the button that opened it.
  useHeldFocus();
  const isBusy = isMakingLeads || isRemoving;
  // Either action blocks both buttons, but the running one keeps its normal colour. While leads
  // are being made, the first button has `enabledTextButton` and its loading state, and the second
  // has `disabledTextButton`.
  const stateOf = (enabled: string, isLoading: boolean) => ({
    disabled: !isAnybodyChosen || isBusy,
    color: isLoading || (isAnybodyChosen && !isBusy) ? enabled : disabledTextButton,
    isLoading,
  });
  return (
    <Animated.View
      entering={FadeInDown.duration(QUICKLY)}
      exiting={FadeOutDown.duration(QUICKLY)}
      style={[own.sheet, { paddingBottom: bottom }]}
    >
      <View style={own.row}>
        <TextButton
          title={t('member-management.action-make-lead')}
          fontSize={16}
          onPress={makeLeads}
          style={own.action}
          {...stateOf(enabledTextButton, isMakingLeads)}
        />
        <TextButton
          title={t('member-management.action-remove')}
          fontSize={16}
          onPress={onRemove}
          style={own.action}
          {...stateOf(destructiveTextButton, isRemoving)}
        />
      </View>
    </Animated.View>
  );
}

/**
 * The height is fixed, so the bottom inset takes room from the buttons instead of making the sheet
 * taller: an inset of 34 leaves 112 - 34 = 78 for the row.
 */
const own = StyleSheet.create({
  sheet: {
    ...elevationFromBelow(64),
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: ACTIONS_HEIGHT,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: color.card,
  },
  row: {
    ...readingWidth,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    gap: 16,
    paddingHorizontal: 16,
  },
  action: { flexShrink: 1 },
});
