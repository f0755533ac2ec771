/*
 * Shows two text fields for the user's profile, both driven by `useEditedText`. The hook gets the
 * stored text, a way to save and a way to fetch, and returns the value and handlers that are
 * spread into `Field`. The name is written through its atom, the bio through `updateProfile`.
 */
import {
  bioState,
  displayNameState,
  getUserProfile,
  updateProfile,
  userIdState,
  useTheme,
} from '@sylva/data-access';
import { color, PlainInput, typographyStyles } from '@sylva/ui-kit';
import { generateRandomName } from '@sylva/util';
import { useAtom, useAtomValue, useStore } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInputProps } from 'react-native';
import { useEditedText } from './use-edited-text';

const saveBio = (bio: string) => updateProfile({ bio });
const fetchBio = async () => (await getUserProfile()).bio;

/** The fields for the user's name and for a line about the user. */
export function OwnTexts() {
  const { t } = useTranslation(['profile', 'common']);
  const uid = useAtomValue(userIdState) ?? '';
  const store = useStore();
  const [displayName, setDisplayName] = useAtom(displayNameState);
  // Outer spaces are cut before storing: " Mira " becomes "Mira".
  const saveName = (name: string) => setDisplayName(name.trim());
  const fetchName = async () => {
    // The server answers only when the account, and so the name, is up to date.
    await getUserProfile();
    // Read from the store after the wait, because `displayName` still holds the value of the
    // render that created this function.
    return store.get(displayNameState);
  };
  const name = useEditedText('name', displayName, saveName, fetchName);
  const bio = useEditedText('bio', useAtomValue(bioState), saveBio, fetchBio);
  return (
    <>
      <Field
        {...name}
        aria-label={t('common:controls.your-name')}
        autoCorrect={false}
        placeholder={generateRandomName(uid)}
        selectTextOnFocus
        style={own.name}
      />
      <Field
        {...bio}
        aria-label={t('common:controls.about-you')}
        placeholder={t('bio-placeholder', { defaultValue: 'Eco enthusiast, nature lover!' })}
      />
    </>
  );
}

/**
 * The shared props follow the spread and so win over those passed in. For styles the caller comes
 * last, which lets `own.name` override the paragraph style.
 */
const Field = ({ style, ...props }: TextInputProps) => (
  <PlainInput
    {...props}
    disableFullscreenUI
    placeholderTextColor={color.text_grey}
    returnKeyType="done"
    selectionColor={useTheme().colors.textSelection}
    style={[typographyStyles.p, own.field, style]}
  />
);

const own = StyleSheet.create({
  field: { minHeight: 44, paddingBottom: 0, paddingHorizontal: 8, textAlign: 'center' },
  name: { ...typographyStyles.h4, marginTop: 12, fontSize: 20 },
});
