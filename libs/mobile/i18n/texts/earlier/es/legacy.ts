/** Texts of the oldest screens: no lookup finds them. */

import { family, pairs } from '../../family';
import type { Legacy } from '../../legacy';

// prettier-ignore
const COUNTRIES = {
  BN: 'Brunei Darussalam', BS: 'Bahamas, Las', CD: 'Congo, Rep. Dem. del', CG: 'Congo, Rep. del',
  CI: 'Costa de Marfil', EG: 'Egipto, Rep. Árabe de', FM: 'Micronesia, Estados Fed. de',
  HK: 'RAE de Hong Kong, China', IR: 'Irán, Rep. Islámica del', KG: 'República Kirguisa',
  KP: 'Corea, Rep. Pop. Dem. de', KR: 'Corea, Rep. de', LA: 'República Democrática Popular Lao',
  MO: 'RAE de Macao, China', RU: 'Federación de Rusia', SK: 'República Eslovaca', SY: 'República Árabe Siria',
  VE: 'Venezuela, RB', VI: 'Islas Vírgenes de EE.\u00A0UU.', YE: 'Yemen, Rep.',
};

/**
 * Each key is a unit code that takes the place of the star in a key pattern, and each value is the
 * label the user reads. The codes t and tUS share one label, so travel-title_t and
 * travel-title_tUS hold the same text, "{{travelBaseline}}", a no-break space, then "t de CO₂" and
 * "Viaje" on a second line. The travel titles and the housing and food baselines use this table
 * directly. A code added here also reaches the groups built from UNITS_WITH_POUNDS.
 */
const UNITS = { kg: 'kg', t: 't', lb: 'lb', tUS: 't' };
/**
 * The spread has to come first: the later lb replaces the copied one, while kg, t and tUS stay as
 * they are. With the order reversed, 'lb' would win again. The home titles and the travel
 * baselines use this table, so home-title_lb reads "{{housingBaseline}} libras de CO₂", whereas
 * travel-title_lb, built from UNITS, keeps "lb".
 */
const UNITS_WITH_POUNDS = { ...UNITS, lb: 'libras' };

/**
 * Shared by units_customary and language_customary, so an edit changes both labels. The no-break
 * space keeps the two halves of the abbreviation "EE. UU." on the same line when the label wraps.
 */
const customary = 'Tradicional de EE.\u00A0UU.';
/**
 * Serves both as the label of delete-account-button and as the title of the alert in
 * delete-account, so the question the user sees repeats the words of the button.
 */
const deleteAccount = 'Borrar mi cuenta';

/**
 * Used for title_android and title-blocked_android, so Android asks the same question whether or
 * not the permission is blocked. The blocked iOS title is written out separately, because it puts
 * the app name in quotation marks and words the question differently.
 */
const locationTitle = '¿Permites que sylva acceda a la ubicación de este dispositivo?';
/**
 * Fills the same two Android keys as locationTitle, but under background-location. The words "en
 * segundo plano" are what tell the two questions apart, so they must survive any shortening.
 */
const backgroundTitle = '¿Permites que sylva acceda a tu ubicación en segundo plano?';
/**
 * The Android title for motion, blocked or not. On iOS the blocked title speaks of movement and
 * fitness data instead, matching the setting "Movimiento y estado físico" that its message asks
 * the user to turn on.
 */
const motionTitle = '¿Permites que sylva acceda a tu actividad física?';
const whyInBackground =
  'La app recoge datos de ubicación para calcular la huella de tus viajes, también cuando está cerrada o no se usa.';

/**
 * Spread into location, background-location and motion, but not into notifications, which has no
 * text for the unblocked state. Its key differs from the blocked dismiss keys, so the two spreads
 * can stand in one object without overwriting each other.
 */
const dismiss = { 'dismiss-button_android': 'Rechazar' };
/**
 * Button labels for a permission that has to be granted in the system settings, spread into all
 * four permission groups. The spread comes last in each group, so a button key written above it
 * with the same name would be overwritten; an exception for one group belongs after the spread.
 * The iOS label capitalises "Configuración" as the name of an app, the Android label does not.
 */
const blocked = {
  'dismiss-button-blocked_android': 'Rechazar',
  'grant-button-blocked_android': 'Permitir en la configuración',
  'dismiss-button-blocked_ios': 'Rechazar',
  'grant-button-blocked_ios': 'Permitir en la Configuración',
};

