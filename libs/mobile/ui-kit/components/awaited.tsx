import type { UseQueryResult } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text } from '../atoms/text';

interface Props {
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'>;
}

/** Shows a spinner while a query loads for the first time, and an error if that fails. */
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
