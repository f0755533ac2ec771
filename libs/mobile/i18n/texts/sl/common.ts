/*
 * Gathers Slovenian wording that isn't tied to one screen: general errors, control labels, date
 * patterns, the image cropper and permission prompts. The date entries are format patterns, not
 * sentences; their tokens follow dayjs, so translating the letters would break them, while the
 * dots and spaces are Slovenian punctuation. For 5 March 2024, figures gives "5. 3. 24".
 * Permission prompts are grouped by permission and then by platform state, with the same four
 * fields in each group, so one dialog layout can serve them all.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * Slovenian has four plural categories, and the planting texts cover them: 1 uses _one (drevo), 2
 * uses _two (drevesi), 3 and 4 use _few (drevesa), 5 uses _other (dreves). The choice follows the
 * last two digits, so 102 takes _two again. In the permission groups, the blocked variants send
 * the user to the settings, and their grant button says so; the plain android variants for camera
 * and photos offer a direct "Dovoli". The step labels state 5 seconds in words, so they must
 * change together with the player's step.
 */
export const common = {
  errors: {
    unhandled: 'Ups, nekaj je šlo narobe.',
    'no-internet': 'Ups, videti je, da nimate internetne povezave. Se želite znova povezati?',
    'try-again': 'Poskusi znova',
  },
  controls: {
    back: 'Nazaj',
    next: 'Naprej',
    close: 'Zapri',
    open: 'Odpri',
    loading: 'Nalaganje',
    explain: 'Kaj to pomeni?',
    'change-picture': 'Zamenjaj sliko',
    'your-name': 'Vaše ime',
    'about-you': 'O vas',
    play: 'Predvajaj',
    pause: 'Premor',
    'step-back': '5 sekund nazaj',
    'step-forward': '5 sekund naprej',
    sound: 'Zvok',
    'video-controls': 'Pokaži ali skrij gumbe videoposnetka',
    seedlings: 'Sadike',
    progress: 'Napredek',
    'streak-day': '{{day}}, del vašega niza',
    map: 'Zemljevid',
    planting_one: '{{count}} drevo v projektu {{project}}, datum sajenja: {{date}}',
    planting_two: '{{count}} drevesi v projektu {{project}}, datum sajenja: {{date}}',
    planting_few: '{{count}} drevesa v projektu {{project}}, datum sajenja: {{date}}',
    planting_other: '{{count}} dreves v projektu {{project}}, datum sajenja: {{date}}',
  },
  dates: { day: 'D. MMMM', 'short-day': 'D. MMM', 'whole-day': 'D. MMMM YYYY', figures: 'D. M. YY' },
  'image-picker': { 'toolbar-title': 'Obreži sliko', choose: 'Shrani' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Želite dovoliti, da vam sylva pošilja obvestila?',
        message: 'Prejemajte spodbude, ki vas vodijo k boljšim navadam. Obvestila uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
      'ios-blocked': {
        title: '»sylva« bi vam rad pošiljal obvestila',
        message: 'Prejemajte spodbude, ki vas vodijo k boljšim navadam. Obvestila uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Želite dovoliti, da sylva fotografira in snema videoposnetke?',
        message:
          'Tako lahko pri nakupih skenirate svojo kreditno kartico. Dovoljenje za kamero uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
      'ios-blocked': {
        title: '»sylva« bi rad dostopal do kamere',
        message:
          'Tako lahko pri nakupih skenirate svojo kreditno kartico. Dostop do kamere uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
      android: {
        title: 'Želite dovoliti, da sylva fotografira in snema videoposnetke?',
        message: 'Tako lahko pri nakupih skenirate svojo kreditno kartico.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Želite dovoliti, da sylva dostopa do fotografij in videoposnetkov v tej napravi?',
        message:
          'Tako lahko izberete sliko profila ali ekipe. Dovoljenje za fotografije in videoposnetke uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
      'ios-blocked': {
        title: '»sylva« bi rad dostopal do vaših fotografij',
        message: 'Tako lahko izberete sliko profila ali ekipe. Dostop do fotografij uredite v nastavitvah.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli v nastavitvah',
      },
      android: {
        title: 'Želite dovoliti, da sylva dostopa do fotografij in videoposnetkov v tej napravi?',
        message: 'Tako lahko izberete sliko profila ali ekipe.',
        'dismiss-button': 'Ne dovoli',
        'grant-button': 'Dovoli',
      },
    },
  },
} satisfies Catalogue<typeof english, 'sl'>;
