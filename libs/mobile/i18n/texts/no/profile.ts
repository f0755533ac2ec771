/*
 * Holds the Norwegian wording of the profile area, from menu labels to counted figures, with the
 * English table imported for its type alone.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * Counted labels come in _one and _other pairs, so reword both together.
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'Innstillinger',
  faq: 'FAQ',
  help: 'Hjelp',
  'privacy-policy': 'Personvernerklæring',
  'privacy-terms-and-conditions': 'Brukervilkår',
  logout: 'Logg ut',
  'delete-account': 'Slett konto',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² restaurert',
    'seedlings-earned': 'Tilgjengelig',
    streak_one: 'Streke',
    streak_other: 'Streker',
    challenges_one: 'Utfordring',
    challenges_other: 'Utfordringer',
    'trees-planted_one': 'Tre plantet',
    'trees-planted_other': 'Trær plantet',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'no'>;
