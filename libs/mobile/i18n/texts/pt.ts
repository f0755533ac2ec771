/*
 * Gathers the nine Portuguese catalogues and the dayjs locale into one default export, checked
 * against Language.
 */
import dates from 'dayjs/locale/pt';
import { app } from './pt/app';
import { challenge } from './pt/challenge';
import { common } from './pt/common';
import { community } from './pt/community';
import { forest } from './pt/forest';
import { home } from './pt/home';
import { onboarding } from './pt/onboarding';
import { profile } from './pt/profile';
import { untracked } from './pt/untracked';
import type { Language } from './others';

/**
 * The shorthand makes each import name a key of texts, so renaming an import also renames the root
 * under which its texts are found.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
