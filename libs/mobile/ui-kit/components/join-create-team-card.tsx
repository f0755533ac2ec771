/*
 * Invites the user to join or to create a team. `type` selects the translated heading and button
 * text together. The sentence between them and the action come from the caller, who has to keep
 * both in line with `type`.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { Button } from '../molecules/button';
import { Card } from '../molecules/card';

interface Props {
  type?: 'join' | 'create';
  content: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function JoinCreateTeamCard({ type = 'join', content, onPress, style }: Props) {
  const { t } = useTranslation('community');
  const isJoin = type === 'join';
  return (
    <Card style={[own.card, style]}>
      <Heading type="card">{t(isJoin ? 'company.join-team.heading' : 'company.create-team.heading')}</Heading>
      <Text type="tabText" style={own.content}>
        {content}
      </Text>
      <Button size="medium" fontSize={14} onPress={onPress} style={own.button}>
        {t(isJoin ? 'company.join-team.action' : 'company.create-team.action')}
      </Button>
    </Card>
  );
}

/**
 * `flexGrow: 0` keeps the card from stretching over free room. The caller's `style` comes after
 * `card`, so it can replace the top margin of 32.
 */
const own = StyleSheet.create({
  card: { flexGrow: 0, marginTop: 32 },
  content: { paddingVertical: 8, paddingHorizontal: 16, textAlign: 'center' },
  button: { marginBottom: 0 },
});
