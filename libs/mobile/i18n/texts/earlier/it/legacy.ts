/** Texts of the oldest screens: no lookup finds them. */

import { family, pairs } from '../../family';
import type { Legacy } from '../../legacy';

/**
 * The gas is part of this text, so whatever uses it must not add "CO₂" again:
 * `{{foodBaseline}}${pounds}\nCibo` becomes "{{foodBaseline}}libbre di CO₂\nCibo". It reaches far
 * beyond `weights`: the yearly unit, the bar chart, the baselines of consumption, housing, food
 * and travel, and the yearly reduction and increase texts all build on it. A change of wording
 * here has to read well at the start of a line, as in "libbre di CO₂ all'anno", as well as
 * straight after a number.
 */
const pounds = 'libbre di CO₂';
/**
 * The keys are the endings that take the place of the star in 'home-title_*', 'goods-title_*' and
 * 'travel-title_*', and the values go into the template as the unit. With kg, the first pattern
 * gives home-title_kg: "{{housingBaseline}}kg CO₂\nCasa". t and tUS are separate keys with the
 * same wording, and both are needed because each forms its own text key. Percent stays out of this
 * map and is written by hand beside each family. The food title is also written by hand, since it
 * has only the lb form here.
 */
const weights = { kg: 'kg CO₂', lb: pounds, t: 't CO₂', tUS: 't CO₂' };

/**
 * Shared by units_customary and language_customary, which sit side by side in the preferences.
 * Their metric counterparts are two separate texts that differ in capitals, so only the customary
 * pair changes together.
 */
const customary = 'Usa consuetudine negli Stati Uniti';
/**
 * Used for both the button that starts the deletion and the title of the alert about it, so that
 * the alert repeats the words of the button. Rewording one without the other means splitting this
 * constant.
 */
const deleteAccount = 'Cancella il mio account';

/**
 * Spread first in the location, background-location and motion groups, so that a key written later
 * in the same group wins. Background-location relies on this: the spread gives
 * 'dismiss-button_android' the text "Negare", the next line turns it into "Respingere", and
 * "permettere" stays for the grant button. Moving the spread below that line would bring "Negare"
 * back. The notifications group does not take these buttons.
 */
const request = { 'dismiss-button_android': 'Negare', 'grant-button_android': 'permettere' };
/**
 * The counterpart of `request` for the blocked state, spread into all four permission groups. Its
 * keys carry "-blocked", so they never collide with those of `request`, and the order of the two
 * spreads does not matter. The order against single keys does: background-location replaces
 * 'dismiss-button-blocked_android' with "Respingere" and must do so after this spread. The iOS
 * entry covers only the dismiss button, and no group adds an iOS grant text.
 */
const requestAgain = {
  'dismiss-button-blocked_android': 'Negare',
  'grant-button-blocked_android': 'Consenti nelle impostazioni',
  'dismiss-button-blocked_ios': 'Non permettere',
};

/**
 * Stands outside INVITATIONS because two habits share it: noMoreStandby and tolvikNoMoreStandby.
 * The first entry uses the shorthand form, so the name of this constant is also the habit's key,
 * and renaming it would rename the text key built from it. It starts in lower case because it
 * continues a sentence after "e ".
 */
const noMoreStandby = 'spegni i tuoi dispositivi invece di lasciarli in standby. Te lo ricorderemo la sera.';
/**
 * Shared by chooseToRefuse and kemChooseToRefuse, so an edit changes the description of both
 * habits. As with the other shorthand entries, the constant's name doubles as the key in
 * INVITATIONS. The text holds two sentences: the first completes the invitation, and the second,
 * with its own capital and full stop, follows without help from the template.
 */
const chooseToRefuse = 'rinuncia alla plastica monouso. Ti daremo idee su cosa usare al suo posto.';
/**
 * Shared by recycling and kemRecycling. The closing full stop belongs to this text, because the
 * templates that take it in add nothing after it; leaving it out would leave the finished
 * description without an end mark.
 */
