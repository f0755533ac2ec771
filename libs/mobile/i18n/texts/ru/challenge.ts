/*
 * Holds the Russian wording for challenges: progress, rules, history, streaks, daily rewards,
 * reviews and notifications. Strings carry double-brace placeholders for values and named tags,
 * such as date and position, for parts that are styled separately. Endings like _one, _many and
 * _other select a wording by number, while endings such as rank-1 or summary-trees select it by
 * situation. The object is checked against the English texts at compile time through satisfies,
 * which still leaves the exported constant with its own inferred type.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

export const challenge = {
  'bottom-tab-label': 'Испытание',
  'team-position': '<bold>{{teamPosition}}</bold> место команды',
  'total-teams_one': 'Среди <bold>{{teams}}</bold> Команда',
  'total-teams_other': 'Среди всех <bold>{{teams}}</bold> команд',
  'team-progress': 'Прогресс команды',
  'average-seedlings-earned_one': 'Среднее количество заработанных<br>саженцев<br>',
  'average-seedlings-earned_other': 'В среднем<br>саженцев<br>заработано',
  'your-progress': 'Ваш прогресс',
  'challenge-rules_one':
    '• Сохраняйте серию, чтобы получать больше кредитов на саженцы и восстанавливать больше лесных угодий (1 м² = {{cost}} кредитов на саженцы).<br>• Цель соревнования — заработать как можно больше саженцев. <br>• На выходные серии приостановлены',
  'challenge-rules_many':
    '• Сохраняйте серию, чтобы получать больше кредитов на саженцы и восстанавливать больше лесных угодий (1 м² = {{cost}} кредитов на саженцы).<br>• Цель соревнования — заработать как можно больше саженцев. <br>• Серии приостановлены на выходные',
  'challenge-rules_other':
    '• Сохраняйте серию, чтобы получать больше кредитов на саженцы и восстанавливать больше лесных угодий (1 м² = {{cost}} кредитов на саженцы).<br>• Цель соревнования — заработать как можно больше саженцев. <br>• На выходные серии приостановлены',
  'seedlings-earned_one': 'Саженец<br>заработано',
  'seedlings-earned_other': 'Саженцы<br>заработано',
  actions: {
    skip: 'Пропускать',
    'header-question': 'Как вы позаботились о климате?',
    'header-actions': 'Действия испытания',
    'cta-continue': 'Продолжать',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Даты: <date>{{duration}}</date>',
    'members-screen': 'Члены',
    'team-number-text_one': '+ {{remainingMembers}} участников',
    'team-number-text_other': '+ {{remainingMembers}} участников',
    'challenge-description': 'Описание: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Задача выполнена',
      'summary-trees':
        'Поздравляем! За <bold>{{duration}} дн.</bold> вы и ваши коллеги ({{participants}}) сократили выбросы примерно на <bold>{{estimatedCO2Reduction}} кг CO2</bold>. Заработано саженцев: <bold>{{seedlingsEarned}}</bold>, посажено деревьев: <bold>{{treesPlanted}}</bold>, выполнено действий: <bold>{{totalActions}}</bold>.',
      summary:
        'На сайте за <bold>{{duration}}</bold> дн. Вы и ваши коллеги ({{participants}}) сократили выбросы примерно на <bold>{{estimatedCO2Reduction}}</bold> кг CO2 и восстановили <bold>{{sqmRestored}}</bold> кв. м земли. Заработанные саженцы: <bold>{{seedlingsEarned}}</bold>, завершенные акции: <bold>{{totalActions}}</bold>.',
      'summary-sqm':
        'Поздравляем! За <bold>{{duration}} дн.</bold> вы и ваши коллеги ({{participants}}) сократили выбросы примерно на <bold>{{estimatedCO2Reduction}} кгCO2</bold> и восстановили <bold>{{sqmRestored}} кв. м</bold> земли. Заработанные саженцы: <bold>{{seedlingsEarned}}</bold>, завершенные акции: <bold>{{totalActions}}</bold>.',
      'challenge-end-subtitle': 'Эти итоги всегда можно найти в истории испытаний.',
      'personal-title': 'Личные достижения',
    },
    'history-overview': {
      'challenge-duration': 'Даты: {{date}}',
      'active-users-subtitle': 'Самые активные пользователи',
      'active-teams-subtitle': 'Самые активные команды',
      'seedling-progress-title': 'Рассада Прогресс',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Прогресс<br>саженцев<br>сайта',
      'rank-1': '{{name}} - <position>1 место!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2 место!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3-е место!</position>\u00a0✌️',
      'user-rank-other': 'заработано саженцев: {{seedlings}}!',
      'user-rank-self': 'Поздравляем! Заработано саженцев: {{seedlings}}!',
      'team-rank-other': 'заработано саженцев на участника: {{seedlings}}!',
      'team-rank-self': 'Поздравляем! Столько саженцев на участника заработала ваша команда: {{seedlings}}!',
    },
    'notification-setting': {
      'notification-title': 'Уведомления о ежедневном обзоре',
      'notification-tooltip':
        'Каждый день в выбранное время вы будете получать напоминание о том, что пора сделать обзор (если вы его еще не сделали).',
      'toggle-text': 'Включить уведомления',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'дневная серия',
    'streak-overlay-subtitle_other': 'дня подряд',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} мин',
      'content-description_other': '{{description}} - {{readingTime}} мин.',
      'action-learn': 'Узнать больше',
    },
    'challenge-history-screen': { button: 'Подробнее' },
  },
  'challenge-start-sheet': {
    heading: '«{{challenge}}» вызов',
    text: 'Сначала вы кратко познакомитесь с вызовом, а затем за 10\u00a0секунд сделаете сегодняшний обзор <bold>“{{challenge}}”</bold>.',
    cta: 'Начать вызов',
  },
  'streak-overlay': {
    rule_1_seedling:
      'Ты великолепен! Сохраняйте свою серию, чтобы и дальше получать 3 саженца за каждый обзор!',
    rule_2_seedling:
      'У вас двухдневная полоса. Оставьте отзыв завтра, чтобы начать получать 2 саженца за каждый отзыв.',
    rule_3_seedling:
      'У вас {{streak}}-дневная серия. Доведите ее до {{third}} дней, чтобы начать получать 3 саженца за каждый обзор.',
    title: 'Отличная работа!',
    text: 'Полосы увеличивают ваши ежедневные награды за рассаду!',
    cta: 'Продолжать',
  },
  'no-challenge': {
    heading: 'Нет активного вызова',
    'heading-card': 'Нет вызова',
    text: 'Сейчас для вас не запланировано ни одного вызова. Если хотите и дальше приносить пользу, поговорите с отделом устойчивого развития вашей компании.',
  },
  'reflection-sheet': {
    text: 'Посвятите 10 секунд размышлениям о своем поведении и сделайте обзор.',
    'cta-no': 'Нет',
    'cta-yes': 'Да',
  },
  'upcoming-challenge': {
    heading: 'Предстоящий вызов',
    subheading: 'Вызов начнется через:',
    'text-notifications-disabled': 'Нажмите эту кнопку, чтобы включить уведомления о вызове.',
    cta: 'Уведомить меня',
    'text-notifications-enabled': 'Вы получите уведомление о начале челленджа.',
  },
  'content-reward': {
    header: 'Награда за знания',
    explanation_one:
      'Потрясающий! Вы заработали <bold>{{amount}} Seedling</bold> за новые знания об устойчивом развитии.',
    explanation_other:
      'Потрясающий! Вы заработали <bold>{{amount}} Seedlings</bold> за новые знания об устойчивом развитии.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Рассада',
    seedlings_other: '{{amount}} Саженцы',
    'cta-restore': 'Восстановить',
    'cta-plant': 'Растение',
    'cta-great': 'Большой',
    'explanation-welcome-reward':
      'Потрясающий! За ежедневное участие вы получаете саженцы. В качестве приветственного подарка вы получаете дополнительные саженцы, чтобы восстановить ваш первый квадратный метр земли!',
    explanation:
      'Потрясающий! За ежедневное участие вы получаете саженцы. Заработайте {{smallestCost}} саженцев, чтобы восстановить 1 м² земли!',
    'explanation-trees-welcome-reward':
      'Потрясающий! За ежедневное участие вы получаете саженцы. В качестве приветственного подарка вы получаете дополнительные саженцы, чтобы посадить ваше первое дерево!',
    'explanation-trees':
      'Потрясающий! За ежедневное участие вы получаете саженцы. Заработайте {{smallestCost}} саженцев, чтобы посадить одно дерево!',
    'header-welcome-reward': 'Приветственная награда!',
    header: 'Ежедневная награда!',
    'explanation-streak':
      'Потрясающий! Ваша серия продолжается, и к ежедневной награде вы получаете дополнительные саженцы.',
    'explanation-impact_one':
      'Потрясающий! Выполнено: <bold>{{numberOfActions}} Задача</bold>. Возможно, вы даже сократили свои выбросы за день на <bold>{{impact}}гCO₂</bold>.',
    'explanation-impact_other':
      'Потрясающий! Выполнено: <bold>{{numberOfActions}} Challenge Actions</bold>. Возможно, вы даже сократили свои выбросы за день на <bold>{{impact}}гCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Сделайте сегодняшний обзор',
    text: 'Привет, <bold>{{user}}!</bold> Уделите 10 секунд обзору <bold>«{{challenge}}»</bold>. Вперед!',
    cta: 'Сделайте обзор',
  },
  'tip-of-the-day': { header: 'Совет дня!', 'cta-got-it': 'Понятно' },
} satisfies Catalogue<typeof english, 'ru'>;
