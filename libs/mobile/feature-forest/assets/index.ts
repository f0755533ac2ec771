import hexagon from './hexagon.png';
import matureTree from './matureTree.png';
import matureTreeSelected from './matureTreeSelected.png';
import meadow from './meadow.png';
import NICARAGUA from './NICARAGUA.png';
import redeemSeedlings from './redeemSeedlings.png';
import sapling from './sapling.png';
import saplingSelected from './saplingSelected.png';
import seedling from './seedling.png';
import seedlingSelected from './seedlingSelected.png';
import smoke from './smoke.png';
import youngTree from './youngTree.png';
import youngTreeSelected from './youngTreeSelected.png';

/** Made by `npm run draw`. */
export const pictures = {
  hexagon,
  matureTree,
  matureTreeSelected,
  meadow,
  NICARAGUA,
  redeemSeedlings,
  sapling,
  saplingSelected,
  seedling,
  seedlingSelected,
  smoke,
  youngTree,
  youngTreeSelected,
};
