/** Texts of the oldest screens: no lookup finds them. */

import { family, pairs } from '../../family';
import type { Legacy } from '../../legacy';

/**
 * The smallest of three unit tables that build on one another. The consumption and travel
 * baselines use it directly, so those groups get keys for t and tUS alone. Both codes carry the
 * same label, which makes footprint-baseline-t and footprint-baseline-tUS identical within a
 * group.
 */
const tonnes = { t: 't CO₂', tUS: 't CO₂' };
/**
 * Adds pounds for the housing and food baselines and for bar-chart-units, where the label is the
 * entire text. Any space or punctuation added to a label would therefore show up on the chart as
 * well as in the sentences.
 */
const poundsAndTonnes = { lb: 'lb CO₂', ...tonnes };
/**
 * The full set, used for the home, food, goods and travel titles. For example, home-title_kg
 * becomes "{{housingBaseline}}kg de CO₂" with "Accueil" on the next line. The percent titles are
 * not weights and are written out beside each group. The spreads bring in no code twice, so their
 * order does not matter here.
 */
const weights = { kg: 'kg de CO₂', ...poundsAndTonnes };
/**
 * The same labels under the codes that the footprint-change keys use, where the second tonne is
 * called ton instead of tUS. Spreading weights here would yield a key ending in tUS and none
 * ending in ton. Reading the labels from weights means a change there reaches these subtitles too:
 * footprint-change-subtitle_reduction_ton shows "t CO₂ de réduction de l'empreinte par an" under
 * the figure.
 */
const changes = { kg: weights.kg, lb: weights.lb, t: weights.t, ton: weights.tUS };

/**
 * Label of grant-button-blocked_ios in all four permission groups: location, background-location,
 * motion and notifications. It names no particular permission, so it fits each of them; a more
 * specific wording would have to be set in its own group.
 */
const allowInSettings = 'Autoriser dans les paramètres';
/**
 * Used for the button and for the title of the alert in delete-account, so the two stay worded
 * alike. The alert's cancel label is separate.
 */
const deleteAccount = 'Supprimer mon compte';
/**
 * One label for two settings, units_customary and language_customary. If one of them ever needs
 * different words, give that key its own string instead of editing this one.
 */
const customary = 'US coutumier';
/**
 * Two levels of progress, great and well, show this same sentence, so a user moving between them
 * sees no change in the text. The levels below, from alright to oops, have their own strings.
 */
const doingWell = 'Tu vas bien';

/**
 * This invitation says "de nos membres" where the templates given to pairs say "autre personne" or
 * "autres personnes", so it is a complete sentence kept out of INVITATIONS. The phrase reads
 * correctly after 1 as well as after 12, which lets one string fill both the singular and the
 * plural key. Those keys follow the pairs spread, so they would also win over an entry of the same
 * name added to the table.
 */
const secondHandShopping =
  "Rejoignez <bold>{{userNumber}}</bold> de nos membres et achetez d'occasion plutôt que neuf.";

/**
 * Stands outside INVITATIONS because the entries noMoreStandby and tolvikNoMoreStandby both need
 * it, and an object cannot refer to itself while it is being created. It starts in lower case
 * because it follows "et".
 */
const noMoreStandby =
  'éteignez vos appareils au lieu de les laisser en veille. Nous vous le rappellerons le soir.';
/**
 * Text of chooseToRefuse and kemChooseToRefuse. It uses the formal "vous" like the opening
 * "Rejoignez", and has to keep doing so, because both end up in the same sentence.
 */
const chooseToRefuse = 'dites non au plastique à usage unique. Nous vous proposerons de quoi le remplacer.';
/**
 * Text of recycling and kemRecycling. For 12 users the plural begins "Rejoignez 12 autres
 * personnes et triez vos déchets pour qu'ils soient recyclés." The second sentence follows as it
 * stands, so the fragment must carry its own full stops.
 */
const recycling =
  "triez vos déchets pour qu'ils soient recyclés. Recevez des conseils sur ce qui va dans chaque bac.";

