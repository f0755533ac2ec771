/*
 * Collects Italian wording that is not tied to one feature: general errors, names for controls,
 * date patterns and permission dialogs. The permission texts are arranged first by what is being
 * requested, then by platform and state, and each dialog has the same four parts: title, message,
 * dismiss button and grant button. The dates group differs from the rest, since its values are
 * patterns for a date formatter and not words to display. Structure is checked against the English
 * text when compiling.
 */
import type { Catalogue } from '../catalogue';
import type { common as english } from '../en/common';

/**
 * The dates values are dayjs tokens, so leave the letters untranslated; the locale supplies the
 * month names. For 5 March 2024, day gives "5 marzo", short-day "5 mar" and figures "05/03/24". In
 * the planting strings count both selects the form and is printed: 1 reads "1 albero piantato", 3
 * reads "3 alberi piantati". The blocked dialogs direct the user to the settings, whereas the
 * plain android ones for camera and photos grant access directly and so do not mention settings.
 * The 5 seconds in step-back and step-forward are fixed text and must match the jump the player
 * makes.
 */
export const common = {
  errors: {
    unhandled: 'Oops! Qualcosa è andato storto.',
    'no-internet': 'Spiacenti, la tua connessione Internet sembra inattiva. Provare a riconnettersi?',
    'try-again': 'Riprova',
  },
  controls: {
    back: 'Indietro',
    next: 'Avanti',
    close: 'Chiudi',
    open: 'Apri',
    loading: 'Caricamento',
    explain: 'Che cosa significa?',
    'change-picture': 'Cambia la foto',
    'your-name': 'Il tuo nome',
    'about-you': 'Qualcosa su di te',
    play: 'Riproduci',
    pause: 'Pausa',
    'step-back': 'Indietro di 5 secondi',
    'step-forward': 'Avanti di 5 secondi',
    sound: 'Audio',
    'video-controls': 'Mostra o nascondi i comandi del video',
    seedlings: 'Piantine',
    progress: 'Progresso',
    'streak-day': '{{day}}, parte della tua serie',
    map: 'Mappa',
    planting_one: '{{count}} albero piantato, {{date}}, {{project}}',
    planting_other: '{{count}} alberi piantati, {{date}}, {{project}}',
  },
  dates: { day: 'D MMMM', 'short-day': 'D MMM', 'whole-day': 'D MMMM YYYY', figures: 'DD/MM/YY' },
  'image-picker': { 'toolbar-title': 'Ritaglia la foto', choose: 'Salva' },
  permissions: {
    notifications: {
      'android-blocked': {
        title: 'Consentire a sylva di inviarti notifiche?',
        message:
          'Ricevi stimoli che ti guidano verso un cambiamento positivo. Configura le notifiche nelle impostazioni.',
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle impostazioni',
      },
      'ios-blocked': {
        title: '"sylva" vorrebbe inviarti notifiche',
        message:
          'Ricevi stimoli che ti guidano verso un cambiamento positivo. Configura le notifiche nelle Impostazioni.',
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle Impostazioni',
      },
    },
    camera: {
      'android-blocked': {
        title: 'Consentire a sylva di scattare foto e registrare video?',
        message:
          "Così puoi fare acquisti scansionando la carta di credito. Configura l'accesso alla fotocamera nelle impostazioni.",
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle impostazioni',
      },
      'ios-blocked': {
        title: '"sylva" vorrebbe accedere alla fotocamera',
        message:
          "Così puoi fare acquisti scansionando la carta di credito. Configura l'accesso alla telecamera nelle Impostazioni.",
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle Impostazioni',
      },
      android: {
        title: 'Consentire a sylva di scattare foto e registrare video?',
        message: 'Così puoi fare acquisti inquadrando la carta di credito con la fotocamera.',
        'dismiss-button': 'Non consentire',
        'grant-button': 'Permettere',
      },
    },
    photos: {
      'android-blocked': {
        title: 'Consentire a sylva di accedere a foto e video su questo dispositivo?',
        message:
          "Così puoi scegliere una foto per il tuo profilo o la tua squadra. Configura l'accesso a foto e video nelle impostazioni.",
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle impostazioni',
      },
      'ios-blocked': {
        title: '"sylva" vorrebbe accedere alle tue foto',
        message:
          "Così puoi scegliere una foto per il tuo profilo o la tua squadra. Configura l'accesso alle foto nelle Impostazioni.",
        'dismiss-button': 'Non consentire',
        'grant-button': 'Consenti nelle Impostazioni',
      },
      android: {
        title: 'Consentire a sylva di accedere a foto e video su questo dispositivo?',
        message: 'Così puoi scegliere una foto per il tuo profilo o la tua squadra.',
        'dismiss-button': 'Non consentire',
        'grant-button': 'Permettere',
      },
    },
  },
} satisfies Catalogue<typeof english, 'it'>;
