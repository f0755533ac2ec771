/*
 * Russian texts grouped by feature, here an image description and a sign-in error.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

/**
 * The part after message_ identifies the failure: the email already has an account using another
 * sign-in method.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'Проект посадки в Никарагуа' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'У вас уже есть учетная запись с этим адресом электронной почты. Пожалуйста, войдите тем же способом, что и раньше.',
      },
    },
  },
} satisfies Catalogue<typeof english, 'ru'>;
