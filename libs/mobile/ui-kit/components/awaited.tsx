import type { UseQueryResult } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text } from '../atoms/text';

interface Props {
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'>;
}

/** Stands where something will be that has never loaded, and says when it cannot be had. */
export function Awaited({ query: { isLoading, isLoadingError } }: Props) {
  const { t } = useTranslation();
  if (isLoading) return <ActivityIndicator />;
  if (!isLoadingError) return null;
  return (
    <Text type="p" role="alert" style={own.trouble}>
      {t('errors.unhandled')}
    </Text>
  );
}

const own = StyleSheet.create({ trouble: { textAlign: 'center' } });