/**
 * Declared ahead of INVITATIONS because two of its entries, noMoreStandby and tolvikNoMoreStandby,
 * need the same text, and an object literal cannot read its own properties while it is being
 * built. Editing it here keeps both habits in step.
 */
const noMoreStandby = 'apaga tus aparatos en lugar de dejarlos en espera. Te lo recordaremos por la noche.';
/**
 * Shared by chooseToRefuse and kemChooseToRefuse. Like the other fragments it starts in lower
 * case, since it continues a sentence: "Únete a otros 12 y di no al plástico de un solo uso."
 */
const chooseToRefuse = 'di no al plástico de un solo uso. Te daremos ideas para sustituirlo.';
/**
 * Shared by recycling and kemRecycling. To give one of the two habits its own words, replace its
 * entry in INVITATIONS rather than this constant, which would change both.
 */
const recycling =
  'separa tus residuos para que se puedan reciclar. Recibe consejos sobre qué va en cada contenedor.';

/**
 * Sentence endings that pairs puts after "Únete a otro <bold>{{userNumber}}</bold> y" for the
 * singular and "Únete a otros …" for the plural. A fragment must be an informal command in lower
 * case with its own final punctuation. It must also not begin with an "i" sound, because Spanish
 * then turns "y" into "e"; that is why climateLunch, with "intenta", is written out in full below.
 * For stairClimber and 12 users the plural reads "Únete a otros 12 y sube por las escaleras en
 * lugar de usar el ascensor."
 */
const INVITATIONS = {
  onlineStreamer:
    'mira vídeos en una resolución más baja. Recibe consejos para ahorrar datos sin perderte nada.',
  climateSurfer: 'usa un buscador respetuoso con el clima. Te ayudaremos a configurarlo.',
  paperSaver:
    'deja de imprimir lo que puedes leer en pantalla. Recibe consejos para una oficina con menos papel.',
  emailMaster: 'mantén ordenada tu bandeja de entrada. Te recordaremos que borres lo que ya no necesitas.',
  dataCleaner: 'borra los archivos que ya no necesitas. Te recordaremos que hagas limpieza.',
  dataCleaner2:
    'mantén tu almacenamiento libre de copias y archivos obsoletos. Recibe consejos sobre dónde suelen acumularse.',
  dataHero:
    'comparte un solo documento en lugar de enviar copias. Recibe consejos para trabajar juntos en él.',
  newsletter: 'date de baja de los boletines que no lees. Te recordaremos que los repases.',
  upcycling: 'convierte cosas viejas en algo nuevo.',
  noMoreStandby,
  stairClimber: 'sube por las escaleras en lugar de usar el ascensor.',
  secondHandShopping: 'compra cosas de segunda mano en lugar de nuevas.',
  greenTravel: 'viaja en tren, en autobús o en bicicleta.',
  greenCommuter: 've al trabajo de forma respetuosa con el clima.',
  replaceRedMeat:
    'sustituye la carne roja por alimentos mejores para el clima. Recibe ideas para tus próximas comidas.',
  lightsOff: 'apaga la luz al salir de una habitación. Te lo recordaremos cuando oscurezca.',
  eatingSeasonally: 'come fruta y verdura de temporada. Te diremos qué hay en cada momento.',
  chooseToRefuse,
  replaceDairyProduce:
    'sustituye los lácteos por productos vegetales. Recibe sugerencias sobre qué probar primero.',
  eatMoreOrganic: 'elige más a menudo alimentos ecológicos. Recibe consejos para reconocerlos.',
  reduceThePackaging: 'compra productos con poco embalaje. Te sugeriremos tiendas y productos.',
  beWaterAware: 'gasta menos agua cada día. Recibe consejos para la cocina, el baño y el jardín.',
  eatLessMeat: 'come menos carne y pescado. Te sugeriremos platos que están ricos sin ellos.',
  beEnergyAware: 'gasta menos energía en casa. Recibe consejos para la calefacción, la colada y la cocina.',
  electricMaster: 'haz más con menos electricidad. Recibe consejos para usar tus aparatos.',
  knowYourLabels:
    'aprende qué significan las etiquetas de tus alimentos. Te lo recordaremos cuando vayas a la compra.',
  wasteLessFood: 'tira menos comida. Recibe consejos para planificar, conservar y aprovechar las sobras.',
  eatingRegionally: 'compra alimentos de tu región. Te sugeriremos dónde encontrarlos.',
  recycling,
  foodOrigin: 'descubre de dónde viene tu comida. Te recordaremos que mires la etiqueta.',
  compostAtHome: 'haz compost con los restos de la cocina. Recibe consejos para empezar, también sin jardín.',
  eatingPlantBased: 'disfruta de platos vegetales.',
  zeroWasteHero: 'vive con menos residuos. Recibe una sugerencia tras otra para conseguirlo.',
  tolvikNoMoreStandby: noMoreStandby,
  kemChooseToRefuse: chooseToRefuse,
  kemRecycling: recycling,
};

