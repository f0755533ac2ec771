/*
 * Renders an onboarding step with four answer buttons: three toggle on their own, and the fourth
 * selects or clears these three together. The chosen indexes are kept in local state. While at
 * least one is chosen, a continue button at the bottom leads to the permissions screen. The
 * buttons report font sizes through a shared callback, and the screen hands the smallest one back
 * to all of them.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useTheme } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, useLowScreen } from '@sylva/ui-kit';
import { toggled } from '@sylva/util';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { OnboardingPage } from '../onboarding-page';

/**
 * Indexes into `buttons` of the answers that toggle on their own. Index 3 is left out, which makes
 * the last button the one for all.
 */
const CHOICES = [0, 1, 2];

/** Asks what the user hopes for. The answer is not stored. */
export function ValuePropositionScreen({
  navigation,
}: NativeStackScreenProps<Routes, ScreenName.valueProposition>) {
  const { t } = useTranslation();
  const { isLow, isLowest } = useLowScreen();
  const { altButtonColor1, altButtonColor2, altButtonColor3, altButtonColor4 } = useTheme().colors.button;
  const [chosen, setChosen] = useState<number[]>([]);
  const [fontSize, setFontSize] = useState<number>();
  // Comparing lengths is enough while `chosen` holds no index twice: [0, 2] gives false, [2, 0, 1]
  // gives true in whatever order they were pressed.
  const hasAll = chosen.length === CHOICES.length;

  const toggle = (choice: number) => setChosen(toggled(chosen, choice));

  // The position in this list is the index that `CHOICES` refers to, so moving an entry changes
  // what its button does. Labels serve as React keys and must differ.
  const buttons = [
    [t('onboarding.app-value-proposition-1'), altButtonColor1],
    [t('onboarding.app-value-proposition-2'), altButtonColor2],
    [t('onboarding.app-value-proposition-3'), altButtonColor3],
    [t('onboarding.app-value-proposition-4'), altButtonColor4],
  ] as const;
  // All buttons take the font size at which the longest label fits.
  const shared = {
    size: 'large',
    fontSize,
    style: isLow && [own.near, isLowest && own.low],
    textWrapperStyle: own.label,
    // Works on the previous state, so that reports arriving together all count. Sizes 18, 15 and
    // 17 leave 15; the size never grows again while the screen is mounted.
    onFontSizeChange: (size: number) => setFontSize((smallest = 99) => Math.min(smallest, size)),
  } as const;

  return (
    <OnboardingPage
      title={t('onboarding.app-value-proposition-title')}
      subtitle={t('onboarding.app-value-proposition-subtitle')}
      bottom={
        <OnboardingPage.BottomContainer style={[own.bottom, isLow && own.close]}>
          {chosen.length > 0 && (
            <Button {...shared} onPress={() => navigation.navigate(ScreenName.permissions)}>
              {t('onboarding.app-value-proposition-continue', '')}
            </Button>
          )}
        </OnboardingPage.BottomContainer>
      }
    >
      <View style={[own.choices, { paddingTop: isLow ? 16 : 56 }]}>
        {buttons.map(([label, color], index) => {
          // Index 3 never enters `chosen`, so the last button lights up by `hasAll` alone.
          // Pressing it then empties the list, which also removes the continue button.
          const isChosen = hasAll || chosen.includes(index);
          return (
            <Button
              key={label}
              {...shared}
              color={color}
              type={isChosen ? 'primary' : 'secondary'}
              isChosen={isChosen}
              onPress={() => (CHOICES.includes(index) ? toggle(index) : setChosen(hasAll ? [] : CHOICES))}
            >
              {label}
            </Button>
          );
        })}
      </View>
    </OnboardingPage>
  );
}

/**
 * Later styles win: on low screens `close` reduces the minimum height of 108 from `bottom` to 64.
 */
const own = StyleSheet.create({
  choices: { marginHorizontal: -8 },
  // Long labels must stay legible on small phones.
  label: { paddingHorizontal: 8 },
  // Keeps room for the button, so that nothing moves when it appears.
  bottom: { justifyContent: 'flex-end', minHeight: 36 + 72 },
  close: { minHeight: 64, paddingTop: 0 },
  near: { marginVertical: 4 },
  // So low that the last button is visible too.
  low: { height: 46 },
});
