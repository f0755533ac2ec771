import { JoinTeamListItem } from '@sylva/feature-community';
import type { Group } from '@sylva/types';
import { Text } from '@sylva/ui-kit';
import type { UseQueryResult } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  teams: Group[];
  /** Where they come from. */
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'>;
}

/** Teams to join, and what becomes of asking for them. */
export function TeamRows({ teams, query: { isLoading, isLoadingError } }: Props) {
  const { t } = useTranslation();
  return (
    <View style={own.rows}>
      {isLoading && <ActivityIndicator />}
      {isLoadingError && (
        <Text type="p" role="alert" style={own.trouble}>
          {t('errors.unhandled')}
        </Text>
      )}
      {teams.map(({ id }) => (
        <JoinTeamListItem key={id} id={id} />
      ))}
    </View>
  );
}

const own = StyleSheet.create({
  rows: { gap: 8 },
  trouble: { textAlign: 'center' },
});
