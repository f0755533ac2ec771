/*
 * Supplies Polish texts kept under a root of their own, nested by area: an image description for
 * forest and a sign-in error for onboarding.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The part after "message_" is spelled like a Firebase Auth error code, hyphens included, so it
 * must stay letter for letter even though the rest of the key uses an underscore.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Projekt sadzenia drzew w Nikaragui' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Masz już konto z tym adresem e-\u2060mail. Zaloguj się tak jak poprzednio.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'pl'>;
