/*
 * Provides the Japanese wording for teams, sites and the company: leaderboards, key figures, team
 * editing, member management, confirmations and the invitation. Similar branches repeat under
 * team, company and site because the explanations differ by level. The member-leaderboard tooltips
 * show this: the team and site ones say that the ranking restarts with each challenge, while the
 * company one speaks of seedlings earned so far. A heading can therefore be reworded at one level
 * without touching the others, but a wording meant to be uniform has to be changed in several
 * branches. The result is plain data, compared with the English shape by the satisfies clause.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * The invitation-modal caption has four forms, each naming only values that exist in its case: the
 * bare key uses site and challenge, _noSite drops the site, _noChallenge drops the challenge, and
 * _NoChallengeNoSite drops both. The two without a challenge bring in teamName instead. The
 * capital N in the last suffix belongs to the key, so keep its case. In leave-team-confirmation,
 * last replaces content when the final member leaves, since it warns that the team is then
 * deleted. The list after teamLeads asks for list formatting, so the names are joined there and
 * not in the sentence.
 */
export const community = {
  title: 'コミュニティ',
  'team-leaderboard': { title: 'チームリーダーボード' },
  'site-leaderboard': { title: 'サイトリーダーボード' },
  'member-leaderboard': { title: 'メンバーリーダーボード' },
  'invite-members': { title: 'メンバーを招待' },
  'member-management': {
    title: 'メンバーの管理',
    'team-lead-success_other': '成功！ {{count}} 人のメンバーがチーム リーダーになりました。',
    'name-team-lead': '{{name}} (チームリーダー)',
    'action-cancel': 'キャンセル',
    'action-edit': '編集',
    'action-make-lead': 'チームリーダーにする',
    'action-remove': '削除',
  },
  'edit-team': {
    'title-edit': 'チームを編集',
    'title-create': 'チームを作成',
    'error-no-team':
      '現在、どのチームにも参加していません。前の画面に戻り、チームの一覧から参加してください。',
    'action-done': '完了',
    'action-delete': 'チームを削除',
    'name-placeholder': 'チーム名を入力',
    'error-no-team-name': 'チーム名を入力してください。',
  },
  team: {
    title: 'チーム',
    'join-team': { action: '参加する', heading: 'チームに参加しましょう' },
    overview: {
      'action-edit': '編集',
      'action-lock': 'ロック',
      'action-unlock': 'ロック解除',
      'action-invite': '招待',
      'action-leave': '退出',
      'action-manage-members': 'メンバー',
      'team-leads_other': '<bold>チーム リード</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (あなた)',
      'active-member_other': '<bold>{{members}}</bold> 人のアクティブメンバー',
      'team-locked':
        'このチームは<bold>ロック</bold>されています。下の<bold>ロック解除</bold>アイコンを押すまで、新しいメンバーは参加できません。',
      'team-unlocked':
        'このチームは<bold>ロックされていません</bold>。新しいメンバーが参加できないようにするには、下の<bold>ロック</bold>アイコンを押してください。',
      'heading-fallback': '私のチーム',
    },
    'member-leaderboard': {
      heading: 'メンバーリーダーボード',
      'heading-tooltip':
        '苗木を多く獲得したチームメンバーの順位です。このリーダーボードはチャレンジごとにリセットされます！',
      action: 'すべて表示',
    },
  },
  company: {
    title: '会社',
    kpis: {
      'active-members_other': 'アクティブ<br>メンバー',
      'seedlings-earned_other': '獲得した<br>苗木',
      'climate-actions_other': '気候<br>アクション',
      'heading-fallback': '弊社',
      'heading-tooltip': 'あなたの会社の全チームの KPI です。',
    },
    'create-team': {
      content: 'チームの仲間と一緒に取り組みを始めましょう！',
      heading: '自分のチームを作りましょう',
      action: 'チームを作成',
    },
    'site-leaderboard': { heading: 'サイトリーダーボード' },
    'team-leaderboard': {
      heading: 'チームリーダーボード',
      'heading-tooltip': 'サイトごとに獲得した苗木の合計です。',
      action: 'すべて表示',
    },
    'member-leaderboard': {
      heading: 'メンバーリーダーボード',
      'heading-tooltip': 'これまでに苗木を多く獲得した同僚の順位です。',
      action: 'すべて表示',
    },
    'join-team': {
      content: 'チームに参加して、同僚と競い合いましょう！',
      heading: 'まだチームに入っていませんか?',
      action: 'チームに参加',
    },
  },
  site: {
    title: 'サイト',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'あなたのサイトの全チームの KPI です。',
    },
    'team-leaderboard': {
      heading: 'チームリーダーボード',
      'heading-tooltip':
        'チームのメンバー 1 人が獲得した苗木の平均です。このリーダーボードはチャレンジごとにリセットされます！',
      action: 'すべて表示',
    },
    'member-leaderboard': {
      heading: 'メンバーリーダーボード',
      'heading-tooltip':
        '苗木を多く獲得したサイトのメンバーの順位です。このリーダーボードはチャレンジごとにリセットされます！',
      action: 'すべて表示',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': '私のチーム',
    content: 'このチームを削除してもよろしいですか?',
    'action-confirm': 'はい',
    'action-cancel': 'いいえ',
  },
  'leave-team-confirmation': {
    'name-fallback': '私のチーム',
    last: 'このチームから退出してもよろしいですか? あなたは最後のメンバーなので、退出するとチームは削除されます。',
    content: 'このチームから退出してもよろしいですか?',
    'action-confirm': 'はい',
    'action-cancel': 'いいえ',
  },
  'remove-member-confirmation': {
    heading: 'メンバーを削除',
    content_other: 'このチームから {{count}} 人のメンバーを削除してもよろしいですか?',
    'action-cancel': 'いいえ',
    'action-confirm': 'はい',
  },
  'invitation-modal': {
    caption:
      '<bold>{{site}}</bold> サイトのチームです。<bold>{{membersCount}} 人のメンバー</bold>が <bold>"{{challenge}}"</bold> チャレンジに取り組んでいます。',
    caption_noSite:
      'このチームでは、<bold>{{membersCount}} 人のメンバー</bold>が <bold>"{{challenge}}"</bold> チャレンジに取り組んでいます。',
    caption_noChallenge:
      '<bold>{{site}}</bold> サイトのチームで、<bold>{{membersCount}} 人のメンバー</bold>がいます。{{teamName}}と一緒に、サステナビリティへの一歩を踏み出しましょう。',
    caption_NoChallengeNoSite:
      'このチームには <bold>{{membersCount}} 人のメンバー</bold>がいます。{{teamName}}と一緒に、サステナビリティへの一歩を踏み出しましょう。',
    title: '{{name}}さん、こんにちは！',
    'subtitle-locked':
      '{{referrerName}}さんから {{team}} チームに招待されましたが、チームは現在ロックされています！このチームには参加できません。',
    subtitle: '{{referrerName}}さんから {{team}} チームに招待されました！',
  },
} satisfies Catalogue<typeof english, 'ja'>;
