/*
 * Dutch texts for a project image and a sign-in error, nested by feature.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The error key ends in a hyphenated code that must stay exact.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Het plantproject in Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'U hebt al een account met dit e-\u2060mailadres. Meld u aan zoals u dat eerder deed.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'nl'>;
