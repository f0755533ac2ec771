/*
 * Holds the Norwegian wording for one image description and one sign-up error.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Planteprosjektet i Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Du har allerede en konto med denne e-\u2060postadressen. Logg inn på samme måte som før.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'no'>;
