/*
 * Holds the Japanese texts of the profile area, checked at compile time against the type of the
 * English ones.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * Japanese has a single plural category, so counted labels such as `streak_other` come without a
 * `_one` twin.
 */
export const profile = {
  'bottom-tab-label': 'プロフィール',
  settings: '設定',
  faq: 'よくある質問',
  help: 'ヘルプ',
  'privacy-policy': 'プライバシーポリシー',
  'privacy-terms-and-conditions': '利用規約',
  logout: 'ログアウト',
  'delete-account': 'アカウントを削除',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': '㎡復元済み',
    'seedlings-earned': '利用可能',
    streak_other: '縞模様',
    challenges_other: '課題',
    'trees-planted_other': '植樹された木',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'ja'>;
