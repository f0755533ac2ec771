import { app } from './app';
import { challenge } from './challenge';
import { common } from './common';
import { community } from './community';
import { forest } from './forest';
import { home } from './home';
import { onboarding } from './onboarding';
import { profile } from './profile';
import { untracked } from './untracked';

/** Every text of the app. The other languages follow its keys. */
export const en = { app, challenge, common, community, forest, home, onboarding, profile, untracked };
