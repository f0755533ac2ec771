/*
 * Slovenian labels for the profile area, as one plain object checked against the shape of the
 * English texts; the type-only imports vanish at build time, so no English text is loaded through
 * them.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The kpi labels hold no placeholder, so the figure is not part of them; 'habitats-restored' does
 * carry its m² unit, so adding the unit to the number as well would show it twice.
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'nastavitve',
  faq: 'pogosta vprašanja',
  help: 'pomoč',
  'privacy-policy': 'Politika zasebnosti',
  'privacy-terms-and-conditions': 'Pogoji',
  logout: 'Odjava',
  'delete-account': 'Izbriši račun',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² obnovljeno',
    'seedlings-earned': 'Na voljo',
    streak_one: 'Streak',
    streak_other: 'Proge',
    challenges_one: 'Izziv',
    challenges_other: 'Izzivi',
    'trees-planted_one': 'Posajeno drevo',
    'trees-planted_other': 'Posajena drevesa',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'sl'>;
