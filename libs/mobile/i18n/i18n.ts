import { catalogues } from './catalogues';
import { createEngine } from './engine';

export const i18n = createEngine(catalogues);
