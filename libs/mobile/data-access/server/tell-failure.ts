import { i18n } from '@sylva/i18n';
import { showToast } from '@sylva/ui-kit/toast';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

/** Shows the general error message, where there is no better one. */
export const tellFailure = () => showToast(i18n.t('errors.unhandled'));

type Query = Pick<UseQueryResult, 'data' | 'errorUpdateCount'>;

/** Shows the general error message once if one of these queries has failed and there is no older data. */
export function useTellMissing(...queries: Query[]) {
  const isMissing = queries.some(({ data, errorUpdateCount }) => data === undefined && errorUpdateCount > 0);
  useEffect(() => {
    if (isMissing) tellFailure();
  }, [isMissing]);
}
