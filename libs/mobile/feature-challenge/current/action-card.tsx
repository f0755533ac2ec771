import { useNavigation } from '@react-navigation/native';
import { type ChallengeAction, useTheme } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { useWriting } from '@sylva/i18n';
import { Card, Icon, pictures, Tappable, Text } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';

/** An action that saves CO2, with a button that explains why. */
export function ActionCard({ action: { description, explanation, impact } }: { action: ChallengeAction }) {
  const { t } = useTranslation();
  const { writeFigure } = useWriting();
  const { navigate } = useNavigation();
  const { text, tooltip } = useTheme().colors;
  return (
    <Card style={own.card}>
      <Image source={pictures.bullseye} style={own.image} />
      <View style={own.texts}>
        <Text type="tabText">{description}</Text>
        {explanation && typeof impact === 'number' && (
          <View style={own.impact}>
            <Text type="tabTextSelected" style={{ color: text.alt }}>
              {t('challenge.current-actions-screen.impact', { impact: writeFigure(impact) })}
            </Text>
            <Tappable
              aria-label={t('controls.explain')}
              reach={12}
              onPress={() => navigate(ScreenName.tooltip, { explanation })}
            >
              <Icon name="question" size={20} color={tooltip} />
            </Tappable>
          </View>
        )}
      </View>
    </Card>
  );
}

const own = StyleSheet.create({
  card: { flexGrow: 0, flexDirection: 'row', gap: 12, paddingVertical: 16 },
  image: { width: 22, height: 22 },
  texts: { flex: 1, gap: 8 },
  impact: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
