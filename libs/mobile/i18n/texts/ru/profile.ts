/*
 * Russian labels for the profile tab: the settings and legal links, the account actions and the
 * captions of the user's statistics.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The kpis captions contain no placeholder, so a figure has to be displayed beside them; _one and
 * _other change the noun.
 */
export const profile = {
  'bottom-tab-label': 'Профиль',
  settings: 'Настройки',
  faq: 'Часто задаваемые вопросы',
  help: 'Помощь',
  'privacy-policy': 'Политика конфиденциальности',
  'privacy-terms-and-conditions': 'Условия использования',
  logout: 'Выйти',
  'delete-account': 'Удалить аккаунт',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'м² восстановлено',
    'seedlings-earned': 'Доступный',
    streak_one: 'Полоса',
    streak_other: 'Полосы',
    challenges_one: 'Испытание',
    challenges_other: 'Испытания',
    'trees-planted_one': 'Посажено дерево',
    'trees-planted_other': 'Посажены деревья',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'ru'>;
