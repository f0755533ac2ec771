/*
 * Builds the French texts for app-wide errors, onboarding, account settings, challenge tabs and
 * seedling codes. Most entries are written out in place, but the habit names start in a separate
 * table, which `family` turns into prefixed keys that are spread into one onboarding group. The
 * French language's own name comes from the shared `ownNames`, not from a literal. All of this
 * runs once, when the module loads, so the table has to be defined before the catalogue that reads
 * it. The final `satisfies` then compares the whole result, generated keys included, with the
 * English catalogue's type.
 */
import type { Catalogue } from '../catalogue';
import type { app as english } from '../en/app';
import { family } from '../family';
import { ownNames } from '../own-names';

/**
 * Maps each habit id to its French name. The ids end up inside text keys: `family` puts each one
 * in place of the star in 'habit-name_*', so `lightsOff` becomes 'habit-name_lightsOff' with the
 * text "Éteignez les lumières". Renaming an id therefore renames a key, while editing a name
 * changes only what is displayed. `dataCleaner` and `dataCleaner2` share a name but remain
 * separate keys. The table has no type annotation on purpose of inference: declared as
 * Record<string, string>, its ids would widen to `string`, and the generated key type could no
 * longer tell one habit from another.
 */
const HABITS = {
  beEnergyAware: 'Mets ton pull',
  beWaterAware: "Fait attention à l'eau",
  chooseToRefuse: '#RamèneTaGourde',
  climateLunch: 'Midi végé',
  climateSurfer: 'Navigateur responsable',
  compostAtHome: 'Compostez',
  dataCleaner: 'Nettoyer tes données',
  dataCleaner2: 'Nettoyer tes données',
  dataHero: 'Data Héros',
  eatLessMeat: 'Mangez moins de viande et de poisson',
  eatMoreOrganic: 'Mangez plus bio',
  eatingPlantBased: 'Mangez à base de plantes',
  eatingRegionally: 'Mangez des produits locaux',
  eatingSeasonally: 'Mangez en saison',
  electricMaster: 'Electroménager efficace',
  emailMaster: 'Allégez vos mails',
  foodOrigin: "Explorez l'histoire de vos repas",
  greenCommuter: 'Banlieusard vert',
  greenTravel: 'Voyage bas carbone',
  knowYourLabels: 'Comprenez vos étiquettes',
  lightsOff: 'Éteignez les lumières',
  newsletter: 'Chasse aux newsletters',
  noMoreStandby: 'Stop à la veille',
  onlineStreamer: 'Moins de vidéos en ligne',
  paperSaver: 'Moins de papier',
  recycling: 'Recyclez vos déchets',
  reduceThePackaging: 'Sans emballage',
  replaceDairyProduce: 'Consommez moins de produits laitiers',
  replaceRedMeat: 'Mangez moins de viande rouge',
  secondHandShopping: 'Vive la seconde main',
  stairClimber: 'Priorité aux escaliers',
  upcycling: 'Up-cyclez',
  wasteLessFood: 'Gaspillez moins de nourriture',
  zeroWasteHero: 'Héros Zéro Déchet',
};

