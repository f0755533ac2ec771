/** Texts of earlier screens: no present screen shows them. */

import { sampleAddress } from '../../addresses';

/**
 * Holds the German onboarding texts, from joining a company through signing up to the three
 * slides, which share this button label. The object is also the source for the legacy onboarding
 * texts, which read many entries by key and copy them at load. Rewording an entry here therefore
 * changes the older screens too, unless they override it, as they do with the name placeholder.
 * Renaming or removing a key breaks those reads: track, reduce and restore, for instance, must
 * each keep title, text and button, because a shared helper there takes all three apart.
 */
const nextButton = 'Weiter';

/**
 * Names in double braces, such as groupName, are filled in at lookup and must stay as they are in
 * any rewording. The same goes for paired tags like logInLink and linkPrivacyPolicy, which mark
 * the words that become a link. Some error keys occur on two levels with different texts:
 * message_isLinkingAccountError is general directly under error, but speaks of linking the account
 * under signing-up. The minimum of 6 characters and the 4 digits of the invitation code are plain
 * wording here, and nothing in this object enforces them. The legacy texts repeat the sentence
 * about the 4 digits, so a new code length has to be changed in both places.
 */
export const onboarding = {
  'company-challenge-overlay': {
    message: 'Du bist jetzt Mitglied der Gruppe {{groupName}}!',
    message_empty: 'Du bist jetzt bei deinem Unternehmen dabei!',
    explanation:
      'Dein Unternehmen oder Team macht gerade bei einer Challenge mit. Dafür haben wir Gewohnheiten für dich ausgewählt.',
    'find-out-more': 'Mehr dazu erfährst du im Tab „Community“.',
    'find-out-more-in-habits-tab': 'Mehr dazu erfährst du im Tab „Gewohnheiten“.',
    'find-out-more-in-journey-tab': 'Mehr dazu erfährst du im Tab „Reise“.',
    'not-now-button': 'Nicht jetzt',
    'find-out-more-button': 'Mehr erfahren',
    'accepted-button': 'Alles klar',
  },
  'join-company': {
    'input-label': '',
    'input-placeholder': '',
    'dynamic-link-error': '',
    'minimum-code-length': '',
    'team-is-blocked-error': '',
    'general-error': '',
  },
  'sign-up-in': {
    error: {
      'your-name-missing': 'Bitte gib deinen Namen ein.',
      'email-invalid': 'Bitte gib eine gültige E-Mail-Adresse ein.',
      'password-required': 'Bitte gib ein Passwort ein.',
      'password-minimum-length': 'Das Passwort muss mindestens 6 Zeichen lang sein.',
      'confirm-password': 'Bitte bestätige dein Passwort.',
      'passwords-not-matching': 'Die Passwörter stimmen nicht überein.',
      'message_empty-email': 'Bitte gib deine E-Mail-Adresse ein.',
      'message_empty-password': 'Bitte gib dein Passwort ein.',
      message_isLinkingAccountError: 'Etwas ist schiefgelaufen. Bitte versuche es noch einmal.',
      'message_too-many-requests':
        'Nach vielen fehlgeschlagenen Anmeldeversuchen ist der Zugang zu diesem Konto vorübergehend gesperrt. Setze dein Passwort zurück oder versuche es später noch einmal.',
      'sign-up': 'Die Registrierung hat nicht geklappt. Bitte versuche es noch einmal.',
      'sign-up_auth/email-already-in-use':
        'Diese E-Mail-Adresse gehört schon zu einem anderen Konto. <logInLink>Melde dich stattdessen an.</logInLink>',
      'signing-in': {
        description: 'Bitte prüfe deine Angaben und versuche es noch einmal.',
        'dismiss-button': 'OK',
        heading: 'Anmeldung fehlgeschlagen',
      },
      'signing-up': {
        'dismiss-button': 'OK',
        heading: 'Registrierung fehlgeschlagen',
        message_isLinkingAccountError:
          'Dein Konto konnte nicht verknüpft werden. Bitte versuche es noch einmal.',
        message_signInError: 'Du konntest nicht angemeldet werden. Bitte versuche es noch einmal.',
      },
    },
    'forgot-password-heading': 'Passwort vergessen?',
    'your-name-label': 'Dein Name',
    'your-name-placeholder': 'Ökokrieger',
    'email-label': 'E-Mail-Adresse',
    'email-placeholder': sampleAddress('name'),
    'password-label': 'Passwort',
    'confirm-password': 'Passwort bestätigen',
    'not-now-button': 'Nicht jetzt',
    'sign-up-button': 'Registrieren',
    'sign-in-button': 'Anmelden',
  },
  decision: {
    title: 'Wie möchtest du loslegen?',
    'proceed-on-my-own': 'Allein starten',
    'proceed-with-my-company': 'Mit meinem Unternehmen starten',
    'proceed-and-redeem-voucher': 'Setzlinge einlösen',
  },
  introduction: {
    text: 'sylva hilft dir, jeden Tag kleine Dinge zu verändern.',
    'get-started-button': 'Los geht’s',
    legal:
      'Wenn du sylva nutzt, akzeptierst du die <linkPrivacyPolicy>Datenschutzerklärung</linkPrivacyPolicy> und die <linkTermsAndConditions>Nutzungsbedingungen</linkTermsAndConditions>.',
  },
  'permission-priming': {
    text: 'Schalte Mitteilungen ein, damit wir dich an deine Gewohnheiten erinnern können.',
    'button-not-now': 'Nicht jetzt',
    'button-enable': 'Einschalten',
  },
  'redeem-voucher': {
    title: '',
    'input-label': '',
    'input-placeholder': '',
  },
  reduce: {
    title: 'Reduzieren',
    text: 'Verkleinere deinen CO₂-Fußabdruck mit einfachen Gewohnheiten.',
    button: nextButton,
  },
  restore: {
    title: 'Wiederherstellen',
    text: 'Pflanze echte Bäume und hilf mit, zerstörte Wälder wiederherzustellen.',
    button: nextButton,
  },
  track: {
    title: 'Bewerten',
    text: 'Bewerte jeden Tag deine Gewohnheiten und sieh, was du schon erreicht hast.',
    button: nextButton,
  },
  'create-user-error': '',
  'join-group': {
    instructions: 'Gib den Einladungscode ein. Das sind die letzten 4 Ziffern deines Einladungslinks.',
    'invite-code-placeholder': 'Einladungscode',
    subtitle: 'Mach zusammen mit deinen Kolleginnen und Kollegen mit.',
    title: 'Tritt deinem Unternehmen bei',
  },
};
