import type { ProjectId } from '@sylva/types';

interface Props {
  /** Without it the figures are those of all projects. */
  project?: ProjectId;
}

/** What the user has planted or restored, in three figures. */
export const KPIs = (_props: Props) => null;
