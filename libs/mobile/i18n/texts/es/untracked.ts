/*
 * Holds a few Spanish texts, grouped by area, in a catalogue separate from those areas' own.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The nesting is part of each text's key path, so moving an entry changes how it is reached.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Proyecto de plantación en Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'Ya tienes una cuenta con este correo electrónico. Inicia sesión como lo hiciste la última vez.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'es'>;
