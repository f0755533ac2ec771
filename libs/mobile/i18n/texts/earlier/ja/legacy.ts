/** Texts of the oldest screens: no lookup finds them. */

import { family } from '../../family';
import type { Legacy } from '../../legacy';

/**
 * Each value carries its full unit, gas included, because percent sits in the same map: a template
 * that added "CO₂" itself would also put it behind the percent sign. One call therefore covers all
 * five endings. The percent entry gives home-title_percent as "{{housingBaseline}}%\n住まい", and kg
 * gives "{{housingBaseline}}kg CO₂\n住まい". The travel title has only a percent form here and does
 * not use this map.
 */
const UNITS = { kg: 'kg CO₂', t: 't CO₂', lb: 'ポンド CO₂', tUS: 't CO₂', percent: '%' };

/**
 * Serves both the plain and the _plural key, since the Japanese wording does not change with the
 * number of friends. Both keys still have to be present.
 */
const friendsInvited = '💚 {{friends}} 人の友達を招待しました';
/**
 * One text for both number forms, as with the friends. The trees button next to it cannot share in
 * this way, because its _plural text has the counter 本 and its plain text does not.
 */
const seedlings = '🌱 {{availableSeedlings}} 苗';

export const legacy = {
  profile: {
    'footprint-history': {
      'legend-shopping': '買い物',
      'units-lb': 'lb CO₂/年',
      'month-1': "1 月 '{{yearShortCut}}",
      'month-2': "2 月 '{{yearShortCut}}",
      'month-3': "'{{yearShortCut}}3 月",
      'month-4': "4 月 '{{yearShortCut}}",
      'month-5': '{{yearShortCut}}5 月',
      'month-6': "6 月 '{{yearShortCut}}",
      'month-7': "7 月 '{{yearShortCut}}",
      'month-8': '{{yearShortCut}}8 月',
      'month-9': "9 月 '{{yearShortCut}}",
      'month-10': '{{yearShortCut}}10 月',
      'month-11': "11 月 '{{yearShortCut}}",
      'month-12': '{{yearShortCut}}12 月',
      'bar-chart-units-t': 'トン CO₂',
      'bar-chart-units-tUS': 'トン CO₂',
      'bar-chart-units-kg': 'kg CO₂',
      'bar-chart-units-lb': 'ポンド CO₂',
    },
    preferences: {
      language_ja: '日本語 (MT)',
      units_metric: 'メートル法',
      units_customary: '米国慣用単位',
      caption: 'アプリの動作を管理し、sylva を強化して、習慣の目標を達成できるようにします。',
    },
    'footprint-settings': {
      ...family(UNITS, 'home-title_*', (unit) => `{{housingBaseline}}${unit}\n住まい`),
      ...family(UNITS, 'goods-title_*', (unit) => `{{consumptionBaseline}}${unit}\n品物`),
      'travel-title_percent': '{{travelBaseline}}トラベル',
    },
    housing: {
      'habit-progress-5': '(さらに 5 件のレビュー)',
      'habit-progress-4': '(さらに 4 件のレビュー)',
      'habit-progress-3': '(さらに 3 件のレビュー)',
      'habit-progress-2': '(さらに 2 件のレビュー)',
      'habit-progress-1': '(さらに 1 件のレビュー)',
    },
    travel: {
      'tracking-%': '\u00A0{{value, percentage}}',
      'tracking-km': '{{value}} キロ',
    },
    header: {
      'impact-button': '🌎 {{impact}} 足跡',
      'friends-button': friendsInvited,
      'friends-button_plural': friendsInvited,
      'trees-button': '🌳 {{treesPlanted}} の木が植えられました',
      'trees-button_plural': '🌳 {{treesPlanted}} 本の木が植えられました',
      'seedlings-button': seedlings,
      'seedlings-button_plural': seedlings,
    },
    'reset-password-modal': { 'reset-button': 'リセット' },
    'help-button': 'ヘルプ',
    'faq-button': 'よくある質問',
    'settings-button': '設定',
    'logout-button': 'ログアウト',
    'delete-account-button': 'アカウントを削除',
    'privacy-policy-button': 'プライバシーポリシー',
    'privacy-terms-and-conditions': '利用規約',
    permissions: {
      camera: {
        message_ios:
          'sylva がカメラにアクセスしてプロフィール写真を撮影し、クレジット カードをスキャンして苗木を購入できるようにします。',
      },
    },
    'top-title': '\u00A0{{TITLE}}',
    'footprint-history-screen-title': null,
    'footprint-history-subtitle': null,
    'footprint-settings-screen-title': null,
    'footprint-settings-subtitle': null,
    'screen-title': null,
  },
} satisfies Legacy;
