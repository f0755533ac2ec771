import biceps from './biceps.png';
import buildingType from './buildingType.png';
import bullseye from './bullseye.png';
import checkmark from './checkmark.png';
import cross from './cross.png';
import crown from './crown.png';
import door from './door.png';
import email from './email.png';
import fire from './fire.png';
import gear from './gear.png';
import help from './help.png';
import information from './information.png';
import members from './members.png';
import mountain from './mountain.png';
import peace from './peace.png';
import peopleOnTheirPhones from './peopleOnTheirPhones.png';
import pin from './pin.png';
import profileImage from './profileImage.png';
import quendaProfileImage from './quendaProfileImage.png';
import questionMark from './questionMark.png';
import receipt from './receipt.png';
import seedling from './seedling.png';
import streak from './streak.png';
import tree from './tree.png';
import treeGrow from './treeGrow.png';
import treeGrowQuenda from './treeGrowQuenda.png';
import trophy from './trophy.png';

/** Made by `npm run draw`. */
export const pictures = {
  biceps,
  buildingType,
  bullseye,
  checkmark,
  cross,
  crown,
  door,
  email,
  fire,
  gear,
  help,
  information,
  members,
  mountain,
  peace,
  peopleOnTheirPhones,
  pin,
  profileImage,
  quendaProfileImage,
  questionMark,
  receipt,
  seedling,
  streak,
  tree,
  treeGrow,
  treeGrowQuenda,
  trophy,
};
