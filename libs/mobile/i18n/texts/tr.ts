/*
 * Bundles the nine Turkish text groups with the dayjs Turkish locale into one default export;
 * importing that locale also registers it with dayjs, without making it the active one.
 */
import dates from 'dayjs/locale/tr';
import { app } from './tr/app';
import { challenge } from './tr/challenge';
import { common } from './tr/common';
import { community } from './tr/community';
import { forest } from './tr/forest';
import { home } from './tr/home';
import { onboarding } from './tr/onboarding';
import { profile } from './tr/profile';
import { untracked } from './tr/untracked';
import type { Language } from './others';

/**
 * The shorthand makes each import's name its key under texts, so renaming an import renames the
 * group.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