/**
 * A whole sentence rather than a fragment: it addresses the user formally with "Únase" and sets
 * the number before "otros", which the templates given to pairs cannot produce. The singular and
 * plural keys both take it, so the wording does not vary with the count.
 */
const masterTheRadiator = 'Únase a <bold>{{userNumber}}</bold> otros y reduzca la pérdida de calor.';

/**
 * Builds a footprint subtitle: the bold figure, a line break, a no-break space, then the text.
 * Only the text is inserted here; the double braces are plain characters in a template literal and
 * remain as a placeholder to be filled when the text is shown. So change('t reducción anual de la
 * huella de CO₂') gives the figure on one line and that phrase below it. Callers pass the unit as
 * part of the text.
 */
const change = (text: string) => `<bold>{{footprintValue, number}}</bold><br />\u00A0${text}`;

/**
 * Searching for a full key such as home-title_kg or picker-VE finds nothing here, because family
 * and pairs assemble such keys from a table and a star pattern. Groups whose wording varies by
 * unit, like goods-title, are written out instead. The subtitles for reductions and increases each
 * need two calls, since kg and lb are phrased differently from t and ton; the codes do not
 * overlap, so neither spread replaces the other. With satisfies, the object is checked against
 * Legacy yet keeps its own precise type, but TypeScript's check for unknown keys does not cover
 * keys that arrive through a spread.
 */
