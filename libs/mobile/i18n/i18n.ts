import { createEngine } from './engine';
import { en } from './texts/en';
import { ownNameTexts } from './texts/own-names';

export const i18n = createEngine({ ...ownNameTexts, en });
