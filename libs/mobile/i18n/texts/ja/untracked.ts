/*
 * Supplies two Japanese texts, an image description and a sign-up error, nested under the English
 * keys and checked against their type.
 */
import type { Catalogue } from '../catalogue';
import type { untracked as english } from '../en/untracked';

export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'ニカラグアの植林プロジェクト' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'このメールアドレスのアカウントはすでにあります。前回と同じ方法でログインしてください。',
      },
    },
  },
} satisfies Catalogue<typeof english, 'ja'>;