export const app = {
  errors: {
    unhandled: "Oups, quelque chose s'est mal passé.",
    'try-again': 'Essayer à nouveau',
  },
  onboarding: {
    'check-email-title': 'Vérifiez votre courrier électronique',
    'check-email-subtitle':
      'Nous vous avons envoyé le <bold>Magic Link</bold> par e-\u2060mail. Utilisez-le pour rejoindre votre entreprise et votre équipe, et commencez à agir ensemble\u00a0!',
    'notifications-title': 'Activer les notifications',
    'notifications-subtitle':
      'Profitez pleinement de notre application en activant les notifications. Restez au courant et laissez-nous vous guider vers de meilleures habitudes.',
    'notifications-cta-button': 'Activer',
    'notifications-not-now-button': 'Pas maintenant',
    'app-value-proposition-title':
      'Précisons vos attentes pour vous aider à vraiment faire la différence\u00a0!',
    'app-value-proposition-subtitle':
      'Choisissez une option ci-dessous pour rendre votre expérience plus agréable\u00a0:',
    'app-value-proposition-continue': 'Continuer',
    'app-value-proposition-1': "M'amuser avec mes collègues",
    'app-value-proposition-2': 'En savoir plus sur le développement durable',
    'app-value-proposition-3': 'Aider mon entreprise à protéger le climat',
    'app-value-proposition-4': 'Tout ce qui précède!',
    'join-team-overview': { title: "Aperçu de l'équipe" },
    'all-site-teams': { title: '{{company}} Équipes' },
    'company-challenge-overlay': {
      explanation_one:
        'Votre entreprise ou votre équipe a choisi les habitudes que vous adopterez ensemble pendant ce challenge.',
      explanation_other:
        'Votre entreprise ou équipe a choisi les habitudes que vous adopterez ensemble pendant ce challenge.',
      'dismiss-button': 'Rejeter',
      'see-habits-button': 'Voir les habitudes',
      ...family(HABITS, 'habit-name_*', (name) => name),
    },
    'join-company': {
      'wrong-code-error': "Ce code n'est pas correct",
      'no-internet-error':
        'Oups, votre connexion Internet semble interrompue. Pouvez-vous la vérifier\u00a0?',
      'unhandled-error': "Oups, quelque chose s'est mal passé.",
      title: "Quelqu'un vous a-t-il invité à rejoindre sylva\u00a0?",
      'code-input-label': 'Continuez en entrant le code ci-dessous\u00a0:',
      'code-input-placeholder': 'CODE',
      'cta-button': 'Suivant',
    },
    'sign-up-in': {
      'tab-title_sign-up': "S'inscrire",
      'tab-title_sign-in': 'Se connecter',
      error: {
        'warning-heading': 'Erreur\u00a0!',
        'dismiss-button': 'Rejeter',
        'sign-up-button': '',
        'sign-in-button': '',
        'message_email-already-in-use': 'Cette adresse e-\u2060mail est déjà utilisée par un autre compte.',
        'message_provider-already-linked': '',
        'message_credential-already-in-use': '',
        'message_invalid-email':
          'Oups, il semble y avoir une faute de frappe dans votre adresse e-\u2060mail.',
        'message_invalid-credential': '',
        'message_general-error': "Oups... quelque chose s'est mal passé. Veuillez réessayer\u00a0!",
        'message_user-not-found':
          'Aucun compte ne correspond à cette adresse e-\u2060mail et à ce mot de passe. Voulez-vous plutôt vous inscrire\u00a0?',
        'message_wrong-password': 'Adresse e-\u2060mail ou mot de passe incorrect. Veuillez réessayer\u00a0!',
      },
    },
  },
  'edit-team': { 'error-no-company': '' },
  profile: {
    'delete-account-title': 'Supprimer le compte',
    'delete-account-subtitle':
      'Toutes vos données et vos paramètres seront perdus, et cette action est irréversible. Êtes-vous sûr de vouloir supprimer votre compte\u00a0?',
    'cancel-confirmation': 'Annuler',
    'confirm-confirmation': 'Confirmer',
    preferences: { units_metric: 'métrique', units_customary: 'US coutumier' },
    'reset-password-modal': { 'reset-button': 'Réinitialiser' },
    'log-out-confirmation': {
      'log-out': 'Se déconnecter',
      'log-out-caption': 'Êtes-vous sûr de vouloir vous déconnecter?',
    },
    settings: {
      'nudge-time': 'Heure de rappel',
      nudges: 'Coups de pouce au défi',
      'nudges-description':
        'Recevez des conseils, des rappels et des coups de pouce qui vous aident à atteindre vos objectifs pendant le défi.',
      subscribe: "S'abonner",
      'subscribe-description': 'Recevez des e-\u2060mails utiles sur vos progrès.',
      language: 'La langue',
      units: 'Des unités',
      units_metric: 'métrique',
      units_us: 'US coutumier',
      language_de: 'Allemand (MT)',
      language_en: 'Anglais',
      language_es: 'Espagnol (MT)',
      language_fr: ownNames.fr,
      language_it: 'Italien (MT)',
      language_ja: 'Japonais (MT)',
      language_nl: 'Néerlandais (MT)',
      language_no: 'Norvégien (MT)',
      language_pl: 'Polonais (MT)',
      language_pt: 'Portugais (MT)',
      language_ru: 'Russe (MT)',
      language_sl: 'Slovène (MT)',
      language_tr: 'Turc (MT)',
    },
  },
  challenge: {
    'tab-label-challenge': 'Défi',
    'tab-label-current-actions': 'Actions',
    'tab-label-deep-dive': 'Apprendre',
    'tab-label-history': "L'histoire",
    'streak-title_one': '<bold>{{streak}}</bold> Jours consécutifs',
    'streak-title_other': '<bold>{{streak}}</bold> jours consécutifs',
    'current-actions-screen': {
      title: 'Actions de défi actuelles',
      impact: '⬇️ -{{impact}} gCO2',
    },
    'deep-dive-screen': {
      title: 'apprendre encore plus',
      'seedling-earned_one': '{{amount}} Semis gagné',
      'seedling-earned_other': '{{amount}} Semis gagnés',
      'earn-seedling_one': 'Gagnez {{amount}} Semis',
      'earn-seedling_other': 'Gagnez {{amount}} semis',
    },
    'challenge-history-screen': { title: 'Défis passés' },
  },
  forest: {
    'redeem-code': {
      title: 'Obtenez des semis gratuits!',
      subtitle: 'Entrez votre code ci-dessous:',
      'input-placeholder': 'Entrez votre code',
    },
    'tree-reward': { title: '{{companyName}} Récompense' },
  },
  settings: { 'reminder-time': 'Délai de notification du rappel' },
} satisfies Catalogue<typeof english, 'fr'>;
