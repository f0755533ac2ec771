import { catalogues } from './texts/catalogues';
import { createEngine } from './engine';

export const i18n = createEngine(catalogues);
