import challengeOverviewDefault from './challengeOverviewDefault.png';
import dashingAway from './dashingAway.png';
import hand from './hand.png';
import notPublished from './notPublished.png';
import quendaSeedling from './quendaSeedling.png';
import questionInBubble from './questionInBubble.png';
import seedling from './seedling.png';

/** Made by `npm run draw`. */
export const pictures = {
  challengeOverviewDefault,
  dashingAway,
  hand,
  notPublished,
  quendaSeedling,
  questionInBubble,
  seedling,
};
