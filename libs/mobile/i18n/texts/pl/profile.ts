/*
 * Supplies the Polish labels for the profile tab: its menu entries and the captions of the figures
 * under kpis.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The captions hold no number slot, so the figure has to be shown beside them. After withAllForms
 * runs with 'pl', challenges_few and challenges_many repeat challenges_other: a count of 3 falls
 * under few and reads "Wyzwania". habitats-restored and seedlings-earned have no plural suffix and
 * keep one text for every count.
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'Ustawienia',
  faq: 'Często zadawane pytania',
  help: 'Pomoc',
  'privacy-policy': 'Polityka prywatności',
  'privacy-terms-and-conditions': 'Regulamin',
  logout: 'Wyloguj',
  'delete-account': 'Usuń konto',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Odrestaurowany',
    'seedlings-earned': 'Dostępne',
    streak_one: 'Pasemko',
    streak_other: 'Pasemko',
    challenges_one: 'Wyzwanie',
    challenges_other: 'Wyzwania',
    'trees-planted_one': 'Drzewo posadzone',
    'trees-planted_other': 'Drzewa posadzone',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'pl'>;
