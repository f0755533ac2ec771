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
  const window = useWindowDimensions();

  const logo = logoLarge || logoSmall;
  const height = window.width > window.height ? FLAT : HEIGHT + (logoLarge ? top : 0);
  const area = company && !logo ? own.empty : { height };
  return (
    <View style={{ backgroundColor: colors.header }}>
      <View
        style={[own.area, { marginLeft: left, marginRight: right }, !logoLarge && { marginTop: top }, area]}
      >
        {logo && (
          <Image
            // A logo keeps its address.
            source={{ uri: logo, cache: 'force-cache' }}
            alt={company?.name}
            style={[logoLarge ? own.large : own.small, id === 'quenda' && own.shifted]}
          />
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  area: { justifyContent: 'flex-end', marginBottom: 4 },
  empty: { height: 0, marginBottom: 0 },
  large: { width: '100%', height: '100%', resizeMode: 'cover' },
  small: { width: '100%', height: 32, resizeMode: 'contain' },
  // Its drawing begins with an empty edge.
  shifted: { marginLeft: -36 },
});
