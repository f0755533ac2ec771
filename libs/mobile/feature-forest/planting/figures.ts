import type { ProjectContent, ProjectFigure } from '@sylva/data-access';
import { type ProjectId, ZuzeProject } from '@sylva/types';

/** Where nobody can plant for now. */
export const disabledProjects: ProjectId[] = [
  ZuzeProject.nicaragua,
  ZuzeProject.indonesia,
  ZuzeProject.haiti,
];

const isCapture = ({ uid }: ProjectFigure) => uid === 'carbon-captured';

/** What so many square metres of a project capture, in grams of CO2. */
export const carbonCapturedBy = (squareMetres: number, project: Pick<ProjectContent, 'kpis'> | undefined) =>
  (project?.kpis?.find(isCapture)?.calculation || 1) * squareMetres * 1000;
