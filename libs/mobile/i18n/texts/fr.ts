/*
 * Bundles the nine French catalogues with the French dayjs locale into one default export, checked
 * against `Language`.
 */
import dates from 'dayjs/locale/fr';
import { app } from './fr/app';
import { challenge } from './fr/challenge';
import { common } from './fr/common';
import { community } from './fr/community';
import { forest } from './fr/forest';
import { home } from './fr/home';
import { onboarding } from './fr/onboarding';
import { profile } from './fr/profile';
import { untracked } from './fr/untracked';
import type { Language } from './others';

/**
 * Shorthand properties make each import's name a key of `texts`, so renaming an import here
 * renames that key too.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
