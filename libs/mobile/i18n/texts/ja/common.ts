/*
 * Gathers the Japanese strings for general errors, control labels, date patterns, the image picker
 * and permission prompts. The prompts are nested by permission, then by platform and blocked
 * state, and each ends in a title, a message and two button labels. The object is plain data whose
 * shape is checked against the English one.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The dates entries are format patterns, not prose: for month 7 and day 3, M月D日 gives 7月3日, while
 * the padded MM/DD in figures gives 07/03. In permissions, the blocked variants label the grant
 * button 設定で許可, pointing to the settings, and the plain android ones say just 許可, so the labels
 * aren't interchangeable. The five seconds in step-back and step-forward are fixed text and have
 * to agree with the player's actual jump.
 */
export const common = {
  errors: {
    unhandled: 'おっと！何かが間違っていた。',
    'no-internet': 'おっと、インターネットがダウンしているようです。再接続してみますか?',
    'try-again': '再試行',
  },
  controls: {
    back: '戻る',
    next: '次へ',
    close: '閉じる',
    open: '開く',
    loading: '読み込み中',
    explain: '説明を見る',
    'change-picture': '写真を変更',
    'your-name': '名前',
    'about-you': '自己紹介',
    play: '再生',
    pause: '一時停止',
    'step-back': '5秒戻る',
    'step-forward': '5秒進む',
    sound: '音声',
    'video-controls': 'ビデオの操作ボタンの表示を切り替える',
    seedlings: '苗木',
    progress: '進捗状況',
    'streak-day': '{{day}}、連続記録中',
    map: '地図',
    planting_other: '{{project}}、{{date}}に植えた {{count}} 本の木',
  },
  dates: { day: 'M月D日', 'short-day': 'M月D日', 'whole-day': 'YYYY年M月D日', figures: 'YYYY/MM/DD' },
  'image-picker': { 'toolbar-title': '写真の切り抜き', choose: '保存' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'sylva による通知の送信を許可しますか?',
        message: 'より良い行動へと導くナッジをお届けします。通知は設定で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
      'ios-blocked': {
        title: '「sylva」があなたに通知を送りたいと思っています',
        message: 'より良い行動へと導くナッジをお届けします。通知は「設定」で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
    },
    camera: {
      'android-blocked': {
        title: 'sylva に写真撮影とビデオ録画を許可しますか?',
        message:
          'クレジットカードをスキャンして、簡単に購入できるようになります。カメラへのアクセスは設定で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
      'ios-blocked': {
        title: '「sylva」がカメラにアクセスしたい',
        message:
          'クレジットカードをスキャンして、簡単に購入できるようになります。カメラへのアクセスは「設定」で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
      android: {
        title: 'sylva に写真撮影とビデオ録画を許可しますか?',
        message: 'クレジットカードをスキャンして、簡単に購入できるようになります。',
        'dismiss-button': '許可しない',
        'grant-button': '許可',
      },
    },
    photos: {
      'android-blocked': {
        title: 'sylva にこのデバイスの写真とビデオへのアクセスを許可しますか?',
        message:
          'プロフィールやチームの写真を選べるようになります。写真とビデオへのアクセスは設定で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
      'ios-blocked': {
        title: '「sylva」が写真にアクセスしたいと思っています',
        message:
          'プロフィールやチームの写真を選べるようになります。写真へのアクセスは「設定」で変更できます。',
        'dismiss-button': '許可しない',
        'grant-button': '設定で許可',
      },
      android: {
        title: 'sylva にこのデバイスの写真とビデオへのアクセスを許可しますか?',
        message: 'プロフィールやチームの写真を選べるようになります。',
        'dismiss-button': '許可しない',
        'grant-button': '許可',
      },
    },
  },
} satisfies Catalogue<typeof english, 'ja'>;
