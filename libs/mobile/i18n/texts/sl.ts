/*
 * Bundles the Slovenian text catalogues with the matching dayjs locale data into one language
 * object.
 */
import dates from 'dayjs/locale/sl';
import { app } from './sl/app';
import { challenge } from './sl/challenge';
import { common } from './sl/common';
import { community } from './sl/community';
import { forest } from './sl/forest';
import { home } from './sl/home';
import { onboarding } from './sl/onboarding';
import { profile } from './sl/profile';
import { untracked } from './sl/untracked';
import type { Language } from './others';

/**
 * Shorthand properties turn the import names into catalogue names, so renaming an import changes
 * its key.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
