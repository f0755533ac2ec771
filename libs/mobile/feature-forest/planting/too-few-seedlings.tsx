import { isHabitat, type ProjectId } from '@sylva/types';
import { SyTrans, Text, themeColors } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { SyWarning } from '../sy-warning';

interface Props {
  project: ProjectId;
  cost: number;
  missing: number;
}

/** The warning for habitats has the same colour in every company's theme. */
const { warningMessage: color } = themeColors.quenda;

/** Says that the user cannot plant yet. */
export function TooFewSeedlings({ project, cost, missing }: Props) {
  const { t } = useTranslation('forest');
  if (!isHabitat(project)) return <SyWarning text={t('plant-trees.no-seedlings')} />;
  return (
    <SyWarning
      color={color}
      text={
        <SyTrans
          t={t}
          i18nKey="plant-trees.rspb.no-seedlings"
          count={missing}
          values={{ seedlings: missing, cost }}
          components={{ bold: <Text type="p" variant="bold" style={{ color }} /> }}
        />
      }
    />
  );
}
