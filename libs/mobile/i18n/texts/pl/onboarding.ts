/*
 * Holds the Polish wording for getting into the app: signing in, confirming site and department,
 * creating or joining a team, inviting others, and the welcome reward. Two entries are put
 * together while the module loads: the email placeholder by calling sampleAddress, and the
 * user-not-found error by inserting supportAddress through a template literal. Names in double
 * braces stay in the strings as slots to be filled later. The addresses module is therefore the
 * only import needed at run time; the other two are types.
 */
import { sampleAddress, supportAddress } from '../addresses';
import type { Catalogue } from '../catalogue';
import type { onboarding as english } from '../en/onboarding';

export const onboarding = {
  'invite-members-screen': {
    title: 'Zaproś członków swojego zespołu',
    text: 'Zaproś innych, udostępniając link bezpośredni lub wysyłając e-\u2060mail:',
    'cta-button': 'Dalej',
    'heading-link': 'Link bezpośredni',
    'disabled-if-locked': '(nie działa, gdy zespół jest zablokowany)',
    'cta-copy': 'Kopiuj',
    'cta-copied': 'Skopiowano',
    'heading-email': 'Zaproszenie e-\u2060mailem',
    'placeholder-email': sampleAddress('przykład'),
    'cta-invite': 'Zaproś',
    'heading-add-note': 'Dodaj wiadomość (opcjonalnie)',
    'placeholder-note': 'Napisz tutaj swoją wiadomość...',
  },
  'email-sent': 'Twoje zaproszenie zostało wysłane e-\u2060mailem!',
  'email-invalid': 'Proszę wpisać aktualny adres e-\u2060mail.',
  'return-key-label': '',
  errors: { unhandled: '' },
  'create-team-success-screen': {
    title: 'Gratulacje!',
    text: 'Twój zespół został stworzony:',
  },
  'create-team-screen': {
    title: 'Najpierw nadaj zespołowi charakter',
    heading: 'Wybierz fajne zdjęcie i wymyśl zabawną nazwę dla swojego zespołu:',
    'cta-button': 'Dalej',
  },
  'change-site-confirmation': { title: 'Zmień witrynę' },
  'change-site': {
    text: 'Zostałeś zaproszony do witryny {{currentSite}}. Czy na pewno chcesz przejść do witryny {{newSite}}?',
    'cta-confirm': 'Potwierdzać',
    'cta-cancel': 'NIE',
  },
  'confirm-site-screen': {
    title: 'Potwierdź swoje dane',
    'display-name': 'Wyświetlana nazwa:',
    'heading-site': 'Wybierz swoją witrynę:',
    'default-site': 'Proszę wybrać witrynę...',
    'heading-department': 'Wybierz swój dział:',
    'select-department-default': 'Proszę wybrać dział...',
    'select-department-sales': 'Obroty',
    'select-department-dx': 'DX',
    'select-department-digital_and_ecommerce': 'Cyfryzacja i e-commerce',
    'select-department-commercial': 'Dział handlowy',
    'select-department-finance': 'Finanse',
    'select-department-global_procurement': 'Zakupy globalne',
    'select-department-gm': 'GM',
    'select-department-hr': 'HR',
    'select-department-marketing_commercialisation_and_insights': 'Marketing, komercjalizacja i analizy',
    'select-department-it': 'TO',
    'select-department-r_and_d': 'R & D',
    'select-department-supply_chain': 'Łańcuch dostaw',
    'select-department-sustainability': 'Zrównoważony rozwój',
    'select-department-strategy_and_transformation': 'Strategia i transformacja',
    'select-department-corporate_affairs': 'Sprawy korporacyjne',
    'select-department-health_and_safety': 'zdrowie i bezpieczeństwo',
    'select-department-facilities_and_security': 'Administracja i ochrona',
    'select-department-franchise': 'Franczyza',
    'select-department-legal': 'Dział prawny',
    'select-department-nrm': 'NRM',
    'select-department-supply_chain_management': 'Zarządzanie łańcuchem dostaw',
    'cta-button': 'Potwierdzać',
  },
  'join-team-overview-screen': {
    'footer-no-members': 'Będziesz pierwszym członkiem tego zespołu, koniecznie zaproś znajomych!',
    'footer-small-team': 'Ten zespół jest na razie mały, więc możesz tu naprawdę dużo zdziałać!',
    'footer-team-on-rise': 'Ten zespół rośnie w siłę, Twoje umiejętności bardzo się w nim przydadzą!',
    'footer-full-team':
      'W tym zespole robi się już trochę tłoczno, może Twoje talenty przydadzą się w innym?',
    button: 'Dołącz do zespołu {{teamName}}',
  },
  'join-team-screen': {
    title: 'Lepiej razem!',
    description:
      'Oto zespoły w Twojej firmie. Wybierz zespół, w którym są jeszcze wolne miejsca, albo stwórz własny. Najlepiej, gdy zespół liczy 10-15 osób.',
    'team-leaderboard': { action: 'Pokaż wszystko' },
  },
  company: {
    'create-team': {
      content: 'Udostępnij kod kolegom z zespołu i zacznijcie działać razem!',
    },
  },
  'join-team-success-modal': {
    title: 'Gratulacje!',
    subtitle: 'Jesteś teraz członkiem zespołu {{team}}!',
    caption:
      'Przygotuj się na początek podróży ku zrównoważonemu rozwojowi z wyzwaniem <bold>„{{challenge}}”</bold>',
    caption_noActiveChallenge:
      'Przygotuj się na początek podróży ku zrównoważonemu rozwojowi ze swoim zespołem.',
    'cool-button': 'Rozpocznij wyzwanie',
  },
  'welcome-screen': {
    title: 'Witamy w sylva x {{customerName}}',
    title_quenda: 'Witamy w ZELKORA zasilanym przez sylva',
    text: 'Gratulacje, <bold>{{userName}}</bold>! Należysz teraz do wspólnoty <bold>{{customerName}}</bold> i do zespołu <bold>{{teamName}}</bold>!',
    text_no_userName:
      'Gratulacje! Należysz teraz do wspólnoty <bold>{{customerName}}</bold> i do zespołu <bold>{{teamName}}</bold>!',
    text_no_team:
      'Gratulacje, <bold>{{userName}}</bold>! Należysz teraz do wspólnoty <bold>{{customerName}}</bold>!',
    text_no_team_no_userName: 'Gratulacje! Należysz teraz do wspólnoty <bold>{{customerName}}</bold>!',
    cta: 'Zaczynajmy!',
  },
  'sign-in-screen': {
    'enter-email-title': 'Witamy w sylva!',
    'enter-email-subtitle': 'Cieszymy się, że tu jesteś. Małe kroki dają wielkie efekty!',
    'sso-select': 'Wybierz dostawcę logowania jednokrotnego',
    text: 'Lub',
    'enter-email-input': 'Wpisz służbowy adres e-\u2060mail',
    'return-key-label': 'Zalogować się',
    'enter-email-error': 'Proszę wpisać aktualny adres e-\u2060mail.',
    'enter-email-not-work-email':
      'Proszę wpisać służbowy adres e-\u2060mail lub wybrać dostawcę logowania jednokrotnego (SSO) swojej firmy.',
    'company-select': 'Wybierz firmę',
    'terms-and-conditions':
      'Jestem świadomy, że zakładając konto, akceptuję <tc>Regulamin</tc> i <pp>Politykę prywatności</pp> firmy sylva.',
    'enter-email-button': 'Dalej',
    'terms-and-conditions-error': 'Proszę przeczytać i zaakceptować Regulamin oraz Politykę prywatności.',
    'enter-email-error-user-not-found': `Ups! Nie znaleźliśmy Twojego konta. \n\nCzy Twoja firma jest zarejestrowana na platformie sylva? Napisz do nas: ${supportAddress}.`,
    'enter-email-no-sso-invalid-email-error':
      'Zaloguj się za pomocą swojego adresu e-\u2060mail, a nie przez SSO.',
    'unhandled-error': 'Ups! Coś poszło nie tak.',
    'team-locked':
      'Zespół, do którego zostałeś zaproszony, jest obecnie zablokowany i nie można do niego dołączyć. Za chwilę możesz wybrać inny zespół lub stworzyć własny.',
  },
  'invite-team-member-modal': { 'decline-button': 'Spadek', 'accept-button': 'Zaakceptować' },
  'welcome-reward': {
    heading: 'Nagroda powitalna',
    subheading_one:
      'Oto Twój prezent za rejestrację: {{amount}} sadzonek. Użyj go, aby przywrócić siedliska w różnych projektach.',
    subheading_other:
      'Za rejestrację otrzymujesz {{amount}} sadzonek. Użyj ich, aby przywrócić siedliska w różnych projektach.',
    text: 'Twoje następne wyzwanie jeszcze się nie rozpoczęło. Wykorzystaj ten czas, aby poznać aplikację i zdobyć sadzonki, zapraszając innych do swojego zespołu!',
    buttonText: 'Przywrócić',
  },
} satisfies Catalogue<typeof english, 'pl'>;
