/*
 * Assembles the Italian language pack by joining the text modules with the dayjs locale; importing
 * that locale also registers it with dayjs, without making it the active one.
 */
import dates from 'dayjs/locale/it';
import { app } from './it/app';
import { challenge } from './it/challenge';
import { common } from './it/common';
import { community } from './it/community';
import { forest } from './it/forest';
import { home } from './it/home';
import { onboarding } from './it/onboarding';
import { profile } from './it/profile';
import { untracked } from './it/untracked';
import type { Language } from './others';

/**
 * The shorthand names become the keys under texts, so renaming an import here also changes the
 * path by which its strings are found.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
