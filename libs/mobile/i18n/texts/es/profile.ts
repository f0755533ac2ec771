/*
 * Supplies the Spanish labels for the profile area, checked at compile time against the type of
 * the English ones.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The paired labels under `kpis` carry no placeholder, so the number is not part of the text:
 * `challenges_one` is just "Reto", `challenges_other` just "Retos".
 */
export const profile = {
  'bottom-tab-label': 'Perfil',
  settings: 'Ajustes',
  faq: 'Preguntas frecuentes',
  help: 'Ayuda',
  'privacy-policy': 'política de privacidad',
  'privacy-terms-and-conditions': 'Términos y condiciones',
  logout: 'Cerrar sesión',
  'delete-account': 'Borrar cuenta',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Restaurado',
    'seedlings-earned': 'Disponible',
    streak_one: 'Racha',
    streak_other: 'Manchas',
    challenges_one: 'Reto',
    challenges_other: 'Retos',
    'trees-planted_one': 'árbol plantado',
    'trees-planted_other': 'Árboles plantados',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'es'>;
