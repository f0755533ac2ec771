import { en } from './en';

/** The languages that the app speaks, by their code. */
export const catalogues = { en };
