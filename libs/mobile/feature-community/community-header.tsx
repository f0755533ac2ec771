import { useMyCompany, useTheme } from '@sylva/data-access';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const HEIGHT = 80;
const FLAT = 48;

/** Shows the company's logo. A large one reaches up behind the status bar. */
export function CommunityHeader() {
  const { data: company } = useMyCompany();
  const { colors, id, logoLarge, logoSmall } = useTheme();
  const { top, left, right } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isFlat = width > height;

  // In landscape the header is so flat that it would show only a strip of the large logo.
  const logo = (isFlat && logoSmall) || logoLarge || logoSmall;
  const isLarge = Boolean(logo) && logo === logoLarge;
  const isEmpty = company && !logo;
  const area = {
    height: isFlat ? FLAT : HEIGHT + (isLarge ? top : 0),
    marginTop: isLarge ? 0 : top,
    marginLeft: left,
    marginRight: right,
  };
  return (
    <View style={{ backgroundColor: colors.header }}>
      <View style={[own.area, area, isEmpty && own.empty]}>
        {logo && (
          <Image
            // The picture behind a logo's address never changes.
            source={{ uri: logo, cache: 'force-cache' }}
            alt={company?.name}
            style={[isLarge ? own.large : own.small, id === 'quenda' && own.shifted]}
          />
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  area: { justifyContent: 'flex-end', marginBottom: 4 },
  empty: { height: 0, marginBottom: 0 },
  large: { height: '100%', resizeMode: 'cover' },
  small: { width: '100%', height: 32, resizeMode: 'contain' },
  shifted: { marginLeft: -36 },
});
