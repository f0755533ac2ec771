/** Texts of the oldest screens: no lookup finds them. */

import { family, pairs } from '../../family';
import type { Legacy } from '../../legacy';
import { pick } from '../../pick';

/**
 * Bare symbols, because the title templates add " CO₂" themselves: kg gives home-title_kg as
 * "{{housingBaseline}}kg CO₂\nHuis". Putting the gas in here would print it twice. Home, food and
 * goods use the map as it is, with "lbs". The travel titles use a copy, `{ ...UNITS, lb: 'lb' }`,
 * in which the later lb replaces the spread one; this map itself stays unchanged. Percent is
 * written by hand for each title, since it must not get the gas.
 */
const UNITS = { kg: 'kg', t: 't', lb: 'lbs', tUS: 't' };
/**
 * Separate from UNITS because the footprint change keys end in ton rather than tUS, and pounds
 * read "lb" here. Two families use it, one for the reduction and one for the increase, so a new
 * entry adds a text to both. The ton entry completes the first pattern to
 * footprint-change-subtitle_reduction_ton, with the text "<bold>{{footprintValue,
 * number}}</bold><br />t CO₂ jaarlijkse vermindering van je voetafdruk".
 */
const CHANGE_UNITS = { kg: 'kg', lb: 'lb', t: 't', ton: 't' };

/**
 * Title for Android both at the first request and in the blocked state. The blocked iOS title has
 * its own wording, with the app's name in quotes, and does not follow a change made here.
 */
const locationTitle = 'Toestaan dat sylva de locatie van dit apparaat gebruikt?';
/**
 * Explains the location request on Android and iOS alike, so it must not mention a button or
 * setting that exists on only one of them.
 */
const places = 'Zo ziet u klimaatvriendelijke plekken in de buurt.';
/**
 * Shared by the two Android titles for background location. The messages below them are not
 * shared: the blocked ones first tell the user which choice to make in the settings, and that
 * choice is named differently on the two platforms, "Altijd toestaan" and "Altijd".
 */
const backgroundTitle = 'Toestaan dat sylva uw locatie op de achtergrond gebruikt?';
/**
 * Shared by the plain and the blocked Android title for motion. The blocked iOS title names
 * movement and fitness instead, matching the setting its message points to.
 */
const motionTitle = 'Sylva toegang geven tot uw lichamelijke activiteit?';
/**
 * Reason given for the motion request on both platforms. The blocked messages give the same reason
 * but build it into a sentence about the settings, so they are separate texts and need the same
 * edit by hand when the reason changes.
 */
const battery = 'Dit spaart de batterij terwijl uw ritten worden bijgehouden.';

/**
 * Shared by noMoreStandby and tolvikNoMoreStandby. The shorthand entry in INVITATIONS takes its
 * key from this constant's name, so a rename here also changes a text key. It opens in lower case
 * because it follows "en " in the finished sentence.
 */
const noMoreStandby =
  'zet je apparaten uit in plaats van ze op stand-by te laten staan. We herinneren je er ’s avonds aan.';
/**
 * Shared by chooseToRefuse and kemChooseToRefuse. Both get the "anderen" wording throughout, as
 * neither is among the habits that are overwritten after the `pairs` spread.
 */
const chooseToRefuse = 'zeg nee tegen wegwerpplastic. We geven je ideeën voor alternatieven.';
/**
 * Shared by recycling and kemRecycling. Both keys are also named in the `pick` call further down,
 * so this text goes through two templates: first `joinOthers`, then the one with "other", which
 * replaces the plain description of both habits.
 */
const recycling = 'scheid je afval, zodat het gerecycled kan worden. Krijg tips over wat waar hoort.';

/**
 * The keys complete 'description_*', so they have to match the habit names that `Legacy` expects;
 * bikeToWork leads to description_bikeToWork. The values are the second half of a sentence: they
 * begin in lower case and bring their own full stop or exclamation mark. The map is read twice,
 * once whole by `pairs` and once through `pick` for four habits, and the second reading finds them
 * by name. Renaming one of those four therefore means changing the `pick` call as well.
 */
