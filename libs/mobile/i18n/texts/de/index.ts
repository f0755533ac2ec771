/*
 * Bundles the German texts, one object per namespace, with dayjs's German locale into the single
 * value that stands for this language.
 */
import dates from 'dayjs/locale/de';
import type { Language } from '../others';
import { app } from './app';
import { challenge } from './challenge';
import { common } from './common';
import { community } from './community';
import { forest } from './forest';
import { home } from './home';
import { onboarding } from './onboarding';
import { profile } from './profile';
import { untracked } from './untracked';

/**
 * The shorthand property names double as namespace names, so renaming an import here renames the
 * namespace that lookups use. Importing the dayjs locale also registers it with dayjs, without
 * making it the active one.
 */
export default {
  texts: { app, challenge, common, community, forest, home, onboarding, profile, untracked },
  dates,
} satisfies Language;
