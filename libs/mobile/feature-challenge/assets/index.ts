import quendaSeedling from './quendaSeedling.png';
import seedling from './seedling.png';

/** Made by `npm run draw`. */
export const pictures = { quendaSeedling, seedling };
