/*
 * Provides the French labels of a profile area, from its menu entries to its figures, with the
 * shape checked against the English text.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The kpis labels contain no number, so the figure has to be shown separately. The count still
 * picks the form, and French treats 0 as singular: 0 gives "Défi", 2 gives "Défis".
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'Paramètres',
  faq: 'FAQ',
  help: 'Aidez-moi',
  'privacy-policy': 'politique de confidentialité',
  'privacy-terms-and-conditions': 'Termes et conditions',
  logout: 'Connectez - Out',
  'delete-account': 'Supprimer le compte',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Restauré',
    'seedlings-earned': 'Disponible',
    streak_one: 'Traînée',
    streak_other: 'Traces',
    challenges_one: 'Défi',
    challenges_other: 'Défis',
    'trees-planted_one': 'Arbre planté',
    'trees-planted_other': 'Arbres plantés',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'fr'>;
