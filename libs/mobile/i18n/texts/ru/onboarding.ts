/*
 * Holds the Russian text for signing in, confirming one's details, choosing or creating a team,
 * inviting colleagues and the welcome reward. Most entries are plain strings whose {{…}} values
 * are filled in later, when a text is shown. Two entries differ: the email placeholder is built by
 * calling sampleAddress, and the account-not-found message has supportAddress inserted, both once,
 * while the module loads. That makes the addresses import a real runtime dependency, whereas the
 * other two are types and vanish on compilation. The closing satisfies clause checks the object
 * against the English catalogue's type without replacing the object's own inferred type.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

/**
 * Suffixed keys are variants for missing data, and each welcome text drops the sentence part that
 * its absent value would leave blank. With a team but no user name, text_no_userName fits; with
 * neither, text_no_team_no_userName, so the team part comes first in the key. Likewise
 * caption_noActiveChallenge omits {{challenge}}. Tags such as <bold>, <tc> and <pp> mark spans for
 * the renderer, so keep their names and pairing when rewording. In the account-not-found message,
 * ${supportAddress} is resolved by JavaScript, unlike {{…}}, and \n\n yields an empty line.
 * Underscores in the department keys belong to the department's name.
 */
export const onboarding = {
  'invite-members-screen': {
    title: 'Пригласите членов вашей команды',
    text: 'Пригласите людей по прямой ссылке или по почте:',
    'cta-button': 'Далее',
    'heading-link': 'Прямая ссылка',
    'disabled-if-locked': '(недоступно, если команда заблокирована)',
    'cta-copy': 'Копировать',
    'cta-copied': 'Скопировано',
    'heading-email': 'Приглашение по почте',
    'placeholder-email': sampleAddress('colleague'),
    'cta-invite': 'Приглашать',
    'heading-add-note': 'Добавить сообщение (необязательно)',
    'placeholder-note': 'Напишите свое сообщение здесь...',
  },
  'email-sent': 'Ваше приглашение отправлено по электронной почте!',
  'email-invalid': 'Пожалуйста, введите действительный адрес электронной почты.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Поздравляем!',
    text: 'Ваша команда создана:',
  },
  'create-team-screen': {
    title: 'Начнем с оформления',
    heading: 'Выберите классное фото и придумайте команде веселое название:',
    'cta-button': 'Далее',
  },
  'change-site-confirmation': { title: 'Смена сайта' },
  'change-site': {
    text: 'Вас пригласили на сайт {{currentSite}}. Вы уверены, что хотите перейти на сайт {{newSite}}?',
    'cta-confirm': 'Подтвердить',
    'cta-cancel': 'Нет',
  },
  'confirm-site-screen': {
    title: 'Пожалуйста, подтвердите свои данные',
    'display-name': 'Отображаемое имя:',
    'heading-site': 'Выберите свой сайт:',
    'default-site': 'Пожалуйста, выберите сайт...',
    'heading-department': 'Выберите свой отдел:',
    'select-department-default': 'Пожалуйста, выберите отдел...',
    'select-department-sales': 'Продажи',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Цифровые каналы и электронная торговля',
    'select-department-commercial': 'Коммерческий отдел',
    'select-department-finance': 'Финансы',
    'select-department-global_procurement': 'Глобальные закупки',
    'select-department-gm': 'Генеральная дирекция',
    'select-department-hr': 'HR',
    'select-department-marketing_commercialisation_and_insights': 'Маркетинг, коммерциализация и аналитика',
    'select-department-it': 'ИТ',
    'select-department-r_and_d': 'Исследования и разработки',
    'select-department-supply_chain': 'Цепочка поставок',
    'select-department-sustainability': 'Устойчивое развитие',
    'select-department-strategy_and_transformation': 'Стратегия и трансформация',
    'select-department-corporate_affairs': 'Корпоративные отношения',
    'select-department-health_and_safety': 'Охрана труда и здоровья',
    'select-department-facilities_and_security': 'Эксплуатация зданий и безопасность',
    'select-department-franchise': 'Франчайзинг',
    'select-department-legal': 'Юридический отдел',
    'select-department-nrm': 'Управление чистой выручкой',
    'select-department-supply_chain_management': 'Управление цепочкой поставок',
    'cta-button': 'Подтвердить',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Вы станете первым участником этой команды, обязательно пригласите друзей!',
    'footer-small-team': 'Эта команда пока небольшая, и здесь ваше влияние будет особенно заметно!',
    'footer-team-on-rise': 'Эта команда набирает силу, и ваши способности ей очень пригодятся!',
    'footer-full-team':
      'В этой команде становится тесновато. Может быть, ваши таланты пригодятся другой команде?',
    button: 'Вступить в команду {{teamName}}',
  },
  'join-team-screen': {
    title: 'Вместе лучше!',
    description:
      'Это команды вашей компании. Выберите ту, где еще есть места, или создайте свою. Лучше всего, когда в команде 10-15 человек.',
    'team-leaderboard': { action: 'Посмотреть все' },
  },
  company: {
    'create-team': {
      content: 'Поделитесь кодом с товарищами по команде и начните действовать вместе!',
    },
  },
  'join-team-success-modal': {
    title: 'Поздравляем!',
    subtitle: 'Теперь вы член команды {{team}}!',
    caption: 'Начните свой путь к устойчивому развитию с задания <bold>«{{challenge}}»</bold>.',
    caption_noActiveChallenge: 'Начните свой путь к устойчивому развитию вместе с командой.',
    'cool-button': 'Начать вызов',
  },
  'welcome-screen': {
    title: 'Добро пожаловать в Сильва х {{customerName}}',
    title_quenda: 'Добро пожаловать в ZELKORA на базе sylva',
    text: 'Поздравляем, <bold>{{userName}}</bold>! Теперь вы часть сообщества <bold>{{customerName}}</bold> и команды <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Поздравляем! Теперь вы часть сообщества <bold>{{customerName}}</bold> и команды <bold>{{teamName}}</bold>!',
    text_no_team:
      'Поздравляем, <bold>{{userName}}</bold>! Теперь вы часть сообщества <bold>{{customerName}}</bold>!',
    text_no_team_no_userName: 'Поздравляем! Теперь вы часть сообщества <bold>{{customerName}}</bold>!',
    cta: 'Начнем!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Добро пожаловать в Сильва!',
    'enter-email-subtitle': 'Рады видеть вас здесь. Маленькие шаги дают большой результат!',
    'sso-select': 'Выберите поставщика системы единого входа',
    text: 'или',
    'enter-email-input': 'Введите рабочий адрес электронной почты',
    'return-key-label': 'Войти',
    'enter-email-error': 'Пожалуйста, введите действительный адрес электронной почты.',
    'enter-email-not-work-email':
      'Пожалуйста, введите рабочий адрес электронной почты или выберите поставщика единого входа вашей компании.',
    'company-select': 'Выберите компанию',
    'terms-and-conditions':
      'Я осознаю, что, создавая учетную запись, я принимаю <tc>Условия</tc> и <pp>Политики конфиденциальности</pp> sylva.',
    'enter-email-button': 'Далее',
    'terms-and-conditions-error': 'Пожалуйста, прочитайте и примите Условия и Политику конфиденциальности.',
    'enter-email-error-user-not-found': `Упс! Нам не удалось найти вашу учетную запись. \n\nЗарегистрирована ли ваша компания на платформе sylva? Напишите нам: ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error':
      'Пожалуйста, войдите в систему по электронной почте, а не через SSO.',
    'unhandled-error': 'Упс! Что-то пошло не так.',
    'team-locked':
      'Команда, в которую вас пригласили, сейчас заблокирована, и присоединиться к ней нельзя. Через минуту вы сможете выбрать другую команду или создать свою.',
  },
  'invite-team-member-modal': { 'decline-button': 'Отклонить', 'accept-button': 'Принять' },
  'welcome-reward': {
    heading: 'Приветственная награда',
    subheading_one:
      'За регистрацию вам начислен {{amount}} саженец. Используйте его для восстановления среды обитания в разных проектах.',
    subheading_other:
      'За регистрацию вы получаете {{amount}} саженцев. Используйте их для восстановления среды обитания в разных проектах.',
    text: 'Ваше следующее испытание еще не началось. А пока изучите приложение и зарабатывайте саженцы, приглашая людей в свою команду!',
    buttonText: 'Восстановить',
  },
} satisfies Catalogue<typeof english, 'ru'>;
