/*
 * Supplies the German wording for the profile namespace, checked at compile time against the shape
 * of the English texts.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The plural labels under kpis contain no placeholder, so the number itself is not part of the
 * text and has to be shown beside it. A count of 1 gives "Baum gepflanzt", 0 or 5 gives "Bäume
 * gepflanzt".
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'Einstellungen',
  faq: 'FAQ',
  help: 'Hilfe',
  'privacy-policy': 'Datenschutzerklärung',
  'privacy-terms-and-conditions': 'Allgemeine Geschäftsbedingungen',
  logout: 'Ausloggen',
  'delete-account': 'Konto löschen',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² wiederhergestellt',
    'seedlings-earned': 'Verfügbar',
    streak_one: 'Streak',
    streak_other: 'Streaks',
    challenges_one: 'Herausforderung',
    challenges_other: 'Herausforderungen',
    'trees-planted_one': 'Baum gepflanzt',
    'trees-planted_other': 'Bäume gepflanzt',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'de'>;
