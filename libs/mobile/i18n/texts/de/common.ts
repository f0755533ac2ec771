/*
 * Holds the German texts that belong to no single screen: general errors, labels of controls,
 * patterns for dates and the questions about permissions. The patterns differ in kind from the
 * rest, as they are written in the tokens of dayjs and are not meant to be read by the user. The
 * permissions are grouped by what is asked for and then by platform and state, and each such group
 * has the same four keys: title, message and the labels of the two buttons.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The tokens under dates must stay D, M and Y, though German shortens day and year to T and J.
 * Neither the compiler nor catalogues.test.ts would notice a translated token, since both see an
 * ordinary string without placeholders. For 2 January 2027, "D. MMMM" gives "2. Januar" and
 * "DD.MM.YY" gives "02.01.27". The blocked variants send the user to the settings, while the plain
 * android ones, which camera and photos have, offer to allow at once. The two step labels name 5
 * seconds in words, so another step width needs other texts.
 */
export const common = {
  errors: {
    unhandled: 'Hoppla, etwas ist schiefgelaufen.',
    'no-internet': 'Hoppla, Ihre Internetverbindung scheint unterbrochen zu sein. Neu verbinden?',
    'try-again': 'Erneut versuchen',
  },
  controls: {
    back: 'Zurück',
    next: 'Weiter',
    close: 'Schließen',
    open: 'Öffnen',
    loading: 'Wird geladen',
    explain: 'Was bedeutet das?',
    'change-picture': 'Bild ändern',
    'your-name': 'Ihr Name',
    'about-you': 'Über Sie',
    play: 'Abspielen',
    pause: 'Pause',
    'step-back': '5 Sekunden zurück',
    'step-forward': '5 Sekunden vor',
    sound: 'Ton',
    'video-controls': 'Schaltflächen des Videos ein- oder ausblenden',
    seedlings: 'Setzlinge',
    progress: 'Fortschritt',
    'streak-day': '{{day}}, Teil Ihres Streaks',
    map: 'Karte',
    planting_one: '{{count}} Baum, gepflanzt am {{date}} in {{project}}',
    planting_other: '{{count}} Bäume, gepflanzt am {{date}} in {{project}}',
  },
  dates: { day: 'D. MMMM', 'short-day': 'D. MMM', 'whole-day': 'D. MMMM YYYY', figures: 'DD.MM.YY' },
  'image-picker': { 'toolbar-title': 'Bild zuschneiden', choose: 'Speichern' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Darf Sylva Ihnen Benachrichtigungen senden?',
        message:
          'Erhalten Sie Anstöße, die Sie zu besseren Gewohnheiten führen. Erlauben Sie Benachrichtigungen in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
      'ios-blocked': {
        title: '"sylva" möchte dir Mitteilungen senden',
        message:
          'Erhalten Sie Anstöße, die Sie zu besseren Gewohnheiten führen. Erlauben Sie Benachrichtigungen in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Darf Sylva Bilder und Videos aufnehmen?',
        message:
          'So können Sie beim Kauf Ihre Kreditkarte scannen. Erlauben Sie den Zugriff auf die Kamera in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
      'ios-blocked': {
        title: '„sylva“ möchte auf die Kamera zugreifen',
        message:
          'So können Sie beim Kauf Ihre Kreditkarte scannen. Erlauben Sie den Zugriff auf die Kamera in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
      android: {
        title: 'Darf Sylva Bilder und Videos aufnehmen?',
        message: 'So können Sie beim Kauf Ihre Kreditkarte scannen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'Erlauben',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Darf Sylva auf Fotos und Videos auf diesem Gerät zugreifen?',
        message:
          'So können Sie ein Bild für Ihr Profil oder Ihr Team auswählen. Erlauben Sie den Zugriff auf Fotos und Videos in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
      'ios-blocked': {
        title: '„sylva“ möchte auf Ihre Fotos zugreifen',
        message:
          'So können Sie ein Bild für Ihr Profil oder Ihr Team auswählen. Erlauben Sie den Zugriff auf Fotos in den Einstellungen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'In den Einstellungen erlauben',
      },
      android: {
        title: 'Darf Sylva auf Fotos und Videos auf diesem Gerät zugreifen?',
        message: 'So können Sie ein Bild für Ihr Profil oder Ihr Team auswählen.',
        'dismiss-button': 'Nicht erlauben',
        'grant-button': 'Erlauben',
      },
    },
  },
} satisfies Catalogue<typeof english, 'de'>;