const recycling = 'separa i rifiuti perché possano essere riciclati. Ricevi consigli su cosa va dove.';

/** What each habit invites to: "Unisciti ad altri 12 e …". */
const INVITATIONS = {
  onlineStreamer:
    'guarda i video in una risoluzione più bassa. Ricevi consigli per risparmiare dati senza perderti nulla.',
  climateSurfer: 'usa un motore di ricerca che rispetta il clima. Ti aiuteremo a configurarlo.',
  paperSaver: 'stampa solo il necessario. Ricevi consigli per un ufficio che consuma meno carta.',
  emailMaster: 'tieni in ordine la posta in arrivo. Ti ricorderemo di eliminare ciò che non ti serve più.',
  dataCleaner: 'elimina i file che non ti servono più. Ti ricorderemo di fare ordine.',
  dataCleaner2:
    'libera il tuo spazio di archiviazione da copie e file obsoleti. Ricevi consigli su dove si accumulano di solito.',
  dataHero: 'condividi un solo documento invece di inviare copie. Ricevi consigli per lavorarci insieme.',
  newsletter: "annulla l'iscrizione alle newsletter che non leggi. Ti ricorderemo di dare un'occhiata.",
  upcycling: 'trasforma le cose vecchie in qualcosa di nuovo.',
  climateLunch: 'prova un pranzo che rispetta il clima!',
  noMoreStandby,
  stairClimber: "prendi le scale invece dell'ascensore.",
  secondHandShopping: 'compra usato invece che nuovo.',
  greenTravel: 'viaggia in treno, in autobus o in bici!',
  greenCommuter: 'scegli un modo di andare al lavoro che rispetta il clima!',
  replaceRedMeat:
    'sostituisci la carne rossa con alimenti migliori per il clima. Ricevi idee per i tuoi prossimi pasti.',
  lightsOff: 'spegni la luce quando esci da una stanza. Te lo ricorderemo quando fa buio.',
  eatingSeasonally: 'mangia frutta e verdura di stagione. Ti diremo che cosa è maturo.',
  chooseToRefuse,
  replaceDairyProduce:
    'sostituisci i latticini con prodotti vegetali. Ricevi suggerimenti su cosa provare per primo.',
  eatMoreOrganic: 'scegli più spesso alimenti biologici. Ricevi consigli per riconoscerli.',
  reduceThePackaging: 'compra prodotti con pochi imballaggi. Ti suggeriremo negozi e prodotti.',
  beWaterAware: 'consuma meno acqua ogni giorno. Ricevi consigli per la cucina, il bagno e il giardino.',
  eatLessMeat: 'mangia meno carne e pesce. Ti suggeriremo piatti buoni anche senza.',
  beEnergyAware: 'consuma meno energia in casa. Ricevi consigli per riscaldare, lavare e cucinare.',
  electricMaster: 'ottieni di più con meno elettricità. Ricevi consigli su come usare i tuoi dispositivi.',
  knowYourLabels:
    'impara che cosa significano i marchi sugli alimenti. Te lo ricorderemo quando fai la spesa.',
  wasteLessFood: 'butta via meno cibo. Ricevi consigli per pianificare, conservare e usare gli avanzi.',
  eatingRegionally: 'compra alimenti della tua regione. Ti suggeriremo dove trovarli.',
  recycling,
  foodOrigin: "scopri da dove viene il tuo cibo. Ti ricorderemo di guardare l'etichetta.",
  compostAtHome: 'composta i rifiuti della cucina. Ricevi consigli su come iniziare, anche senza giardino.',
  eatingPlantBased: 'gusta pasti a base vegetale!',
  zeroWasteHero: "vivi con meno rifiuti. Ricevi un suggerimento dopo l'altro su come farlo.",
  masterTheRadiator: 'riduci la perdita di calore.',
  bikeToWork: 'vai al lavoro in bici!',
  tolvikNoMoreStandby: noMoreStandby,
  kemChooseToRefuse: chooseToRefuse,
  kemRecycling: recycling,
};

