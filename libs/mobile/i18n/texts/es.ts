/*
 * Bundles the Spanish namespaces with the dayjs locale, so texts and month names switch together.
 */
import dates from 'dayjs/locale/es';
import { app } from './es/app';
import { challenge } from './es/challenge';
import { common } from './es/common';
import { community } from './es/community';
import { forest } from './es/forest';
import { home } from './es/home';
import { onboarding } from './es/onboarding';
import { profile } from './es/profile';
import { untracked } from './es/untracked';
import type { Language } from './others';

/**
 * The keys of texts are the namespace names and match those of the English index.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
