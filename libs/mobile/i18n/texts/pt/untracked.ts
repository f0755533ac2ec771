/*
 * Holds two Portuguese texts, an image description and a sign-in error, nested by the area they
 * belong to and checked against English.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'O projeto de plantio na Nicarágua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Você já tem uma conta com este e-\u2060mail. Entre da mesma forma que antes.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'pt'>;
