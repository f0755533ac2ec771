/*
 * Supplies German wording for the untracked namespace, grouped by the area of the app it belongs
 * to.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * This is a part of the namespace; the texts of earlier screens make up the rest and are loaded
 * separately. The nested path is the lookup key, so moving an entry to another group changes its
 * key.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Nicaragua-Projekt' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'E-\u2060mail oder Passwort sind falsch. Bitte versuche es erneut!',
      },
    },
  },
} satisfies Catalogue<typeof english, 'de'>;
