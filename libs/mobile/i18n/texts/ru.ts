/*
 * Bundles the Russian texts, one object per area, with the dayjs locale for Russian dates.
 */
import dates from 'dayjs/locale/ru';
import { app } from './ru/app';
import { challenge } from './ru/challenge';
import { common } from './ru/common';
import { community } from './ru/community';
import { forest } from './ru/forest';
import { home } from './ru/home';
import { onboarding } from './ru/onboarding';
import { profile } from './ru/profile';
import { untracked } from './ru/untracked';
import type { Language } from './others';

/**
 * Shorthand properties make each import name a key under texts, so renaming an import renames that
 * key.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
