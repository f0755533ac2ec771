/*
 * Holds a few French strings under their own forest and onboarding branches, separate from the
 * onboarding export of the neighbouring module.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The part of the key after "message_" identifies the error case, so it must stay untranslated and
 * unchanged for the lookup to succeed.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Le projet de plantation au Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Vous avez déjà un compte avec cette adresse e-\u2060mail. Veuillez vous connecter de la même façon que la dernière fois.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'fr'>;
