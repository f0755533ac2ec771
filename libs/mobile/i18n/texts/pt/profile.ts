/*
 * Holds the Portuguese labels for the profile tab, its settings and its figures, checked against
 * the English texts at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The number is not part of the counted labels: streak_one gives just Onda, so the figure has to
 * be shown beside it.
 */
export const profile = {
  'bottom-tab-label': 'Perfil',
  settings: 'Configurações',
  faq: 'Perguntas frequentes',
  help: 'Ajuda',
  'privacy-policy': 'política de Privacidade',
  'privacy-terms-and-conditions': 'Termos e Condições',
  logout: 'Sair',
  'delete-account': 'Deletar conta',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Restaurado',
    'seedlings-earned': 'Disponíveis',
    streak_one: 'Onda',
    streak_other: 'Ondas',
    challenges_one: 'Desafio',
    challenges_other: 'Desafios',
    'trees-planted_one': 'Árvore plantada',
    'trees-planted_other': 'Árvores Plantadas',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'pt'>;
