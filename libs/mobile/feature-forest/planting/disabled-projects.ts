import { type ProjectId, ZuzeProject } from '@sylva/types';

/** Where nobody can plant for now. */
export const disabledProjects: ProjectId[] = [
  ZuzeProject.nicaragua,
  ZuzeProject.indonesia,
  ZuzeProject.haiti,
];
