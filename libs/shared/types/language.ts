import { named } from './named';

/** The languages in which the content service was first written. */
export const Language = named('de', 'en', 'es', 'fr', 'it', 'ja', 'nl');
export type Language = keyof typeof Language;