/** What each habit invites to: "Rejoignez 12 autres personnes et …". */
const INVITATIONS = {
  onlineStreamer:
    'regardez vos vidéos dans une résolution plus basse. Recevez des conseils pour économiser des données sans rien manquer.',
  climateSurfer: "utilisez un moteur de recherche respectueux du climat. Nous vous aiderons à l'installer.",
  paperSaver:
    "n'imprimez que le nécessaire. Recevez des conseils pour un bureau qui consomme moins de papier.",
  emailMaster:
    "gardez une boîte de réception bien rangée. Nous vous rappellerons de supprimer ce dont vous n'avez plus besoin.",
  dataCleaner:
    "supprimez les fichiers dont vous n'avez plus besoin. Nous vous rappellerons de faire le ménage.",
  dataCleaner2:
    "débarrassez votre espace de stockage des copies et des fichiers obsolètes. Recevez des conseils pour trouver où ils s'accumulent.",
  dataHero:
    "partagez un seul document au lieu d'envoyer des copies. Recevez des conseils pour y travailler à plusieurs.",
  newsletter:
    "désabonnez-vous des newsletters que vous ne lisez pas. Nous vous rappellerons d'y jeter un œil.",
  upcycling: 'donnez une nouvelle vie à vos vieux objets.',
  climateLunch: 'essayez un déjeuner respectueux du climat!',
  noMoreStandby,
  stairClimber: "prenez l'escalier plutôt que l'ascenseur.",
  greenTravel: 'voyagez en train, en bus ou à vélo!',
  greenCommuter: 'allez au travail en respectant le climat!',
  replaceRedMeat:
    'remplacez la viande rouge par des aliments meilleurs pour le climat. Trouvez des idées pour vos prochains repas.',
  lightsOff: 'éteignez la lumière en quittant une pièce. Nous vous le rappellerons à la tombée de la nuit.',
  eatingSeasonally: 'mangez des fruits et des légumes de saison. Nous vous dirons lesquels sont mûrs.',
  chooseToRefuse,
  replaceDairyProduce:
    'remplacez les produits laitiers par des produits végétaux. Recevez des suggestions pour commencer.',
  eatMoreOrganic: 'choisissez plus souvent des aliments bio. Recevez des conseils pour les reconnaître.',
  reduceThePackaging:
    'achetez des produits peu emballés. Nous vous suggérerons des magasins et des produits.',
  beWaterAware:
    "économisez l'eau au quotidien. Recevez des conseils pour la cuisine, la salle de bains et le jardin.",
  eatLessMeat:
    "mangez moins de viande et de poisson. Nous vous suggérerons des plats savoureux qui s'en passent.",
  beEnergyAware:
    "consommez moins d'énergie à la maison. Recevez des conseils pour le chauffage, la lessive et la cuisine.",
  electricMaster:
    "faites plus avec moins d'électricité. Recevez des conseils pour bien utiliser vos appareils.",
  knowYourLabels:
    'apprenez ce que signifient les labels alimentaires. Nous vous y ferons penser quand vous ferez vos courses.',
  wasteLessFood:
    'jetez moins de nourriture. Recevez des conseils pour planifier, conserver et cuisiner les restes.',
  eatingRegionally: 'achetez des aliments de votre région. Nous vous suggérerons où les trouver.',
  recycling,
  foodOrigin: "découvrez d'où viennent vos aliments. Nous vous rappellerons de regarder l'étiquette.",
  compostAtHome: 'compostez vos déchets de cuisine. Recevez des conseils pour commencer, même sans jardin.',
  eatingPlantBased: 'savourez des repas à base de végétaux!',
  zeroWasteHero: "réduisez vos déchets, une idée après l'autre.",
  masterTheRadiator: 'réduisez les pertes de chaleur.',
  bikeToWork: 'allez au travail à vélo !',
  tolvikNoMoreStandby: noMoreStandby,
  kemChooseToRefuse: chooseToRefuse,
  kemRecycling: recycling,
};

