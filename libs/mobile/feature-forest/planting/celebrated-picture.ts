import { isHabitat, type ProjectId } from '@sylva/types';
import { pictures } from '../assets';
import { SELECTED_TREE } from '../trees/tree-stages';

/** The picture that celebrates a planting. */
export const celebratedPicture = (project: ProjectId) =>
  isHabitat(project) ? pictures.hexagon : SELECTED_TREE[0];
