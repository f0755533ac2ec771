/*
 * Holds the Japanese texts for getting a user started: signing in, confirming site and department,
 * joining or creating a team, inviting others and the welcome. Nearly everything is fixed text,
 * but two entries are put together when the module loads: the e-mail placeholder comes from
 * sampleAddress, and the message for an unknown account embeds supportAddress. Taking both from
 * the addresses module means a changed address needs no edit in the translation. Double-brace
 * placeholders, in contrast, remain in the strings until they are displayed. The finished object
 * is compared with the English shape by the satisfies clause.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

/**
 * The welcome-screen texts vary by what is known: text names user, customer and team,
 * text_no_userName leaves out the user, text_no_team the team, and text_no_team_no_userName keeps
 * just customerName. The combined suffix has team before user name, and that order is part of the
 * key. Department keys join select-department- to an id such as r_and_d, so translate the label
 * and leave the id alone. In terms-and-conditions, the tc and pp tags mark separate stretches of
 * text and must each stay around their own phrase. The unknown-account message uses backticks so
 * that supportAddress is inserted, and its two \n escapes make a blank line.
 */
export const onboarding = {
  'invite-members-screen': {
    title: 'メンバーを招待しましょう',
    text: 'ダイレクトリンクかメールで招待できます:',
    'cta-button': '次へ',
    'heading-link': 'ダイレクトリンク',
    'disabled-if-locked': '(チームのロック中は無効)',
    'cta-copy': 'コピー',
    'cta-copied': 'コピー済み',
    'heading-email': 'メールで招待',
    'placeholder-email': sampleAddress('colleague'),
    'cta-invite': '招待する',
    'heading-add-note': 'メッセージを添える (任意)',
    'placeholder-note': 'ここにメッセージを入力...',
  },
  'email-sent': '招待メールを送信しました！',
  'email-invalid': '有効なメールアドレスを入力してください。',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'おめでとうございます！',
    text: 'あなたのチームができました:',
  },
  'create-team-screen': {
    title: 'まずは写真と名前から',
    heading: 'すてきな写真を選んで、チームに楽しい名前を付けましょう:',
    'cta-button': '次へ',
  },
  'change-site-confirmation': { title: 'サイトの切り替え' },
  'change-site': {
    text: '現在のサイトは {{currentSite}}です。{{newSite}}に切り替えてもよろしいですか?',
    'cta-confirm': 'はい',
    'cta-cancel': 'いいえ',
  },
  'confirm-site-screen': {
    title: '登録情報をご確認ください',
    'display-name': '表示名：',
    'heading-site': 'サイトを選択してください:',
    'default-site': 'サイトを選択してください...',
    'heading-department': '部門を選択してください：',
    'select-department-default': '部門を選択してください...',
    'select-department-sales': '営業',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'デジタル・Eコマース',
    'select-department-commercial': 'コマーシャル',
    'select-department-finance': '財務',
    'select-department-global_procurement': 'グローバル調達',
    'select-department-gm': 'GM',
    'select-department-hr': '人事',
    'select-department-marketing_commercialisation_and_insights': 'マーケティング・商品化・インサイト',
    'select-department-it': '情報システム',
    'select-department-r_and_d': '研究開発',
    'select-department-supply_chain': 'サプライチェーン',
    'select-department-sustainability': '持続可能性',
    'select-department-strategy_and_transformation': '戦略・変革',
    'select-department-corporate_affairs': '渉外・広報',
    'select-department-health_and_safety': '安全衛生',
    'select-department-facilities_and_security': '施設・セキュリティ',
    'select-department-franchise': 'フランチャイズ',
    'select-department-legal': '法務',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'サプライチェーン管理',
    'cta-button': '確定する',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'あなたがこのチームの最初のメンバーです。ぜひ仲間を招待してください！',
    'footer-small-team': 'まだ小さなチームです。あなたの力が大きな変化につながるかもしれません！',
    'footer-team-on-rise': '勢いに乗っているチームです。あなたが加われば、さらに心強くなります！',
    'footer-full-team': 'このチームは少し混み合ってきました。ほかのチームであなたの力を発揮してみませんか?',
    button: '{{teamName}}に参加します',
  },
  'join-team-screen': {
    title: '力を合わせましょう！',
    description:
      'あなたの会社のチームです。まだ空きのあるチームを選ぶか、自分のチームを作成してください。1 チーム 10〜15 人が理想です。',
    'team-leaderboard': { action: 'すべて表示' },
  },
  company: {
    'create-team': { content: 'チームの仲間とコードを共有して、一緒に行動を始めましょう！' },
  },
  'join-team-success-modal': {
    title: 'おめでとうございます！',
    subtitle: '{{team}} チームのメンバーになりました！',
    caption: '<bold>"{{challenge}}"</bold> チャレンジで、サステナビリティへの一歩を踏み出しましょう。',
    caption_noActiveChallenge: 'チームと一緒に、サステナビリティへの一歩を踏み出しましょう。',
    'cool-button': 'チャレンジを始める',
  },
  'welcome-screen': {
    title: 'Sylva x {{customerName}}へようこそ',
    title_quenda: 'ゼルコラ powered by sylva へようこそ',
    text: '<bold>{{userName}}</bold>さん、おめでとうございます！<bold>{{customerName}}</bold> コミュニティと <bold>{{teamName}}</bold> チームの一員になりました！',
    text_no_userName:
      'おめでとうございます！<bold>{{customerName}}</bold> コミュニティと <bold>{{teamName}}</bold> チームの一員になりました！',
    text_no_team:
      '<bold>{{userName}}</bold>さん、おめでとうございます！<bold>{{customerName}}</bold> コミュニティの一員になりました！',
    text_no_team_no_userName:
      'おめでとうございます！<bold>{{customerName}}</bold> コミュニティの一員になりました！',
    cta: 'さあ、始めましょう！',
  },
  'sign-in-screen': {
    'enter-email-title': 'シルヴァへようこそ！',
    'enter-email-subtitle': 'お会いできてうれしいです。小さな一歩が大きな変化を生みます！',
    'sso-select': 'SSO プロバイダーを選択',
    text: 'または',
    'enter-email-input': '会社のメールアドレスを入力',
    'return-key-label': 'ログイン',
    'enter-email-error': '有効なメールアドレスを入力してください。',
    'enter-email-not-work-email':
      '会社のメールアドレスを入力するか、会社の SSO プロバイダーを選択してください。',
    'company-select': '会社を選択',
    'terms-and-conditions':
      "私は、アカウントを作成することにより、 <tc>T&C's</tc> 、 <pp>プライバシーポリシー</pp> 、sylvaのプライバシーポリシーに同意したものとします。",
    'enter-email-button': '次へ',
    'terms-and-conditions-error': "利用規約 (T&C's) とプライバシーポリシーをお読みのうえ、同意してください。",
    'enter-email-error-user-not-found': `おっと！アカウントが見つかりませんでした。\n\nあなたの会社は sylva に登録していますか? お問い合わせは ${supportAddress} までお願いします。`,
    'enter-email-no-sso-invalid-email-error': 'SSO ではなく、メールアドレスでログインしてください。',
    'unhandled-error': 'おっと！問題が発生しました。',
    'team-locked':
      '招待されたチームは現在ロックされているため、参加できません。このあとすぐ、別のチームを選ぶか、自分のチームを作成できます。',
  },
  'invite-team-member-modal': { 'decline-button': '辞退する', 'accept-button': '参加する' },
  'welcome-reward': {
    heading: 'ウェルカムリワード',
    subheading_other:
      'ご登録のお礼に {{amount}} 個の苗木をお贈りします。さまざまなプロジェクトで生息地の復元に使ってください。',
    text: '次のチャレンジはまだ始まっていません。それまでアプリを見て回ったり、チームに仲間を招待して苗木を獲得したりしましょう！',
    buttonText: '復元する',
  },
} satisfies Catalogue<typeof english, 'ja'>;
