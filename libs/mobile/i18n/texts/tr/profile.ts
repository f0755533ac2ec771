/*
 * Holds the Turkish labels of the profile tab, from its menu entries to the captions of its
 * figures, checked against the English catalogue at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { profile as english } from '../en/profile';

/**
 * The plural captions under `kpis` contain no number, so `count` only chooses the wording and the
 * figure has to be shown separately. Turkish uses `_one` for 1 and `_other` for the rest, so 0
 * gives "Zorluklar".
 */
export const profile = {
  'bottom-tab-label': 'Profil',
  settings: 'Ayarlar',
  faq: 'SSS',
  help: 'Yardım',
  'privacy-policy': 'Gizlilik Politikası',
  'privacy-terms-and-conditions': 'Şartlar ve koşullar',
  logout: 'Çıkış Yap',
  'delete-account': 'Hesabı sil',
  errors: { unhandled: '' },
  kpis: {
    'habitats-restored': 'm² Yenilendi',
    'seedlings-earned': 'Mevcut',
    streak_one: 'Rüzgâr gibi geçmek',
    streak_other: 'Çizgiler',
    challenges_one: 'Meydan okumak',
    challenges_other: 'Zorluklar',
    'trees-planted_one': 'Ağaç Dikildi',
    'trees-planted_other': 'Dikilen Ağaçlar',
  },
  'bio-placeholder': '',
} satisfies Catalogue<typeof english, 'tr'>;
