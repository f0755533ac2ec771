/*
 * Holds a few Turkish texts for the forest and sign-up areas, nested by feature and checked
 * against the English catalogue like the others.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * What follows `message_` has the form of an authentication error code without its `auth/` prefix,
 * so its hyphens and spelling must stay.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': "Nikaragua'daki dikim projesi" },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Bu e-\u2060posta ile zaten bir hesabınız var. Lütfen daha önce kullandığınız yöntemle oturum açın.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'tr'>;
