/*
 * Dutch labels for the profile tab: its menu entries and the captions of its figures, checked
 * against the English set.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The figure captions hold no number themselves; _one and _other only switch the noun, as in "Boom
 * geplant" for 1 and "Bomen geplant" for 4.
 */
export const profile = {
  'bottom-tab-label': 'Profiel',
  settings: 'Instellingen',
  faq: 'FAQ',
  help: 'Hulp',
  'privacy-policy': 'Privacybeleid',
  'privacy-terms-and-conditions': 'Algemene voorwaarden',
  logout: 'Afmelden',
  'delete-account': 'Account verwijderen',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Gerestaureerd',
    'seedlings-earned': 'Beschikbaar',
    streak_one: 'Streep',
    streak_other: 'Strepen',
    challenges_one: 'Uitdaging',
    challenges_other: 'Uitdagingen',
    'trees-planted_one': 'Boom geplant',
    'trees-planted_other': 'Bomen geplant',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'nl'>;
