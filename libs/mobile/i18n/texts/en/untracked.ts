/**
 * The last namespace that is searched: it holds the few texts whose screens name no namespace, or one that lacks them.
 */
export const untracked = {
  forest: {
    project: { 'nicaragua-image-alt-text': 'The planting project in Nicaragua' },
  },
  onboarding: {
    'sign-up-in': {
      error: {
        'message_account-exists-with-different-credential':
          'You already have an account with this email. Please sign in the way you did before.',
      },
    },
  },
} as const;
