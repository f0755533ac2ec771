/*
 * Bundles the nine Dutch text catalogues and the Dutch locale of Day.js into one object, the
 * default export that stands for the language.
 */
import dates from 'dayjs/locale/nl';
import { app } from './nl/app';
import { challenge } from './nl/challenge';
import { common } from './nl/common';
import { community } from './nl/community';
import { forest } from './nl/forest';
import { home } from './nl/home';
import { onboarding } from './nl/onboarding';
import { profile } from './nl/profile';
import { untracked } from './nl/untracked';
import type { Language } from './others';

/**
 * The shorthand properties turn the import names into the keys under `texts`, so renaming an
 * import here renames its group of texts.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