/**
 * Many keys are put together by family and pairs: the star in a pattern gives way to a code or
 * habit name, so a search for description_upcycling finds no line here. To change such a text,
 * edit the unit table or INVITATIONS, or the template beside the pattern if the whole group should
 * change. Double braces, as in "{{userNumber}}", are left in the strings as placeholders, and
 * their names must stay exactly as they are. Legacy accepts a partial set of texts: location, for
 * instance, has no Android entries here. Where a group consists of nothing but generated keys, as
 * travel does, the result of family is assigned without a spread.
 */
export const legacy = {
  profile: {
    'footprint-history': {
      'legend-food': 'Aliments',
      'legend-travel': 'Voyage',
      'legend-shopping': 'Achats',
      ...family(poundsAndTonnes, 'bar-chart-units-*', (unit) => unit),
    },
    preferences: {
      'language-title': 'La langue',
      language_ja: 'Japonais (MT)',
      'units-title': 'Des unités',
      units_metric: 'Métrique',
      units_customary: customary,
      language_metric: 'Métrique',
      language_customary: customary,
    },
    'footprint-settings': {
      ...family(weights, 'home-title_*', (unit) => `{{housingBaseline}}${unit}\nAccueil`),
      'home-title_percent': '{{housingBaseline}} %\nAccueil',
      ...family(weights, 'food-title_*', (unit) => `{{foodBaseline}}${unit}\nNourriture`),
      'food-title_percent': '{{foodBaseline}} %\nNourriture',
      ...family(weights, 'goods-title_*', (unit) => `{{consumptionBaseline}}${unit}\nDes biens`),
      'goods-title_percent': '{{consumptionBaseline}} %\nDes biens',
      ...family(weights, 'travel-title_*', (unit) => `{{travelBaseline}}${unit}\nVoyager`),
      'travel-title_percent': '{{travelBaseline}}\nVoyager',
      'picker-00s': '00s',
    },
    consumption: {
      ...family(tonnes, 'footprint-baseline-*', (unit) => `{{consumption}}${unit}`),
      title: 'Des produits',
    },
    housing: {
      'habit-progress-5': '(5 avis de plus)',
      'habit-progress-4': '(4 avis de plus)',
      'habit-progress-3': '(3 avis de plus)',
      'habit-progress-2': '(2 avis de plus)',
      'habit-progress-1': '(1 avis de plus)',
      'settings-subtitle': 'Réglages',
      ...family(poundsAndTonnes, 'footprint-baseline-*', (unit) => `{{housing}}${unit}`),
    },
    food: {
      ...family(poundsAndTonnes, 'footprint-baseline-*', (unit) => `{{food}}${unit}`),
      title: 'Aliments',
    },
    travel: family(tonnes, 'footprint-baseline-*', (unit) => `{{travel}}${unit}`),
    'delete-account': { 'alert-title': deleteAccount, 'alert-cancel-button': 'annuler' },
    'sign-in-button': 'se connecter',
    'reset-password-modal': {
      title: 'Avez-vous oublié votre mot de passe?',
      'reset-button': 'Réinitialiser',
    },
    'help-button': 'Aide',
    'faq-button': 'FAQ',
    'settings-button': 'Réglages',
    'logout-button': 'Se déconnecter',
    'delete-account-button': deleteAccount,
    'privacy-policy-button': 'Politique de confidentialité',
    'privacy-terms-and-conditions': 'Conditions générales',
    permissions: {
      location: {
        'message-blocked_ios':
          'Autorisez la localisation dans les paramètres pour voir les lieux respectueux du climat près de vous.',
        'grant-button-blocked_ios': allowInSettings,
      },
      'background-location': {
        message_android:
          "L'application reconnaît vos modes de déplacement et calcule l'empreinte de vos trajets, même lorsqu'elle est fermée ou inutilisée. Pour cela, choisissez « Autoriser tout le temps ».",
        'message-blocked_android':
          "Choisissez « Autoriser tout le temps » dans les paramètres, et l'application calculera l'empreinte de vos trajets, même lorsqu'elle est fermée ou inutilisée.",
        'message-blocked_ios':
          "Choisissez « Toujours » dans les paramètres, et l'empreinte de vos trajets sera calculée automatiquement.",
        'grant-button-blocked_ios': allowInSettings,
      },
      motion: {
        'message-blocked_ios':
          'Activez « Motion & Fitness » dans les paramètres pour économiser la batterie pendant le suivi de vos trajets.',
        'grant-button-blocked_ios': allowInSettings,
      },
      notifications: {
        'title-blocked_ios': '"sylva" souhaite vous envoyer des notifications',
        'message-blocked_ios':
          "Les notifications peuvent inclure des alertes, des sons et des pastilles d'icône. Vous pouvez les autoriser dans les paramètres.",
        'grant-button-blocked_ios': allowInSettings,
      },
    },
    'sign-up-in': { 'email-label': 'Email' },
    'footprint-settings-screen-title': "Paramètres d'empreinte",
  },
  journey: {
    'simple-calculator': {
      picker_TV: 'tuvalu',
      picker_VU: 'vanuatu',
      picker_VEGAN: 'végane',
      picker_VEGETARIAN: 'végétarien',
      picker_PESCETARIAN: 'pescetarien',
      'text-input_m2': '{{value}} m²',
      'text-input_ft2': '{{value}} pieds carrés',
      'text-input_km': '{{value}} km',
      'text-input_perc': '{{value}} %',
      'text-input_usd': '{{value}} $',
      'text-input_none': '{{value}}',
      'country-title': 'Pays',
      'country-subtitle': 'Où habites-tu?',
      'home-title': 'Accueil',
      'home-subtitle': 'Quelle est la taille de votre logement?',
      'travel-title': 'Voyage',
      'travel-subtitle': 'Quelle distance parcourez-vous en voiture et en avion par an ?',
      'food-title': 'Aliments',
      'food-subtitle': 'Que mangez-vous ?',
      'goods-title': 'Des biens',
      'goods-subtitle': 'À quelle fréquence achetez-vous du neuf ?',
      'calculate-button': 'Calculer',
      'done-button': 'Terminé',
    },
    'habit-selection': {
      'progress-text_great': doingWell,
      'progress-text_well': doingWell,
      'progress-text_alright': 'Pas mal',
      'progress-text_hmm': 'Hum, il y a encore de la marge',
      'progress-text_oops': 'Oups, tu peux faire mieux',
      'progress-text_more_reviews': '{{reviewsNeeded}} autres avis nécessaires',
      ...pairs(
        INVITATIONS,
        'description_*',
        (habit) => `Rejoignez <bold>{{userNumber}}</bold> autre personne et ${habit}`,
        (habit) => `Rejoignez <bold>{{userNumber}}</bold> autres personnes et ${habit}`,
      ),
      description_secondHandShopping: secondHandShopping,
      description_secondHandShopping_plural: secondHandShopping,
      'reviews-logged-subtitle': '<bold>{{habitReviews, number}}</bold><br />examen des habitudes enregistré',
      'reviews-logged-subtitle_plural':
        '<bold>{{habitReviews}}</bold><br />avis sur les habitudes enregistrés',
      ...family(
        changes,
        'footprint-change-subtitle_reduction_*',
        (unit) => `<bold>{{footprintValue, number}}</bold><br />${unit} de réduction de l'empreinte par an`,
      ),
      ...family(
        changes,
        'footprint-change-subtitle_increase_*',
        (unit) => `<bold>{{footprintValue, number}}</bold><br />${unit} d'augmentation de l'empreinte par an`,
      ),
      'learn-more-button': 'en savoir plus',
      'select-habit-button': "Sélectionnez l'habitude",
      'reviews-needed-button': 'Réviser maintenant',
      'top-title': 'Habitudes',
      'select-habits-title': 'Sélectionnez une habitude',
      'first-habit-title': 'Sélectionnez votre première habitude',
      'habit-selected-title': 'Habitude sélectionnée',
      'all-set-title': 'Vous êtes prêt !',
    },
  },
} satisfies Legacy;
