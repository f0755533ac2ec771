import { pictures as kit } from '@sylva/ui-kit';

const { seedling, treeGrow } = kit;

export const pictures = {
  seedling,
  seedlingSelected: seedling,
  sapling: seedling,
  saplingSelected: seedling,
  youngTree: seedling,
  youngTreeSelected: seedling,
  matureTree: seedling,
  matureTreeSelected: seedling,
  hexagon: seedling,
  redeemSeedlings: treeGrow,
  NICARAGUA: treeGrow,
  tree: seedling,
  mountain: seedling,
  smoke: seedling,
};
