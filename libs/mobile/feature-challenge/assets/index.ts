import hand from './hand.png';
import quendaSeedling from './quendaSeedling.png';
import seedling from './seedling.png';

/** Made by `npm run draw`. */
export const pictures = { hand, quendaSeedling, seedling };
