import { i18n } from '@sylva/i18n';
import { showToast } from '@sylva/ui-kit/toast';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

/** Says that something did not work, where there is nothing better to say. */
export const tellFailure = () => showToast(i18n.t('errors.unhandled'));

type Query = Pick<UseQueryResult, 'data' | 'errorUpdateCount'>;

/** Says once that a screen lacks what it needs. */
export function useTellMissing(...queries: Query[]) {
  const isMissing = queries.some(({ data, errorUpdateCount }) => data === undefined && errorUpdateCount > 0);
  useEffect(() => {
    if (isMissing) tellFailure();
  }, [isMissing]);
}
