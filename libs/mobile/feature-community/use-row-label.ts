import { useWriting } from '@sylva/i18n';
import { useTranslation } from 'react-i18next';

interface Row {
  rank: number;
  /** Nothing while it is not known. */
  name: string | undefined;
  seedlings?: number;
  isOwn?: boolean;
}

/** What screen readers say of a row: "17, Mia (You), 40 Seedlings". */
export function useRowLabel({ rank, name, seedlings, isOwn = false }: Row): string {
  const { t } = useTranslation(['community', 'common']);
  const { writeFigure } = useWriting();
  return [
    rank,
    name && isOwn ? t('team.overview.name-you', { name }) : name,
    seedlings !== undefined && `${writeFigure(seedlings)} ${t('common:controls.seedlings')}`,
  ]
    .filter(Boolean)
    .join(', ');
}