const INVITATIONS = {
  onlineStreamer: 'stream in een lagere resolutie. Krijg tips om data te besparen zonder iets te missen.',
  climateSurfer: 'gebruik een klimaatvriendelijke zoekmachine. We helpen je om hem in te stellen.',
  paperSaver: 'print niet wat je op het scherm kunt lezen. Krijg tips voor een kantoor met minder papier.',
  emailMaster:
    'houd je inbox opgeruimd. We herinneren je eraan om te verwijderen wat je niet meer nodig hebt.',
  dataCleaner: 'verwijder bestanden die je niet meer nodig hebt. We herinneren je eraan om op te ruimen.',
  dataCleaner2:
    'houd je opslag vrij van kopieën en verouderde bestanden. Krijg tips over waar ze zich meestal ophopen.',
  dataHero: 'deel één document in plaats van kopieën te sturen. Krijg tips om er samen aan te werken.',
  newsletter: 'meld je af voor nieuwsbrieven die je niet leest. We herinneren je eraan om ze na te lopen.',
  upcycling: 'maak van oude spullen iets nieuws.',
  climateLunch: 'probeer een klimaatvriendelijke lunch!',
  noMoreStandby,
  stairClimber: 'neem de trap in plaats van de lift.',
  secondHandShopping: 'koop tweedehands in plaats van nieuw.',
  greenTravel: 'reis met de trein, de bus of de fiets!',
  greenCommuter: 'ga op een klimaatvriendelijke manier naar je werk!',
  replaceRedMeat:
    'vervang rood vlees door eten dat beter is voor het klimaat. Krijg ideeën voor je volgende maaltijden.',
  lightsOff: 'doe het licht uit als je een kamer verlaat. We herinneren je eraan als het donker wordt.',
  eatingSeasonally: 'eet groente en fruit van het seizoen. We vertellen je wat er rijp is.',
  chooseToRefuse,
  replaceDairyProduce:
    'vervang zuivel door plantaardige producten. Krijg suggesties voor wat je het eerst kunt proberen.',
  eatMoreOrganic: 'kies vaker voor biologisch eten. Krijg tips om het te herkennen.',
  reduceThePackaging: 'koop producten met weinig verpakking. We noemen je winkels en producten.',
  beWaterAware: 'gebruik elke dag minder water. Krijg tips voor de keuken, de badkamer en de tuin.',
  eatLessMeat: 'eet minder vlees en vis. We noemen je maaltijden die ook zonder lekker zijn.',
  beEnergyAware: 'gebruik thuis minder energie. Krijg tips voor verwarmen, wassen en koken.',
  electricMaster: 'doe meer met minder stroom. Krijg tips voor het gebruik van je apparaten.',
  knowYourLabels:
    'leer wat de keurmerken op je eten betekenen. We herinneren je eraan als je boodschappen gaat doen.',
  wasteLessFood: 'gooi minder eten weg. Krijg tips om te plannen, te bewaren en restjes op te maken.',
  eatingRegionally: 'koop eten uit je eigen streek. We vertellen je waar je het kunt vinden.',
  recycling,
  foodOrigin: 'ontdek waar je eten vandaan komt. We herinneren je eraan om op het etiket te kijken.',
  compostAtHome: 'composteer je keukenafval. Krijg tips om te beginnen, ook zonder tuin.',
  eatingPlantBased: 'geniet van plantaardige maaltijden!',
  zeroWasteHero: 'leef met minder afval. Krijg de ene suggestie na de andere om dat te bereiken.',
  masterTheRadiator: 'beperk het warmteverlies.',
  bikeToWork: 'pak de fiets naar je werk!',
  tolvikNoMoreStandby: noMoreStandby,
  kemChooseToRefuse: chooseToRefuse,
  kemRecycling: recycling,
};

/**
 * Given to `pairs` twice, so both number forms of a description get the same wording, unlike a
 * language that passes two different functions. `{{userNumber}}` stays in the text as a
 * placeholder, while `${habit}` is replaced at once: "neem de trap in plaats van de lift." becomes
 * "Sluit je aan bij <bold>{{userNumber}}</bold> anderen en neem de trap in plaats van de lift."
 */
const joinOthers = (habit: string) => `Sluit je aan bij <bold>{{userNumber}}</bold> anderen en ${habit}`;

/**
 * In the habit selection the `family` spread must stay below `pairs`, because both produce plain
 * description keys and the later one wins. For bikeToWork, `pairs` first gives "… anderen en pak
 * de fiets naar je werk!", then `family` replaces it with "… other en pak de fiets naar je werk!";
 * swapping the two would undo this for all four picked habits. The months are written out because
 * some use a curly apostrophe and others a straight one. The permission texts address the user as
 * "u", while the calculator and the habits use "je", so wording cannot simply be moved between
 * them.
 */
