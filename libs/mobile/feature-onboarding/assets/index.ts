import checkEmail from './checkEmail.png';
import notifications from './notifications.png';
import quendaNotification from './quendaNotification.png';
import trees from './trees.png';
import welcomeToSylva from './welcomeToSylva.png';
import zelkoraCircle from './zelkoraCircle.png';

/** Made by `npm run draw`. */
export const pictures = {
  checkEmail,
  notifications,
  quendaNotification,
  trees,
  welcomeToSylva,
  zelkoraCircle,
};
