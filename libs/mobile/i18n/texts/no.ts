/*
 * Bundles the Norwegian text groups with the dayjs Bokmål locale into one language object.
 */
import dates from 'dayjs/locale/nb';
import { app } from './no/app';
import { challenge } from './no/challenge';
import { common } from './no/common';
import { community } from './no/community';
import { forest } from './no/forest';
import { home } from './no/home';
import { onboarding } from './no/onboarding';
import { profile } from './no/profile';
import { untracked } from './no/untracked';
import type { Language } from './others';

/**
 * The shorthand property names become the group names, so renaming an import renames its group.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