/**
 * Takes the invitation text, not the habit's key, and puts it behind the wording for several
 * people. Only `${habit}` is filled in here; the double braces are plain characters to JavaScript
 * and stay in the result as a placeholder. For "riduci la perdita di calore." the result is
 * "Unisciti ad altri <bold>{{userNumber}}</bold> e riduci la perdita di calore." It serves as the
 * second wording given to `pairs`, next to the one with "altro", and is also called directly for
 * masterTheRadiator.
 */
const joinOthers = (habit: string) => `Unisciti ad altri <bold>{{userNumber}}</bold> e ${habit}`;

// prettier-ignore
const MONTHS = {
  1: 'gennaio', 3: 'marzo', 4: 'aprile', 5: 'maggio', 6: 'giugno', 7: 'luglio', 8: 'agosto', 9: 'settembre',
  10: 'ottobre', 11: 'novembre', 12: 'dicembre',
};

/**
 * Order matters wherever a spread and a single key meet, since the later one wins. In the habit
 * selection, `description_masterTheRadiator` follows the `pairs` spread, so that habit gets the
 * "Unisciti ad altri" wording under its plain key instead of the "altro" wording; placed above, it
 * would be overwritten. The footprint changes use keys such as reduction_kg, which complete
 * 'footprint-change-subtitle_*' to footprint-change-subtitle_reduction_kg. They end in ton where
 * `weights` has tUS, so the two maps are not interchangeable. `satisfies Legacy` checks the object
 * but keeps its own narrower type.
 */
