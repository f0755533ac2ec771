/*
 * Replaces the map with a translated sentence. The bottom padding keeps it centred in the part
 * that stays visible above the area of height `covered`.
 */
import { Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

/** Shown in browsers that cannot draw the map. */
export function NoMap({ covered }: { covered: number }) {
  const { t } = useTranslation('forest');
  return (
    <View style={[own.screen, { paddingBottom: covered }]}>
      <Text type="p" style={own.text}>
        {t('no-map')}
      </Text>
    </View>
  );
}

const own = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', paddingHorizontal: 32 },
  text: { textAlign: 'center' },
});
