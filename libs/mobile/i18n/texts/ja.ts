/*
 * Bundles the Japanese text namespaces with the Day.js Japanese locale into one default export.
 */
import dates from 'dayjs/locale/ja';
import { app } from './ja/app';
import { challenge } from './ja/challenge';
import { common } from './ja/common';
import { community } from './ja/community';
import { forest } from './ja/forest';
import { home } from './ja/home';
import { onboarding } from './ja/onboarding';
import { profile } from './ja/profile';
import { untracked } from './ja/untracked';
import type { Language } from './others';

/**
 * Shorthand turns each import name into a key of texts, so renaming an import renames its
 * namespace.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
