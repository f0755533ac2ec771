import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { pictures } from '../assets';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';

interface Props {
  /** Without it, the theme's placeholder shows. */
  image?: ImageSourcePropType;
  /** Whether it is not known yet if there is an `image`. Until then, nothing shows in its place. */
  isLoading?: boolean;
  /** The picture's width and height. */
  side?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** The picture of a user or team, with a button to change it. */
export function UserDetails({ image, isLoading = false, side = 128, style, onPress }: Props) {
  const { t } = useTranslation();
  const { id = 'default', colors } = useTheme();
  const none = id === 'default' ? pictures.profileImage : pictures.quendaProfileImage;
  return (
    <View style={[own.place, style]}>
      <Image
        source={image ?? (isLoading ? undefined : none)}
        style={[own.picture, { width: side, height: side }]}
      />
      <Tappable
        aria-label={t('controls.change-picture')}
        reach={6}
        held={0.4}
        onPress={onPress}
        style={[own.edit, { backgroundColor: colors.backgroundColor }]}
      >
        <Icon name="pen" size={16} color={colors.editImage} />
      </Tappable>
    </View>
  );
}

const own = StyleSheet.create({
  place: { alignSelf: 'center', marginTop: 32 },
  picture: { borderRadius: 64, resizeMode: 'contain' },
  edit: {
    position: 'absolute',
    top: 4,
    right: 7,
    padding: 8,
    borderRadius: 20,
    boxShadow: `0 4px 4px ${color.shadow}40`,
  },
});