export const legacy = {
  profile: {
    'footprint-history': {
      'legend-shopping': 'Winkelen',
      'units-lb': 'lb CO₂ per jaar',
      'month-1': 'januari ’{{yearShortCut}}',
      'month-2': "februari '{{yearShortCut}}",
      'month-3': 'maart ’{{yearShortCut}}',
      'month-4': "april '{{yearShortCut}}",
      'month-5': 'mei ’{{yearShortCut}}',
      'month-6': "juni '{{yearShortCut}}",
      'month-7': 'juli ’{{yearShortCut}}',
      'month-8': "augustus '{{yearShortCut}}",
      'month-9': "september '{{yearShortCut}}",
      'month-10': "oktober '{{yearShortCut}}",
      'month-11': "november '{{yearShortCut}}",
      'month-12': "december '{{yearShortCut}}",
    },
    preferences: { language_ja: 'Japans (MT)', units_metric: 'Metrisch', units_customary: 'Amerikaans' },
    'footprint-settings': {
      ...family(UNITS, 'home-title_*', (unit) => `{{housingBaseline}}${unit} CO₂\nHuis`),
      'home-title_percent': '{{housingBaseline}}%\nHuis',
      ...family(UNITS, 'food-title_*', (unit) => `{{foodBaseline}}${unit} CO₂\nVoedsel`),
      'food-title_percent': '{{foodBaseline}}%\nVoedsel',
      ...family(UNITS, 'goods-title_*', (unit) => `{{consumptionBaseline}}${unit} CO₂\nGoederen`),
      'goods-title_percent': '{{consumptionBaseline}}%\nGoederen',
      ...family({ ...UNITS, lb: 'lb' }, 'travel-title_*', (unit) => `{{travelBaseline}}${unit} CO₂\nReis`),
      'travel-title_percent': '{{travelBaseline}}\nReis',
      'picker-10s': 'jaren 10',
      'picker-SMALL_SIZED_VEHICLE': 'Gas, Klein',
      'picker-MEDIUM_SIZED_VEHICLE': 'Gas, Medium',
      'picker-LARGE_SIZED_VEHICLE': 'Gas, Groot',
      'picker-VEGAN': 'Vegan',
      'picker-PESCETARIAN': 'Pescatarian',
    },
    consumption: { 'footprint-baseline-lb': '{{consumption}}lbs CO₂' },
    housing: { 'habit-progress-Oops': 'Oops', 'footprint-baseline-lb': '{{housing}}lb CO₂' },
    food: { 'footprint-baseline-lb': '{{food}}lb CO₂' },
    travel: { 'footprint-baseline-lb': '{{travel}}lbs CO₂' },
    'reset-password-modal': { 'reset-button': 'Reset' },
    'help-button': 'Hulp',
    'faq-button': 'FAQ',
    'settings-button': 'Instellingen',
    'feedback-button': 'Reactie geven',
    'logout-button': 'Uitloggen',
    'delete-account-button': 'Mijn account verwijderen',
    'privacy-policy-button': 'Privacybeleid',
    'privacy-terms-and-conditions': 'Algemene voorwaarden',
    permissions: {
      location: {
        title_android: locationTitle,
        message_android: places,
        message_ios: places,
        'title-blocked_android': locationTitle,
        'title-blocked_ios': "Toestaan dat 'sylva' uw locatie gebruikt?",
      },
      'background-location': {
        title_android: backgroundTitle,
        message_android:
          'Zo berekent de app de voetafdruk van uw reizen, ook als hij gesloten is of niet wordt gebruikt.',
        message_ios: 'Zo merkt de app hoe u reist en berekent hij de voetafdruk van uw reizen.',
        'title-blocked_android': backgroundTitle,
        'message-blocked_android':
          'Kies “Altijd toestaan” in de instellingen. Dan berekent de app de voetafdruk van uw reizen, ook als hij gesloten is of niet wordt gebruikt.',
        'title-blocked_ios': "Toestaan dat 'sylva' uw locatie op de achtergrond gebruikt?",
        'message-blocked_ios':
          'Kies “Altijd” in de instellingen. Dan berekent de app de voetafdruk van uw reizen vanzelf.',
      },
      motion: {
        title_android: motionTitle,
        message_android: battery,
        message_ios: battery,
        'title-blocked_android': motionTitle,
        'message-blocked_android':
          'Sta “Lichamelijke activiteit” toe in de instellingen om de batterij te sparen terwijl uw ritten worden bijgehouden.',
        'title-blocked_ios': "Toestaan dat 'sylva' uw bewegings- en fitnessactiviteit gebruikt?",
        'message-blocked_ios':
          'Zet “Beweging en fitness” aan in de instellingen om de batterij te sparen terwijl uw ritten worden bijgehouden.',
      },
      notifications: {
        'title-blocked_android': 'sylva wil u graag meldingen sturen',
        'message-blocked_android':
          'Herinneringen helpen u om uw gewoontes vol te houden. U kunt ze toestaan in de instellingen en altijd van gedachten veranderen.',
        'title-blocked_ios': '"sylva" wil u graag meldingen sturen',
        'message-blocked_ios':
          'Meldingen kunnen bestaan uit berichten, geluiden en badges op het symbool. U kunt ze toestaan in de instellingen.',
      },
      camera: {
        message_ios:
          'sylva gebruikt de camera om uw profielfoto te maken en om uw creditcard te scannen als u zaailingen koopt.',
      },
      'photo-library': {
        message_ios:
          'sylva gebruikt uw foto’s om u een profielfoto te laten kiezen en om de foto’s te bewaren die u in de app maakt.',
      },
    },
  },
  journey: {
    'simple-calculator': {
      picker_PESCETARIAN: 'Pescetarisch',
      'text-input_m2': '{{value}} m²',
      'text-input_ft2': '{{value}} vierkante voet',
      'text-input_km': '{{value}} km',
      'text-input_perc': '{{value}} %',
      'text-input_usd': '{{value}} $',
      'text-input_none': '{{value}}',
      'country-title': 'Land',
      'country-subtitle': 'Waar woon je?',
      'home-title': 'Thuis',
      'home-subtitle': 'Hoe groot is je woning?',
      'travel-title': 'Reizen',
      'travel-subtitle': 'Hoe ver reis je per jaar met de auto en het vliegtuig?',
      'food-title': 'Voeding',
      'food-subtitle': 'Wat eet je?',
      'goods-title': 'Goederen',
      'goods-subtitle': 'Hoe vaak koop je iets nieuws?',
      'calculate-button': 'Berekenen',
      'done-button': 'Klaar',
    },
    'habit-selection': {
      'progress-text_great': 'Je doet het geweldig 😄',
      'progress-text_well': 'Je doet het goed 😄',
      'progress-text_alright': 'Je doet het redelijk 🙂',
      'progress-text_hmm': 'Hmm, er zit meer in 😉',
      'progress-text_oops': 'Oeps, dat kan beter 😅',
      'progress-text_more_reviews': 'Nog {{reviewsNeeded}} beoordelingen nodig',
      ...pairs(INVITATIONS, 'description_*', joinOthers, joinOthers),
      ...family(
        pick(INVITATIONS, 'secondHandShopping', 'bikeToWork', 'recycling', 'kemRecycling'),
        'description_*',
        (habit) => `Sluit je aan bij <bold>{{userNumber}}</bold> other en ${habit}`,
      ),
      'reviews-logged-subtitle': '<bold>{{habitReviews, number}}</bold><br />gewoontebeoordeling vastgelegd',
      'reviews-logged-subtitle_plural': '<bold>{{habitReviews}}</bold><br />gewoontebeoordelingen vastgelegd',
      ...family(
        CHANGE_UNITS,
        'footprint-change-subtitle_reduction_*',
        (unit) =>
          `<bold>{{footprintValue, number}}</bold><br />${unit} CO₂ jaarlijkse vermindering van je voetafdruk`,
      ),
      ...family(
        CHANGE_UNITS,
        'footprint-change-subtitle_increase_*',
        (unit) =>
          `<bold>{{footprintValue, number}}</bold><br />${unit} CO₂ jaarlijkse toename van je voetafdruk`,
      ),
      'learn-more-button': 'Meer informatie',
      'select-habit-button': 'Gewoonte kiezen',
      'reviews-needed-button': 'Nu beoordelen',
      'top-title': 'Gewoontes',
      'select-habits-title': 'Kies een gewoonte',
      'first-habit-title': 'Kies je eerste gewoonte',
      'habit-selected-title': 'Gewoonte gekozen',
      'all-set-title': 'Je bent er klaar voor!',
    },
  },
} satisfies Legacy;
