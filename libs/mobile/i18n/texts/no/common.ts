/*
 * Holds the Norwegian wording that isn't tied to one feature: general errors, labels for controls,
 * date patterns, the image picker and the permission dialogs. The date patterns are format
 * strings, not text to show, and turn into readable dates only when a formatter applies them.
 * Permission texts are grouped first by what is asked for and then by platform and state, so each
 * dialog takes its title, message and two buttons from one group. The object is checked against
 * the English texts at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * In the date patterns the letters are tokens and the full stops are literal: 5 March 2024 gives
 * "5. mars 2024" with whole-day and "05.03.24" with figures, where DD and MM pad to two digits.
 * The -blocked permission groups send the user to the settings, so their grant buttons name them,
 * while the plain android groups ask directly with "Tillat". Camera and photos have such a plain
 * group; notifications has just the two blocked ones. For planting, a count of 1 reads "1 tre
 * plantet" and 3 reads "3 trær plantet".
 */
export const common = {
  errors: {
    unhandled: 'Oops! Noe gikk galt.',
    'no-internet': 'Beklager, Internett ser ut til å være nede. Prøve å koble til på nytt?',
    'try-again': 'Prøv igjen',
  },
  controls: {
    back: 'Tilbake',
    next: 'Neste',
    close: 'Lukk',
    open: 'Åpne',
    loading: 'Laster inn',
    explain: 'Hva betyr dette?',
    'change-picture': 'Bytt bilde',
    'your-name': 'Navnet ditt',
    'about-you': 'Om deg',
    play: 'Spill av',
    pause: 'Pause',
    'step-back': '5 sekunder tilbake',
    'step-forward': '5 sekunder frem',
    sound: 'Lyd',
    'video-controls': 'Vis eller skjul videoknappene',
    seedlings: 'Frøplanter',
    progress: 'Fremgang',
    'streak-day': '{{day}}, del av rekken din',
    map: 'Kart',
    planting_one: '{{count}} tre plantet {{date}} i prosjektet {{project}}',
    planting_other: '{{count}} trær plantet {{date}} i prosjektet {{project}}',
  },
  dates: { day: 'D. MMMM', 'short-day': 'D. MMM', 'whole-day': 'D. MMMM YYYY', figures: 'DD.MM.YY' },
  'image-picker': { 'toolbar-title': 'Beskjær bildet', choose: 'Lagre' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Vil du la sylva sende deg varsler?',
        message: 'Få små dytt som hjelper deg til bedre vaner. Du kan endre varslene i innstillingene.',
        'dismiss-button': 'ikke tillat',
        'grant-button': 'Tillat i innstillingene',
      },
      'ios-blocked': {
        title: '"sylva" ønsker å sende deg varsler',
        message: 'Få små dytt som hjelper deg til bedre vaner. Du kan endre varslene i Innstillinger.',
        'dismiss-button': 'Ikke tillat',
        'grant-button': 'Tillat i Innstillinger',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Vil du la sylva ta bilder og spille inn video?',
        message:
          'Da kan du skanne kredittkortet ditt når du handler. Du kan endre kameratilgangen i innstillingene.',
        'dismiss-button': 'Ikke tillat',
        'grant-button': 'Tillat i innstillingene',
      },
      'ios-blocked': {
        title: '"sylva" ønsker tilgang til kameraet',
        message:
          'Da kan du skanne kredittkortet ditt når du handler. Du kan endre kameratilgangen i Innstillinger.',
        'dismiss-button': 'Ikke tillat',
        'grant-button': 'Tillat i Innstillinger',
      },
      android: {
        title: 'Vil du la sylva ta bilder og spille inn video?',
        message: 'Da kan du skanne kredittkortet ditt når du handler.',
        'dismiss-button': 'Ikke tillat',
        'grant-button': 'Tillat',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Vil du gi sylva tilgang til bilder og videoer på denne enheten?',
        message:
          'Da kan du velge et bilde til profilen eller teamet ditt. Du kan endre tilgangen til bilder og videoer i innstillingene.',
        'dismiss-button': 'ikke tillat',
        'grant-button': 'Tillat i innstillingene',
      },
      'ios-blocked': {
        title: '"sylva" ønsker tilgang til bildene dine',
        message:
          'Da kan du velge et bilde til profilen eller teamet ditt. Du kan endre tilgangen til bilder i Innstillinger.',
        'dismiss-button': 'Ikke tillat',
        'grant-button': 'Tillat i Innstillinger',
      },
      android: {
        title: 'Vil du gi sylva tilgang til bilder og videoer på denne enheten?',
        message: 'Da kan du velge et bilde til profilen eller teamet ditt.',
        'dismiss-button': 'ikke tillat',
        'grant-button': 'Tillat',
      },
    },
  },
} satisfies Catalogue<typeof english, 'no'>;
