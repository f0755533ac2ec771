import type { ProjectId } from '@sylva/types';
import { useTranslation } from 'react-i18next';
import { disabledProjects } from '../planting/disabled-projects';
import { SyWarning } from '../sy-warning';

/** A warning for projects in which nobody can plant for now. */
export function DisabledWarning({ project }: { project: ProjectId }) {
  const { t } = useTranslation('forest');
  return disabledProjects.includes(project) && <SyWarning text={t('projects.warning-planting-disabled')} />;
}
