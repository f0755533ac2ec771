/*
 * Italian strings for a forest project image and a sign-in error, type-checked against the English
 * object.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The key after message_ is an identifier, hyphens included, so only its value is translated.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Il progetto di riforestazione in Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Hai già un account con questa email. Accedi come hai fatto le altre volte.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'it'>;
