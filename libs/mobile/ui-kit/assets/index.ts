import buildingType from './buildingType.png';
import bullseye from './bullseye.png';
import email from './email.png';
import fire from './fire.png';
import information from './information.png';
import members from './members.png';
import peopleOnTheirPhones from './peopleOnTheirPhones.png';
import pin from './pin.png';
import profileImage from './profileImage.png';
import quendaProfileImage from './quendaProfileImage.png';
import seedling from './seedling.png';
import streak from './streak.png';
import treeGrow from './treeGrow.png';
import treeGrowQuenda from './treeGrowQuenda.png';

/** Made by `npm run draw`. */
export const pictures = {
  buildingType,
  bullseye,
  email,
  fire,
  information,
  members,
  peopleOnTheirPhones,
  pin,
  profileImage,
  quendaProfileImage,
  seedling,
  streak,
  treeGrow,
  treeGrowQuenda,
};
