/*
 * Collects Dutch texts for general errors, labels of controls, date patterns and the dialogs that
 * ask for permissions. The entries under `dates` are not texts to show but Day.js patterns, which
 * a formatter has to turn into a date first. The permission texts are grouped by permission and
 * then by situation, each group with a title, a message and two button labels, so that picking one
 * group gives a complete dialog. The object is checked against the type of the English catalogue
 * when compiling.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The `android` groups ask for a permission that can be granted on the spot, so their button says
 * `Toestaan`; the `-blocked` groups send the user to the settings, and say so in both message and
 * button. The Android texts address the user as `je` and the iOS ones as `u`, so a sentence copied
 * from one to the other needs rewording. With the Dutch locale, the fifth of March reads `5 maart`
 * as `day`, `5 mrt` as `short-day`, and starts with `05-03-` as `figures`. The 5 seconds of
 * `step-back` and `step-forward` are fixed wording and must agree with the player's step.
 */
export const common = {
  errors: {
    unhandled: 'Oeps! Er is iets misgegaan.',
    'no-internet': 'Oeps! De internetverbinding lijkt verbroken. Opnieuw verbinden?',
    'try-again': 'Opnieuw proberen',
  },
  controls: {
    back: 'Terug',
    next: 'Volgende',
    close: 'Sluiten',
    open: 'Openen',
    loading: 'Bezig met laden',
    explain: 'Wat betekent dit?',
    'change-picture': 'Foto wijzigen',
    'your-name': 'Je naam',
    'about-you': 'Over jou',
    play: 'Afspelen',
    pause: 'Pauzeren',
    'step-back': '5 seconden terug',
    'step-forward': '5 seconden vooruit',
    sound: 'Geluid',
    'video-controls': 'Knoppen van de video tonen of verbergen',
    seedlings: 'Zaailingen',
    progress: 'Vooruitgang',
    'streak-day': '{{day}}, deel van je streak',
    map: 'Kaart',
    planting_one: '{{count}} boom, geplant op {{date}} in {{project}}',
    planting_other: '{{count}} bomen, geplant op {{date}} in {{project}}',
  },
  dates: { day: 'D MMMM', 'short-day': 'D MMM', 'whole-day': 'D MMMM YYYY', figures: 'DD-MM-YY' },
  'image-picker': { 'toolbar-title': 'Foto bijsnijden', choose: 'Opslaan' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Sylva toestaan om je meldingen te sturen?',
        message:
          'Ontvang duwtjes in de rug die je helpen om duurzamer te leven. Meldingen stel je in bij de instellingen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in instellingen',
      },
      'ios-blocked': {
        title: '"sylva" wil u graag meldingen sturen',
        message:
          'Ontvang duwtjes in de rug die u helpen om duurzamer te leven. Meldingen stelt u in bij Instellingen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in Instellingen',
      },
    },
    camera: {
      'android-blocked': {
        title: "Sylva toestaan om foto's te maken en video's op te nemen?",
        message:
          'Zo kun je bij een aankoop je creditcard scannen. De toegang tot de camera stel je in bij de instellingen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in instellingen',
      },
      'ios-blocked': {
        title: '“sylva” wil graag toegang tot de camera',
        message:
          'Zo kunt u bij een aankoop uw creditcard scannen. De toegang tot de camera stelt u in bij Instellingen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in Instellingen',
      },
      android: {
        title: "Sylva toestaan om foto's te maken en video's op te nemen?",
        message: 'Zo kun je bij een aankoop je creditcard scannen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan',
      },
    },
    photos: {
      'android-blocked': {
        title: "Sylva toegang geven tot foto's en video's op dit apparaat?",
        message:
          "Zo kun je een foto voor je profiel of je team kiezen. De toegang tot foto's en video's stel je in bij de instellingen.",
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in instellingen',
      },
      'ios-blocked': {
        title: '"sylva" wil graag toegang tot uw foto\'s',
        message:
          "Zo kunt u een foto voor uw profiel of uw team kiezen. De toegang tot foto's stelt u in bij Instellingen.",
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan in Instellingen',
      },
      android: {
        title: "Sylva toegang geven tot foto's en video's op dit apparaat?",
        message: 'Zo kun je een foto voor je profiel of je team kiezen.',
        'dismiss-button': 'Niet toestaan',
        'grant-button': 'Toestaan',
      },
    },
  },
} satisfies Catalogue<typeof english, 'nl'>;
