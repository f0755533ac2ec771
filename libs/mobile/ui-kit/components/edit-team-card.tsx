/*
 * Draws a card with a team's picture and a centred field for its name, followed by an error and a
 * description if there are any. It keeps no text itself: what is typed goes out through
 * `onChangeTeamName` and has to come back as `teamName`. Low screens get a smaller picture and
 * tighter margins.
 */
import { useTheme } from '@sylva/data-access';
import { color, fontsMap } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, StyleSheet, type TextInputProps, useWindowDimensions } from 'react-native';
import { Text } from '../atoms/text';
import { useLowScreen } from '../atoms/use-low-screen';
import { asOneWord, fittedSize, LETTERS } from '../atoms/word-fit';
import { Card } from '../molecules/card';
import { PlainInput } from '../molecules/plain-input';
import { UserDetails } from './user-details';

/**
 * Used both for the field's style and as the starting size when the placeholder is fitted.
 */
const NAME_SIZE = 16;
/** The free room at both sides of the name, together. */
const MARGINS = 80;

interface Props {
  image?: ImageSourcePropType;
  teamName?: string;
  onChangeImage?: () => void;
  onChangeTeamName?: (name: string) => void;
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  /**
   * Gets the whole change event, while `onChangeTeamName` gets just the new text. One edit calls
   * both.
   */
  onKeyStroke?: TextInputProps['onChange'];
  description?: string;
  /** Means the opposite of its name: true lets the user edit the team's name. */
  textInputDisabled?: boolean;
  /**
   * The caller decides when a name is missing; the card does not check `teamName` before it shows
   * the message.
   */
  isError?: boolean;
}

/** Lets the user change a team's picture and name. */
export function EditTeamCard({
  image,
  teamName,
  onChangeImage,
  onChangeTeamName,
  onSubmitEditing,
  onKeyStroke,
  description,
  textInputDisabled,
  isError = false,
}: Props) {
  const { t } = useTranslation('community');
  const { colors } = useTheme();
  const placeholder = t('edit-team.name-placeholder');
  const { width, fontScale } = useWindowDimensions();
  // The placeholder may use the window's width less the margins, so 280 on a window of 360. The
  // result applies only while the name is empty; a real name keeps the normal size.
  const fitting = fittedSize(NAME_SIZE, fontScale, asOneWord(placeholder), width - MARGINS, LETTERS.title);
  const { isLowest } = useLowScreen();
  return (
    <Card style={own.card}>
      <UserDetails
        image={image}
        side={isLowest ? 96 : undefined}
        onPress={onChangeImage}
        style={[own.picture, isLowest && own.near]}
      />
      <PlainInput
        aria-label={placeholder}
        autoCorrect={false}
        autoFocus
        disableFullscreenUI
        editable={textInputDisabled}
        onChange={onKeyStroke}
        onChangeText={onChangeTeamName}
        onSubmitEditing={onSubmitEditing}
        placeholder={placeholder}
        placeholderTextColor={`${color.text_grey}b2`}
        returnKeyType="done"
        selectionColor={colors.textSelection}
        selectTextOnFocus
        style={[own.name, isLowest && own.near, !teamName && { fontSize: fitting }, !description && own.last]}
        value={teamName}
      />
      {isError && (
        <Text role="alert" type="error" style={own.error}>
          {t('edit-team.error-no-team-name')}
        </Text>
      )}
      {!!description && (
        <Text type="p" style={own.description}>
          {description}
        </Text>
      )}
    </Card>
  );
}

/**
 * Later entries in a style array win, so `near` has to follow `picture` and `name` to bring their
 * top margin from 24 down to 12. The error's top margin of -7 matches the field's padding and
 * draws the message up into it.
 */
const own = StyleSheet.create({
  card: { flexGrow: 0 },
  picture: { marginTop: 24 },
  name: {
    marginTop: 24,
    minHeight: 36,
    padding: 7,
    color: color.text,
    fontFamily: fontsMap.titleBold,
    fontSize: NAME_SIZE,
    textAlign: 'center',
  },
  near: { marginTop: 12 },
  last: { marginBottom: 8 },
  error: { marginTop: -7, marginBottom: -5.5, textAlign: 'center' },
  description: { marginTop: 4, marginBottom: 16, textAlign: 'center' },
});
