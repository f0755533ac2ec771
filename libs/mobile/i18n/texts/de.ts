/*
 * Joins the nine German namespaces and the German dates of dayjs into the default export that
 * loadLanguage reads.
 */
import dates from 'dayjs/locale/de';
import { app } from './de/app';
import { challenge } from './de/challenge';
import { common } from './de/common';
import { community } from './de/community';
import { forest } from './de/forest';
import { home } from './de/home';
import { onboarding } from './de/onboarding';
import { profile } from './de/profile';
import { untracked } from './de/untracked';
import type { Language } from './others';

/**
 * The keys of texts become the namespaces in i18next, so they must be named like the English ones.
 * The dates go to dayjs.locale when German is spoken.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
