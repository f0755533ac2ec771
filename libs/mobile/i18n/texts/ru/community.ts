/*
 * Holds the Russian wording for the community area: teams, sites, the company, their leaderboards,
 * member management and the invitation dialog. Entries are grouped by screen or dialog, and
 * similar groups repeat under team, site and company because their wording differs in meaning.
 * Plural endings and endings such as _noSite pick between versions of one text, and each version
 * names just the placeholders it needs. A compile-time check compares the object with the English
 * texts, while the strings themselves are used as written.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Leaderboard tooltips are not interchangeable: the team and site ones say the table restarts with
 * each challenge, the company member one speaks of all time. The site's team table shows an
 * average per member, the company's a total. The team-locked text quotes the label of
 * action-unlock, so change both together. In remove-member-confirmation the one form names
 * {{member}} and the other form shows {{count}}. The invitation captions without a challenge use
 * {{teamName}} in place of {{challenge}}, and the capital N in caption_NoChallengeNoSite is part
 * of its key. In leave-team-confirmation, last warns a sole member that leaving deletes the team.
 */
export const community = {
  title: 'Сообщество',
  'team-leaderboard': { title: 'Таблица лидеров команды' },
  'site-leaderboard': { title: 'Таблица лидеров сайтов' },
  'member-leaderboard': { title: 'Таблица лидеров участников' },
  'invite-members': { title: 'Пригласить участников' },
  'member-management': {
    title: 'Управление участниками',
    'team-lead-success_one': 'Успех! {{leader}} стал тимлидом!',
    'team-lead-success_other': 'Успех! Участники ({{count}}) стали руководителями команд!',
    'name-team-lead': '{{name}} (Руководитель группы)',
    'action-cancel': 'Отмена',
    'action-edit': 'Изменить',
    'action-make-lead': 'Сделать команду лидером',
    'action-remove': 'Удалять',
  },
  'edit-team': {
    'title-edit': 'Изменить команду',
    'title-create': 'Создать команду',
    'error-no-team':
      'Сейчас вы не являетесь частью команды. Вернитесь назад и присоединитесь к одной из списка.',
    'action-done': 'Сделанный',
    'action-delete': 'Удалить команду',
    'name-placeholder': 'Введите название команды',
    'error-no-team-name': 'Пожалуйста, введите название команды.',
  },
  team: {
    title: 'Команда',
    'join-team': { action: 'Присоединиться', heading: 'Присоединяйтесь к команде' },
    overview: {
      'action-edit': 'Изменить',
      'action-lock': 'Замок',
      'action-unlock': 'Разблокировать',
      'action-invite': 'Приглашать',
      'action-leave': 'Оставлять',
      'action-manage-members': 'Участники',
      'team-leads_one': '<bold>Руководитель группы</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Руководителей команд</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (Вы)',
      'active-member_one': '<bold>{{members}}</bold> Активный участник',
      'active-member_other': '<bold>{{members}}</bold> Активные участники',
      'team-locked':
        'Эта команда <bold>заблокирована</bold>. Новые участники не смогут присоединиться, пока вы не нажмете <bold>«Разблокировать»</bold> ниже.',
      'team-unlocked':
        'Эта команда <bold>разблокирована</bold>. Нажмите на <bold>замок</bold> ниже, чтобы новые пользователи не могли присоединиться.',
      'heading-fallback': 'Моя команда',
    },
    'member-leaderboard': {
      heading: 'Таблица лидеров участников',
      'heading-tooltip':
        'Участники команды, которые заработали больше всего саженцев. С каждым испытанием таблица начинается заново!',
      action: 'Посмотреть все',
    },
  },
  company: {
    title: 'Компания',
    kpis: {
      'active-members_one': 'Активный<br>участник',
      'active-members_other': 'Активные<br>участники',
      'seedlings-earned_one': 'Саженцы<br>заработано',
      'seedlings-earned_other': 'Саженцы<br>заработано',
      'climate-actions_one': 'Климат<br>Действие',
      'climate-actions_other': 'Климат<br>Действия',
      'heading-fallback': 'Моя компания',
      'heading-tooltip': 'Это KPI всех команд вашей компании.',
    },
    'create-team': {
      content: 'Действуйте вместе с товарищами по команде!',
      heading: 'Создайте свою команду',
      action: 'Создать команду',
    },
    'site-leaderboard': { heading: 'Таблица лидеров сайтов' },
    'team-leaderboard': {
      heading: 'Таблица лидеров команды',
      'heading-tooltip': 'Сколько всего саженцев заработано командами каждого участка.',
      action: 'Посмотреть все',
    },
    'member-leaderboard': {
      heading: 'Таблица лидеров участников',
      'heading-tooltip': 'Коллеги, которые заработали больше всего саженцев за все время.',
      action: 'Посмотреть все',
    },
    'join-team': {
      content: 'Присоединяйтесь к команде, вступайте в игру и бросьте вызов коллегам!',
      heading: 'Еще нет команды?',
      action: 'Присоединиться',
    },
  },
  site: {
    title: 'Сайт',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Это KPI всех команд вашего сайта.',
    },
    'team-leaderboard': {
      heading: 'Таблица лидеров команды',
      'heading-tooltip':
        'Сколько саженцев в среднем заработал каждый участник команды. С каждым испытанием таблица начинается заново!',
      action: 'Посмотреть все',
    },
    'member-leaderboard': {
      heading: 'Таблица лидеров участников',
      'heading-tooltip':
        'Участники сайта, которые заработали больше всего саженцев. С каждым испытанием таблица начинается заново!',
      action: 'Посмотреть все',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Моя команда',
    content: 'Вы уверены, что хотите удалить эту команду?',
    'action-confirm': 'Подтверждать',
    'action-cancel': 'Отмена',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Моя команда',
    last: 'Вы уверены, что хотите покинуть эту команду? Вы ее последний участник, поэтому после вашего ухода она будет удалена.',
    content: 'Вы уверены, что хотите покинуть эту команду?',
    'action-confirm': 'Подтверждать',
    'action-cancel': 'Отмена',
  },
  'remove-member-confirmation': {
    heading: 'Удалить участника',
    content_one: 'Вы уверены, что хотите удалить участника {{member}} из этой команды?',
    content_other: 'Вы уверены, что хотите удалить {{count}} участников из этой команды?',
    'action-cancel': 'Отмена',
    'action-confirm': 'Подтверждать',
  },
  'invitation-modal': {
    caption:
      'Эта команда находится на сайте <bold>{{site}}</bold>. <bold>Участников: {{membersCount}}</bold>. Сейчас команда проходит вызов <bold>«{{challenge}}»</bold>.',
    caption_noSite:
      '<bold>Участников в команде: {{membersCount}}</bold>. Сейчас команда проходит вызов <bold>«{{challenge}}»</bold>.',
    caption_noChallenge:
      'Эта команда находится на сайте <bold>{{site}}</bold>. <bold>Участников: {{membersCount}}</bold>. Начните свой путь к устойчивому развитию вместе с командой {{teamName}}.',
    caption_NoChallengeNoSite:
      '<bold>Участников в команде: {{membersCount}}</bold>. Начните свой путь к устойчивому развитию вместе с командой {{teamName}}.',
    title: 'Привет, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} пригласил вас в команду {{team}}, но теперь она заблокирована! Присоединиться к ней больше нельзя.',
    subtitle: '{{referrerName}} приглашает вас в команду {{team}}!',
  },
} satisfies Catalogue<typeof english, 'ru'>;
