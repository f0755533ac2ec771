import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../atoms/text';
import { Button } from '../molecules/button';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows in place of a list that failed to load, with a button that loads it again. */
export function TryAgain({ onPress, style }: Props) {
  const { t } = useTranslation('common');
  return (
    <View style={[own.panel, style]}>
      <Text type="p" role="alert" style={own.trouble}>
        {t('errors.unhandled')}
      </Text>
      <Button type="secondary" onPress={onPress}>
        {t('errors.try-again')}
      </Button>
    </View>
  );
}

const own = StyleSheet.create({
  panel: { alignItems: 'center', paddingVertical: 16 },
  trouble: { textAlign: 'center' },
});
