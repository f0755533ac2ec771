import { app } from './en/app';
import { challenge } from './en/challenge';
import { common } from './en/common';
import { community } from './en/community';
import { forest } from './en/forest';
import { home } from './en/home';
import { onboarding } from './en/onboarding';
import { profile } from './en/profile';
import { untracked } from './en/untracked';

/** Every text of the app. The other languages follow its keys. */
export const en = { app, challenge, common, community, forest, home, onboarding, profile, untracked };
