import type { ProjectContent, ProjectFigure } from '@sylva/data-access';

const isCapture = ({ uid }: ProjectFigure) => uid === 'carbon-captured';

/** What so many square metres of a project capture, in grams of CO2. */
export const carbonCapturedBy = (squareMetres: number, project: Pick<ProjectContent, 'kpis'> | undefined) =>
  (project?.kpis?.find(isCapture)?.calculation || 1) * squareMetres * 1000;
