/*
 * Supplies the Polish wording shared across the app: general errors, names of controls, date
 * patterns and the dialogs that ask for permissions. Most entries are finished sentences, a few
 * take placeholders, and the dates group holds format patterns instead of words to show. The
 * permission dialogs are grouped first by what is asked for and then by platform and state, each
 * with a title, a message and two buttons. The whole object is checked against the type of the
 * English table.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The planting texts change noun and participle with the count: 1 drzewo posadzone, 3 drzewa
 * posadzone, 5 drzew posadzonych, the last wording being the one under _other. The dates entries
 * are dayjs patterns and their letters must not be translated; figures turns 4 May 2031 into
 * 04.05.31. The step-back and step-forward labels spell out 5 seconds, so they must change with
 * the player's step. Dialogs ending in -blocked send the user to the settings, while the plain
 * android ones for camera and photos offer a button that grants access directly.
 */
export const common = {
  errors: {
    unhandled: 'Ups! Coś poszło nie tak.',
    'no-internet': 'Ups, wygląda na to, że Twój internet nie działa. Spróbuj połączyć się ponownie?',
    'try-again': 'Spróbuj ponownie',
  },
  controls: {
    back: 'Wstecz',
    next: 'Dalej',
    close: 'Zamknij',
    open: 'Otwórz',
    loading: 'Ładowanie',
    explain: 'Co to znaczy?',
    'change-picture': 'Zmień zdjęcie',
    'your-name': 'Twoje imię',
    'about-you': 'O Tobie',
    play: 'Odtwórz',
    pause: 'Wstrzymaj',
    'step-back': '5 sekund wstecz',
    'step-forward': '5 sekund do przodu',
    sound: 'Dźwięk',
    'video-controls': 'Pokaż lub ukryj przyciski filmu',
    seedlings: 'Sadzonki',
    progress: 'Postęp',
    'streak-day': '{{day}}, część Twojej passy',
    map: 'Mapa',
    planting_one: '{{count}} drzewo posadzone {{date}} w projekcie {{project}}',
    planting_few: '{{count}} drzewa posadzone {{date}} w projekcie {{project}}',
    planting_other: '{{count}} drzew posadzonych {{date}} w projekcie {{project}}',
  },
  dates: { day: 'D MMMM', 'short-day': 'D MMM', 'whole-day': 'D MMMM YYYY', figures: 'DD.MM.YY' },
  'image-picker': { 'toolbar-title': 'Przytnij zdjęcie', choose: 'Ratować' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Zezwolić sylva na wysyłanie Ci powiadomień?',
        message:
          'Otrzymuj zachęty, które pomogą Ci zmieniać nawyki na lepsze. Powiadomienia możesz skonfigurować w ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w ustawieniach',
      },
      'ios-blocked': {
        title: '„sylva” chce wysyłać Ci powiadomienia',
        message:
          'Otrzymuj zachęty, które pomogą Ci zmieniać nawyki na lepsze. Powiadomienia możesz skonfigurować w Ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w Ustawieniach',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Zezwolić Sylva na robienie zdjęć i nagrywanie wideo?',
        message:
          'Ułatwia to zakupy, bo możesz zeskanować swoją kartę kredytową. Dostęp do aparatu możesz skonfigurować w ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w ustawieniach',
      },
      'ios-blocked': {
        title: '„sylva” chce uzyskać dostęp do aparatu',
        message:
          'Ułatwia to zakupy, bo możesz zeskanować swoją kartę kredytową. Dostęp do aparatu możesz skonfigurować w Ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w Ustawieniach',
      },
      android: {
        title: 'Zezwolić Sylva na robienie zdjęć i nagrywanie wideo?',
        message: 'Ułatwia to zakupy, bo możesz zeskanować swoją kartę kredytową.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Umożliwić',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Zezwolić sylva na dostęp do zdjęć i filmów na tym urządzeniu?',
        message:
          'Dzięki temu możesz wybrać zdjęcie profilowe lub zdjęcie zespołu. Dostęp do zdjęć i filmów możesz skonfigurować w ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w ustawieniach',
      },
      'ios-blocked': {
        title: '„sylva” chce uzyskać dostęp do Twoich zdjęć',
        message:
          'Dzięki temu możesz wybrać zdjęcie profilowe lub zdjęcie zespołu. Dostęp do zdjęć możesz skonfigurować w Ustawieniach.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Zezwól w Ustawieniach',
      },
      android: {
        title: 'Zezwolić sylva na dostęp do zdjęć i filmów na tym urządzeniu?',
        message: 'Dzięki temu możesz wybrać zdjęcie profilowe lub zdjęcie zespołu.',
        'dismiss-button': 'Nie zezwalaj',
        'grant-button': 'Umożliwić',
      },
    },
  },
} satisfies Catalogue<typeof english, 'pl'>;
