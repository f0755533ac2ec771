/*
 * Holds the Italian strings for the profile area as one nested object, checked at compile time
 * against the type of its English counterpart.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The streak, challenges and trees-planted labels come in _one and _other pairs because the
 * Italian words change with number, as in Sfida and Sfide.
 */
export const profile = {
  'bottom-tab-label': 'Profilo',
  settings: 'Impostazioni',
  faq: 'FAQ',
  help: 'Aiuto',
  'privacy-policy': 'Informativa sulla privacy',
  'privacy-terms-and-conditions': 'Termini e condizioni',
  logout: 'Disconnettersi',
  'delete-account': "Eliminare l'account",
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Restaurato',
    'seedlings-earned': 'Disponibile',
    streak_one: 'Strisciante',
    streak_other: 'Strisce',
    challenges_one: 'Sfida',
    challenges_other: 'Sfide',
    'trees-planted_one': 'Albero piantato',
    'trees-planted_other': 'Alberi piantati',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'it'>;
