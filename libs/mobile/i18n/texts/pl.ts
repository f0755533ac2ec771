/*
 * Bundles the Polish texts with the dayjs Polish locale as this module's default export, which the
 * pl loader in others delivers.
 */
import dates from 'dayjs/locale/pl';
import { app } from './pl/app';
import { challenge } from './pl/challenge';
import { common } from './pl/common';
import { community } from './pl/community';
import { forest } from './pl/forest';
import { home } from './pl/home';
import { onboarding } from './pl/onboarding';
import { profile } from './pl/profile';
import { untracked } from './pl/untracked';
import type { Language } from './others';

/**
 * Leaving out one area fails type checking here.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
