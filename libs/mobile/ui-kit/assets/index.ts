import information from './information.png';
import peopleOnTheirPhones from './peopleOnTheirPhones.png';
import profileImage from './profileImage.png';
import quendaProfileImage from './quendaProfileImage.png';
import seedling from './seedling.png';
import streak from './streak.png';
import treeGrow from './treeGrow.png';
import treeGrowQuenda from './treeGrowQuenda.png';

/** Made by `npm run draw`. */
export const pictures = {
  information,
  peopleOnTheirPhones,
  profileImage,
  quendaProfileImage,
  seedling,
  streak,
  treeGrow,
  treeGrowQuenda,
};