export const legacy = {
  profile: {
    'footprint-history': {
      'legend-housing': 'Inicio',
      'legend-shopping': 'Compras',
      'data-unavailable-title': 'Datos no disponibles',
    },
    preferences: {
      language_ja: 'Japonés (MT)',
      units_metric: 'Métrico',
      units_customary: customary,
      language_customary: customary,
      caption:
        'Controla cómo funciona la app y deja que los toques de sylva te ayuden a alcanzar tus objetivos de hábito.',
    },
    'footprint-settings': {
      'picker-not-set': '(no establecido)',
      ...family(UNITS_WITH_POUNDS, 'home-title_*', (unit) => `{{housingBaseline}} ${unit} de CO₂\nInicio`),
      'home-title_percent': '{{housingBaseline}} %\nInicio',
      'food-title_kg': '{{foodBaseline}}\u00A0kg de CO₂\nComida',
      'food-title_t': '{{foodBaseline}}\u00A0t de CO₂\nComida',
      'food-title_lb': '{{foodBaseline}}\u00A0libras de CO₂\nComida',
      'food-title_percent': '{{foodBaseline}}\u00A0%\nComida',
      'goods-title_kg': '{{consumptionBaseline}} kg de CO₂\nBienes',
      'goods-title_t': '{{consumptionBaseline}} t de CO₂\nBienes ',
      'goods-title_lb': '{{consumptionBaseline}} libras de CO₂\nBienes',
      'goods-title_tUS': '{{consumptionBaseline}}\u00A0t de CO₂\nBienes de consumo',
      'goods-title_percent': '{{consumptionBaseline}} %\nBienes',
      ...family(UNITS, 'travel-title_*', (unit) => `{{travelBaseline}}\u00A0${unit} de CO₂\nViaje`),
      ...family(COUNTRIES, 'picker-*', (name) => name),
      'picker-pre1980': 'antes de 1980',
      'picker-80s': '80s',
      'picker-90s': '90s',
      'picker-00s': '00s',
      'picker-10s': '10s',
      'picker-20s': '20s',
      'picker-freestanding': 'Independiente',
      'picker-GAS_MICRO_COMBINED_HEAT_AND_POWER': 'Microcogeneración a gas',
      'picker-GAS_ABSORPTION_HEAT_PUMP': 'Bomba de absorción a gas',
      'picker-BIOSOURCED_GASES': 'Biogases',
      'picker-GEOTHERMAL': 'Bomba de calor de tierra/aire',
      'picker-SOLAR_THERMAL': 'Solar térmica',
      'picker-ELECTRIC_VEHICLE_CHARGING_ON_GRID': 'Eléctrico, carga con conexión a la red',
      'picker-ELECTRIC_VEHICLE_CHARGING_ON_RENEWABLES': 'Eléctrico, carga con energías renovables',
      'picker-SMALL_SIZED_VEHICLE': 'Gas, pequeño',
      'picker-MEDIUM_SIZED_VEHICLE': 'Gas, medio',
      'picker-LARGE_SIZED_VEHICLE': 'Gas, grande',
      'picker-VEGAN': 'Vegana',
      'picker-VEGETARIAN': 'Vegetariana',
      'picker-PESCETARIAN': 'Pescatariana',
      'picker-MEAT_ONCE_PER_WEEK': 'Carne una vez a la semana',
      'picker-MEAT_OFTEN': 'Carne a menudo',
      'picker-MEAT_DAILY': 'Carne a diario',
      'picker-MEAT_WITH_MEAT': 'Carne en cada comida',
      'picker-RARELY': 'Raramente',
      'picker-REGULARLY': 'Regularmente',
      'picker-WEEKLY': 'Semanalmente',
      'picker-DAILY': 'Diaria',
    },
    housing: {
      title: 'Inicio',
      ...family(UNITS, 'footprint-baseline-*', (unit) => `{{housing}}\u00A0${unit} de CO₂`),
    },
    food: family(UNITS, 'footprint-baseline-*', (unit) => `{{food}}\u00A0${unit} de CO₂`),
    travel: {
      ...family(UNITS_WITH_POUNDS, 'footprint-baseline-*', (unit) => `{{travel}}\u00A0${unit} de CO₂`),
      'tracking-subtitle': 'Seguimiento automático',
      'tracking-km': '{{value}} km',
      'tracking-mi': '{{value}}\u00A0mi',
      'activate-auto-track': 'Activar seguimiento automático',
    },
    'delete-account': {
      'alert-title': deleteAccount,
      'alert-description':
        '¿Seguro que quieres borrar tu cuenta? Todos tus datos se eliminarán para siempre de la base de datos.',
    },
    'reset-password-modal': { 'reset-button': 'Restablecer' },
    'help-button': 'Ayuda',
    'faq-button': 'Preguntas frecuentes',
    'settings-button': 'Ajustes',
    'logout-button': 'Cerrar sesión',
    'delete-account-button': deleteAccount,
    'privacy-policy-button': 'Política de privacidad',
    'privacy-terms-and-conditions': 'Términos y condiciones',
    permissions: {
      'location-tracking': {
        'notification-text': '¡sylva utiliza servicios de ubicación para consolidar tus hábitos!',
      },
      location: {
        title_android: locationTitle,
        ...dismiss,
        message_ios: 'Así verás lugares cercanos respetuosos con el clima.',
        'title-blocked_android': locationTitle,
        'title-blocked_ios': '¿Permites que "sylva" utilice tu ubicación?',
        'message-blocked_ios':
          'Permite la ubicación en la Configuración para ver lugares cercanos respetuosos con el clima.',
        ...blocked,
      },
      'background-location': {
        title_android: backgroundTitle,
        message_android: `${whyInBackground} Elige "Permitir todo el tiempo".`,
        ...dismiss,
        message_ios: 'Así se calcula automáticamente la huella de tus viajes.',
        'title-blocked_android': backgroundTitle,
        'message-blocked_android': `${whyInBackground} Elige "Permitir todo el tiempo" en la configuración.`,
        'title-blocked_ios': '¿Permites que "sylva" utilice tu ubicación en segundo plano?',
        'message-blocked_ios':
          'Elige "Siempre" en la Configuración para que la huella de tus viajes se calcule automáticamente.',
        ...blocked,
      },
      motion: {
        title_android: motionTitle,
        ...dismiss,
        'title-blocked_android': motionTitle,
        'title-blocked_ios': '"Sylva" quiere acceder a tus datos de movimiento y estado físico',
        'message-blocked_ios':
          'Activa "Movimiento y estado físico" en la Configuración para ahorrar batería mientras se registran tus viajes.',
        ...blocked,
      },
      notifications: {
        'message-blocked_android':
          'Permite los recordatorios en la configuración para mantener mejor tus hábitos.',
        'message-blocked_ios':
          'Permite en la Configuración los avisos, los sonidos y los globos en los iconos.',
        ...blocked,
      },
    },
    'sign-up-in': {
      'password-placeholder-sign-in': 'Introduce tu contraseña',
      'repeat-password-placeholder': 'Repite la contraseña',
    },
    'footprint-settings-screen-title': 'Configuración de huella',
  },
  journey: {
    'simple-calculator': {
      'text-input_m2': '{{value}} m²',
      'text-input_ft2': '{{value}} pies cuadrados',
      'text-input_km': '{{value}} km',
      'text-input_perc': '{{value}} %',
      'text-input_usd': '{{value}} $',
      'text-input_none': '{{value}}',
      'country-title': 'País',
      'country-subtitle': '¿Dónde vives?',
      'home-title': 'Inicio',
      'home-subtitle': '¿Qué tamaño tiene tu casa?',
      'travel-title': 'Viaje',
      'travel-subtitle': '¿Cuánto viajas al año en coche y en avión?',
      'food-title': 'Alimentación',
      'food-subtitle': '¿Qué comes?',
      'goods-title': 'Consumo',
      'goods-subtitle': '¿Con qué frecuencia compras algo nuevo?',
      'calculate-button': 'Calcular',
      'done-button': 'Listo',
    },
    'habit-selection': {
      'progress-text_great': 'Lo estás haciendo genial 😄',
      'progress-text_well': 'Lo estás haciendo muy bien 😄',
      'progress-text_alright': 'Lo estás haciendo bien 🙂',
      'progress-text_hmm': '¡Hum!, aún puedes dar más 😉',
      'progress-text_oops': '¡Uy!, puedes hacerlo mejor 😅',
      'progress-text_more_reviews': 'Se necesitan {{reviewsNeeded}} reseñas más',
      ...pairs(
        INVITATIONS,
        'description_*',
        (habit) => `Únete a otro <bold>{{userNumber}}</bold> y ${habit}`,
        (habit) => `Únete a otros <bold>{{userNumber}}</bold> y ${habit}`,
      ),
      description_climateLunch:
        'Únete a otro <bold>{{userNumber}}</bold> e intente comer de forma respetuosa con el clima.',
      description_climateLunch_plural:
        'Únete a otros <bold>{{userNumber}}</bold> e intenta comer de forma respetuosa con el clima.',
      description_masterTheRadiator: masterTheRadiator,
      description_masterTheRadiator_plural: masterTheRadiator,
      description_bikeToWork: '¡Únete a <bold>{{userNumber}}</bold> otros y ve al trabajo en bicicleta!',
      description_bikeToWork_plural:
        '¡Únete a <bold>{{userNumber}}</bold> personas más y ve al trabajo en bicicleta!',
      'reviews-logged-subtitle': '<bold>{{habitReviews, number}}</bold><br />revisión de hábitos registrada',
      'reviews-logged-subtitle_plural':
        '<bold>{{habitReviews}}</bold><br />revisiones de hábitos registradas',
      ...family({ kg: 'kg', lb: 'lb' }, 'footprint-change-subtitle_reduction_*', (unit) =>
        change(`${unit} de CO₂ de reducción anual de la huella de carbono`),
      ),
      ...family({ kg: 'kg', lb: 'libras' }, 'footprint-change-subtitle_increase_*', (unit) =>
        change(`${unit} de CO₂ de aumento anual de la huella de carbono`),
      ),
      ...family({ t: 't', ton: 't' }, 'footprint-change-subtitle_reduction_*', (unit) =>
        change(`${unit} reducción anual de la huella de CO₂`),
      ),
      ...family({ t: 't', ton: 't' }, 'footprint-change-subtitle_increase_*', (unit) =>
        change(`${unit} Aumento anual de la huella de CO₂`),
      ),
      'learn-more-button': 'Obtén más información',
      'select-habit-button': 'Seleccionar hábito',
      'reviews-needed-button': 'Revisar ahora',
      'top-title': 'Hábitos',
      'select-habits-title': 'Seleccionar un hábito',
      'first-habit-title': 'Seleccionar tu primer hábito',
      'habit-selected-title': 'Hábito seleccionado',
      'all-set-title': '¡Ya está todo listo!',
    },
  },
} satisfies Legacy;
