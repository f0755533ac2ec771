/*
 * Describes plants to the map as marks that name their picture by a key, and builds the picture
 * tables in which those keys are found. `treeMark` goes with `TREES`, and `hexagonMark` with
 * `hexagons`; a change to a key on one side needs the same change on the other.
 */
import type { ProjectContent } from '@sylva/data-access';
import type { ImageSourcePropType } from 'react-native';
import { pictures } from '../assets';
import { SELECTED_TREE, TREE_STAGES } from '../trees/tree-stages';
import type { PlacedPlant } from './tree-coordinates';

type Pictures = Record<string, ImageSourcePropType>;

export const TREES: Pictures = Object.fromEntries([
  ...TREE_STAGES.map(({ picture }, stage) => [`tree${stage + 1}`, picture]),
  ...SELECTED_TREE.map((picture, stage) => [`selected${stage + 1}`, picture]),
]);

export const treeMark = (tree: PlacedPlant, isSelected: boolean) => ({
  ...tree,
  at: tree.center,
  picture: `${isSelected ? 'selected' : 'tree'}${tree.treeStage}`,
});

const HEXAGON = 'hexagon';

/** Each project has a picture of what grows there, if the content service knows one. */
export const hexagons = (projects: Pick<ProjectContent, 'uid' | 'detail_icon'>[]): Pictures => ({
  [HEXAGON]: pictures.hexagon,
  ...Object.fromEntries(
    projects.flatMap(({ uid, detail_icon: icon }) => {
      // A project without an icon gets no entry at all, so the `fallback` of its marks names the
      // plain hexagon.
      const uri = icon?.data?.attributes.url;
      return uri ? [[uid, { uri }]] : [];
    }),
  ),
});

export const hexagonMark = (plant: PlacedPlant) => ({
  ...plant,
  at: plant.center,
  picture: plant.project,
  fallback: HEXAGON,
});
