/*
 * Holds a few Slovenian texts from separate parts of the app, checked against the English shape.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Projekt sajenja v Nikaragvi' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'S tem e-\u2060poštnim naslovom že imate račun. Prijavite se na enak način kot doslej.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'sl'>;