export const legacy = {
  profile: {
    'footprint-history': {
      'legend-housing': 'Housing',
      'legend-food': 'Cibo',
      'legend-travel': 'viaggio',
      'legend-shopping': 'shopping',
      'units-lb': `${pounds} all'anno`,
      ...family(MONTHS, 'month-*', (month) => `${month} '{{yearShortCut}}`),
      'bar-chart-units-kg': 'kgCO₂',
      'bar-chart-units-lb': pounds,
    },
    preferences: {
      'language-title': 'Linguaggio',
      language_ja: 'Giapponese (MT)',
      'units-title': 'Unità',
      units_metric: 'Metrico',
      units_customary: customary,
      language_metric: 'metrico',
      language_customary: customary,
      subtitle: 'preferenze',
    },
    'footprint-settings': {
      ...family(weights, 'home-title_*', (unit) => `{{housingBaseline}}${unit}\nCasa`),
      'home-title_percent': '{{housingBaseline}}%\nCasa',
      'food-title_lb': `{{foodBaseline}}${pounds}\nCibo`,
      ...family(weights, 'goods-title_*', (unit) => `{{consumptionBaseline}}${unit}\nMerce`),
      'goods-title_percent': '{{consumptionBaseline}}%\nMerce',
      ...family(weights, 'travel-title_*', (unit) => `{{travelBaseline}}${unit}\nViaggiare`),
      'travel-title_percent': '{{travelBaseline}}\nViaggiare',
      'picker-AF': 'afghanistan',
      'picker-BA': 'BOSNIA ERZEGOVINA',
      'picker-BS': 'Bahamas, The',
      'picker-CG': 'Congo, Rep.',
      'picker-CI': "Costa d'Avorio",
      'picker-LA': 'Lao PDR',
      'picker-80s': 'anni 80',
      'picker-90s': 'anni 90',
      'picker-00s': '00s',
      'picker-10s': '10s',
      'picker-20s': '20s',
      'picker-freestanding': 'Autoportante',
      'picker-NO_CAR': 'No Car',
      'picker-VEGAN': 'vegano',
      'picker-VEGETARIAN': 'vegetariano',
      'picker-PESCETARIAN': 'pescatarian',
    },
    consumption: { 'footprint-baseline-lb': `{{consumption}}${pounds}`, title: 'merce' },
    housing: {
      'habit-progress-5': '(ancora 5 recensioni)',
      'habit-progress-4': '(ancora 4 recensioni)',
      'habit-progress-3': '(ancora 3 recensioni)',
      'habit-progress-2': '(ancora 2 recensioni)',
      'habit-progress-1': '(ancora 1 recensione)',
      'habit-progress-Great': 'Grande',
      'habit-progress-Good': 'buono',
      'habit-progress-Alright': 'Tutto a posto',
      'habit-progress-Uhmm': 'Uhmm',
      'habit-progress-Oops': 'Spiacenti',
      'settings-subtitle': 'impostazioni',
      title: 'Housing',
      'footprint-baseline-lb': `{{housing}}${pounds}`,
    },
    food: {
      'footprint-baseline-lb': `{{food}}${pounds}`,
      title: 'Cibo',
      'settings-title-calories': 'calorie',
    },
    travel: {
      'footprint-baseline-lb': `{{travel}}${pounds}`,
      title: 'viaggio',
      'tracking-label-carPool': 'Car pooling',
    },
    'delete-account': {
      'alert-title': deleteAccount,
      'alert-description':
        'Vuoi davvero cancellare il tuo account? Tutti i tuoi dati verranno rimossi per sempre dal database.',
    },
    header: { 'impact-button': '{{impact}} impronta' },
    'sign-up-button': 'Iscriviti',
    'sign-in-button': 'registrati',
    'reset-password-modal': {
      byline: 'Si prega di inserire un indirizzo email valido.',
      'reset-button': 'Reset',
    },
    'help-button': 'Aiuto',
    'faq-button': 'FAQ',
    'settings-button': 'impostazioni',
    'feedback-button': 'risposta',
    'logout-button': 'Disconnettersi',
    'delete-account-button': deleteAccount,
    'privacy-policy-button': 'POLITICA SULLA RISERVATEZZA',
    'privacy-terms-and-conditions': 'Termini e Condizioni',
    permissions: {
      location: {
        ...request,
        message_ios: 'La tua posizione serve a mostrarti i luoghi vicini a te che rispettano il clima.',
        ...requestAgain,
        'title-blocked_ios': 'Consentire a "sylva" di usare la tua posizione?',
        'message-blocked_ios':
          'Consenti la localizzazione nelle impostazioni per vedere i luoghi vicini a te che rispettano il clima.',
      },
      'background-location': {
        ...request,
        'dismiss-button_android': 'Respingere',
        message_android:
          'L\'app raccoglie dati sulla tua posizione per calcolare l\'impronta di carbonio dei tuoi viaggi, anche quando è chiusa o non in uso. Scegli "Consenti sempre" nel prossimo passaggio.',
        message_ios:
          "La tua posizione in background serve a calcolare automaticamente l'impronta di carbonio dei tuoi viaggi.",
        ...requestAgain,
        'dismiss-button-blocked_android': 'Respingere',
        'message-blocked_android':
          'L\'app ha bisogno della tua posizione per calcolare l\'impronta di carbonio dei tuoi viaggi, anche quando è chiusa o non in uso. Scegli "Consenti sempre" nelle impostazioni.',
        'title-blocked_ios': 'Consentire a "sylva" di usare la tua posizione in background?',
        'message-blocked_ios':
          'Scegli "Sempre" nelle impostazioni per far calcolare automaticamente l\'impronta di carbonio dei tuoi viaggi.',
      },
      motion: {
        ...request,
        ...requestAgain,
        'message-blocked_android':
          'Consenti "Attività fisica" nelle impostazioni per risparmiare batteria mentre i tuoi viaggi vengono rilevati.',
        'title-blocked_ios': 'Consentire a "sylva" di accedere ai dati su movimento e fitness?',
        'message-blocked_ios':
          'Attiva "Movimento e fitness" nelle impostazioni per risparmiare batteria mentre i tuoi viaggi vengono rilevati.',
      },
      notifications: {
        ...requestAgain,
        'message-blocked_android':
          'I promemoria ti aiutano a mantenere le tue abitudini e puoi disattivarli in qualsiasi momento.',
        'title-blocked_ios': '"sylva" vorrebbe inviarti notifiche',
        'message-blocked_ios':
          'Le notifiche possono includere avvisi, suoni e badge sulle icone e puoi consentirle nelle impostazioni.',
      },
    },
    'profile-signup': { 'sign-in-button': 'registrati', 'create-profile-button': 'Crea un profilo' },
    'sign-up-in': {
      'password-label': "Parola d'ordine",
      'confirm-label': 'Confermare',
      'button-sign-in': 'registrati',
      'button-sign-up': 'Iscriviti',
      'top-title-sign-in': 'ACCEDI AL TUO ACCOUNT',
    },
    'footprint-history-screen-title': "Storia dell'impronta",
    'footprint-settings-screen-title': 'Impostazioni impronta',
  },
  journey: {
    'simple-calculator': {
      picker_PESCETARIAN: 'pescetariano',
      'text-input_m2': '{{value}} m²',
      'text-input_ft2': '{{value}} piedi quadrati',
      'text-input_km': '{{value}} km',
      'text-input_perc': '{{value}} %',
      'text-input_usd': '{{value}} $',
      'text-input_none': '{{value}}',
      'country-title': 'Paese',
      'country-subtitle': 'Dove vivi?',
      'home-title': 'Casa',
      'home-subtitle': 'Quanto è grande la tua casa?',
      'travel-title': 'viaggio',
      'travel-subtitle': "Quanta strada fai all'anno in auto e in aereo?",
      'food-title': 'Cibo',
      'food-subtitle': 'Che cosa mangi?',
      'goods-title': 'merce',
      'goods-subtitle': 'Quanto spesso compri qualcosa di nuovo?',
      'calculate-button': 'Calcolare',
      'done-button': 'Fatto',
    },
    'habit-selection': {
      'progress-text_great': 'Stai andando alla grande 😄',
      'progress-text_well': 'Stai andando bene 😄',
      'progress-text_alright': 'Te la stai cavando 🙂',
      'progress-text_hmm': 'Hmm, puoi fare di più 😉',
      'progress-text_oops': 'Ops, puoi fare di meglio 😅',
      'progress-text_more_reviews': 'Servono altre {{reviewsNeeded}} recensioni',
      ...pairs(
        INVITATIONS,
        'description_*',
        (habit) => `Unisciti a <bold>{{userNumber}}</bold> altro e ${habit}`,
        joinOthers,
      ),
      description_masterTheRadiator: joinOthers(INVITATIONS.masterTheRadiator),
      'reviews-logged-subtitle':
        "<bold>{{habitReviews, number}}</bold><br />revisione dell'abitudine registrata",
      'reviews-logged-subtitle_plural':
        '<bold>{{habitReviews}}</bold><br />recensioni di abitudini registrate',
      ...family(
        {
          reduction_kg: "kg di riduzione dell'impronta di CO₂ all'anno",
          reduction_lb: `${pounds} di riduzione dell'impronta all'anno`,
          reduction_t: "t CO₂ riduzione dell'impronta annua",
          reduction_ton: "t CO₂ riduzione dell'impronta annua",
          increase_kg: "kg di aumento dell'impronta di CO₂ all'anno",
          increase_lb: `${pounds} di aumento dell'impronta all'anno`,
          increase_t: "t CO₂ aumento annuo dell'impronta",
          increase_ton: "t CO₂ aumento annuo dell'impronta",
        },
        'footprint-change-subtitle_*',
        (change) => `<bold>{{footprintValue, number}}</bold><br />${change}`,
      ),
      'learn-more-button': 'Per saperne di più',
      'select-habit-button': 'Seleziona abitudine',
      'reviews-needed-button': 'Rivedi ora',
      'top-title': 'Abitudini',
      'select-habits-title': "Seleziona un'abitudine",
      'first-habit-title': 'Seleziona la tua prima abitudine',
      'habit-selected-title': 'Abitudine selezionata',
      'all-set-title': 'Sei pronto!',
    },
  },
} satisfies Legacy;
