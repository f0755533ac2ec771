/*
 * Supplies the Japanese wording for challenges, from the daily review and streak rewards to the
 * closing summary and the rankings. It is a static nested object, so the only work done at load
 * time is building it. Double-brace placeholders and inline tags stay in the strings as plain text
 * for the code that displays them. Some figures are placeholders, such as cost in the rules text,
 * while others are written into the sentence: the streak rules promise 3 or 2 seedlings per
 * review, so a change to those rewards needs an edit here too. The english import is type-only and
 * is erased on compile.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

export const challenge = {
  'bottom-tab-label': 'チャレンジ',
  'team-position': 'チーム順位 <bold>{{teamPosition}}</bold> 位',
  'total-teams_other': '全 <bold>{{teams}}</bold> チーム中',
  'team-progress': 'チームの進捗状況',
  'average-seedlings-earned_other': '獲得した<br>苗木の<br>平均',
  'your-progress': 'あなたの進捗状況',
  'challenge-rules_other':
    '• 連続記録を続けると、苗木クレジットが増え、より多くの森林を復元できます (1 m² = {{cost}} 苗木クレジット)。<br>• チャレンジの目標は、できるだけ多くの苗木を獲得することです。<br>• 週末は連続記録が一時停止されます。',
  'seedlings-earned_other': '獲得した<br>苗木',
  actions: {
    skip: 'スキップ',
    'header-question': 'どのように心がけていましたか？',
    'header-actions': 'チャレンジアクション',
    'cta-continue': '続ける',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: '日付: <date>{{duration}}</date>',
    'members-screen': 'メンバー',
    'team-number-text_other': '+ {{remainingMembers}} 人のメンバー',
    'challenge-description': '説明: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': '挑戦は終わった',
      'summary-trees':
        'おめでとうございます！<bold>{{duration}} 日間</bold>で、あなたと {{participants}} 人の同僚は <bold>{{seedlingsEarned}} 個の苗木</bold>を獲得し、約 <bold>{{estimatedCO2Reduction}} kgCO2</bold> を削減し、<bold>{{treesPlanted}} 本の木</bold>を植え、<bold>{{totalActions}} 行動を</bold>達成しました。',
      summary:
        '<bold>{{duration}}</bold> 日間で、あなたと {{participants}} 人の同僚は <bold>{{seedlingsEarned}}</bold> 個の苗木を獲得し、約 <bold>{{estimatedCO2Reduction}}</bold> kgCO2 を削減し、<bold>{{sqmRestored}}</bold> 平方メートルの土地を復元し、<bold>{{totalActions}}</bold> 行動を達成しました。',
      'summary-sqm':
        'おめでとうございます！<bold>{{duration}} 日間</bold>で、あなたと {{participants}} 人の同僚は <bold>{{seedlingsEarned}} 個の苗木</bold>を獲得し、約 <bold>{{estimatedCO2Reduction}} kgCO2</bold> を削減し、<bold>{{sqmRestored}} 平方メートル</bold>の土地を復元し、<bold>{{totalActions}} 行動を</bold>達成しました。',
      'challenge-end-subtitle': 'このまとめは、チャレンジの履歴からいつでも確認できます。',
      'personal-title': '個人の成果',
    },
    'history-overview': {
      'challenge-duration': '日付: {{date}}',
      'active-users-subtitle': '最もアクティブなユーザー',
      'active-teams-subtitle': '最もアクティブなチーム',
      'seedling-progress-title': '苗の進捗状況',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'サイト<br>苗<br>進捗状況',
      'rank-1': '{{name}} - <position>1位</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2位</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3位</position>\u00a0✌️',
      'user-rank-other': '{{seedlings}} 個の苗木を獲得しました！',
      'user-rank-self': 'おめでとうございます！{{seedlings}} 個の苗木を獲得しました！',
      'team-rank-other': 'メンバー 1 人あたり {{seedlings}} 個の苗木を獲得しました！',
      'team-rank-self':
        'おめでとうございます！あなたのチームは、メンバー 1 人あたり {{seedlings}} 個の苗木を獲得しました！',
    },
    'notification-setting': {
      'notification-title': 'デイリー・レビュー通知',
      'notification-tooltip':
        '毎日、選んだ時刻にレビューのリマインダー通知が届きます。 (その日のレビューが済んでいる場合は届きません)',
      'toggle-text': '通知を有効にする',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_other': '日連続',
    'deep-dive-screen': {
      'content-description_other': '{{description}} - {{readingTime}} 分',
      'action-learn': 'もっと詳しく知る',
    },
    'challenge-history-screen': { button: '詳細' },
  },
  'challenge-start-sheet': {
    heading: '「{{challenge}}」 チャレンジ',
    text: 'まずチャレンジを簡単にご紹介します。そのあと、10秒で今日の <bold>"{{challenge}}"</bold> レビューを済ませましょう。',
    cta: 'チャレンジを始める',
  },
  'streak-overlay': {
    rule_1_seedling: 'すばらしい！連続記録を保って、レビューごとに 3 つの苗木を獲得し続けましょう！',
    rule_2_seedling:
      '2日連続記録中です。明日もレビューすると、レビューごとに 2 つの苗木を獲得できるようになります。',
    rule_3_seedling:
      '{{streak}}日連続記録中です。{{third}}日連続を達成すると、レビューごとに 3 つの苗木を獲得できるようになります。',
    title: 'よくできました！',
    text: '連続記録を伸ばすと、毎日の苗木の報酬が増えます！',
    cta: '続ける',
  },
  'no-challenge': {
    heading: '進行中のチャレンジはありません',
    'heading-card': 'チャレンジなし',
    text: '現在、予定されているチャレンジはありません。これからも環境に貢献したい方は、会社のサステナビリティ担当チームに相談してみてください。',
  },
  'reflection-sheet': {
    text: '10秒で自分の行動を振り返って、レビューしましょう。',
    'cta-no': 'いいえ',
    'cta-yes': 'はい',
  },
  'upcoming-challenge': {
    heading: '今後の課題',
    subheading: 'チャレンジ開始まで:',
    'text-notifications-disabled': 'このボタンを押すと、チャレンジの通知が有効になります。',
    cta: '通知を受け取る',
    'text-notifications-enabled': 'チャレンジが始まるときに通知でお知らせします。',
  },
  'content-reward': {
    header: '知識の報酬',
    explanation_other:
      'すばらしい！サステナビリティについて学び、<bold>{{amount}} 個の苗木</bold>を獲得しました。',
  },
  'daily-reward': {
    seedlings_other: '{{amount}} 苗',
    'cta-restore': '復元する',
    'cta-plant': '植物',
    'cta-great': 'やった！',
    'explanation-welcome-reward':
      'すばらしい！毎日の取り組みへの報酬として苗木をお贈りします。さらにウェルカムギフトとして、最初の 1 平方メートルの土地を復元するための苗木も差し上げます！',
    explanation:
      'すばらしい！毎日の取り組みへの報酬として苗木をお贈りします。{{smallestCost}} 個の苗木を獲得すると、1 平方メートルの土地を復元できます！',
    'explanation-trees-welcome-reward':
      'すばらしい！毎日の取り組みへの報酬として苗木をお贈りします。さらにウェルカムギフトとして、最初の木を植えるための苗木も差し上げます！',
    'explanation-trees':
      'すばらしい！毎日の取り組みへの報酬として苗木をお贈りします。{{smallestCost}} 個の苗木を獲得すると、1 本の木を植えられます！',
    'header-welcome-reward': 'ウェルカム報酬！',
    header: '毎日のご褒美！',
    'explanation-streak': 'すばらしい！連続記録中なので、毎日のご褒美に苗木が追加されます。',
    'explanation-impact_other':
      'すばらしい！<bold>{{numberOfActions}} 件のチャレンジアクション</bold>を達成し、今日の排出量を <bold>{{impact}}gCO₂</bold> 減らせたかもしれません。',
  },
  'review-sheet': {
    heading: '今日の復習をする',
    text: '<bold>{{user}}さん！</bold> 10秒で <bold>"{{challenge}}"</bold> レビューができます。さあ、始めましょう！',
    cta: 'レビューをする',
  },
  'tip-of-the-day': { header: '今日のヒント！', 'cta-got-it': 'わかりました' },
} satisfies Catalogue<typeof english, 'ja'>;
