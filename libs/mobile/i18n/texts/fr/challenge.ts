/*
 * Supplies the French texts for the challenge area: progress figures, daily reviews, streaks,
 * rewards, and the summary and rankings of past challenges. One long text, the challenge rules, is
 * produced by a small helper because its singular and plural forms differ in a single word; the
 * remaining entries are literals. The helper is called while the catalogue object is being built,
 * so it must be defined above it. Names in double braces and markup tags pass through untouched,
 * since nothing here fills or renders them. The English catalogue lends its type alone, for the
 * compile-time check at the end.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * Two kinds of slot meet in this template. `${credits}` is replaced as soon as the function is
 * called, whereas {{cost}} has no dollar sign and stays in the result as text. So rules('crédits')
 * yields "1 m² = {{cost}} crédits de semis", which reads "1 m² = 3 crédits de semis" once a cost
 * of 3 is filled in. The <br> tags separate the three bullet points. Because the return type is
 * plain `string`, the compiler cannot notice if {{cost}} is misspelt or lost during an edit.
 */
const rules = (credits: string) =>
  `• Maintenez votre séquence pour gagner plus de plants et restaurer davantage de forêt (1 m² = {{cost}} ${credits} de semis).<br>• Le but du défi est de gagner le plus de plants possible. <br>• Les séries sont mises en pause le week-end`;

/**
 * Some figures are fixed in the wording and must be edited by hand if the behaviour they describe
 * changes: the 10 seconds in three sheet texts, and the 2 or 3 seedlings per review in
 * `streak-overlay`. Others are slots: with a streak of 3 and a `third` of 5, `rule_3_seedling`
 * says the user has 3 days and should reach 5. The summaries are not interchangeable, since
 * `summary-trees` needs {{treesPlanted}} while the other two need {{sqmRestored}}.
 * `challenge-end-subtitle` quotes the tab label "L'histoire" from the French app catalogue, so the
 * two have to change together.
 */
export const challenge = {
  'bottom-tab-label': 'Défi',
  'team-position': "<bold>{{teamPosition}}</bold> Position de l'équipe",
  'total-teams_one': 'Parmi <bold>{{teams}}</bold> Équipe',
  'total-teams_other': 'Parmi toutes les équipes <bold>{{teams}}</bold>',
  'team-progress': "Progrès de l'équipe",
  'average-seedlings-earned_one': 'Semis<br>gagné<br>en moyenne',
  'average-seedlings-earned_other': 'Semis<br>gagnés<br>en moyenne',
  'your-progress': 'Vos progrès',
  'challenge-rules_one': rules('crédit'),
  'challenge-rules_other': rules('crédits'),
  'seedlings-earned_one': 'Semis<br>gagné',
  'seedlings-earned_other': 'Semis<br>gagné',
  actions: {
    skip: 'Sauter',
    'header-question': "Qu'avez-vous fait pour la planète\u00a0?",
    'header-actions': 'Actions de défi',
    'cta-continue': 'Continuer',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Dates\u00a0: <date>{{duration}}</date>',
    'members-screen': 'Membres',
    'team-number-text_one': '+ {{remainingMembers}} Membres',
    'team-number-text_other': '+ {{remainingMembers}} Membres',
    'challenge-description': 'Description\u00a0: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Le défi est terminé',
      'summary-trees':
        'Félicitations\u00a0! En <bold>{{duration}} jours</bold>, vous et {{participants}} de vos collègues avez gagné <bold>{{seedlingsEarned}} plants</bold>, évité environ <bold>{{estimatedCO2Reduction}} kgCO2</bold>, planté <bold>{{treesPlanted}} arbres</bold> et réalisé <bold>{{totalActions}} actions</bold>.',
      summary:
        'En <bold>{{duration}}</bold> jours, vous et {{participants}} de vos collègues avez gagné <bold>{{seedlingsEarned}}</bold> plants, évité environ <bold>{{estimatedCO2Reduction}}</bold> kg de CO2, restauré <bold>{{sqmRestored}}</bold> m² de terrain et réalisé <bold>{{totalActions}}</bold> actions.',
      'summary-sqm':
        'Félicitations\u00a0! En <bold>{{duration}} jours</bold>, vous et {{participants}} de vos collègues avez gagné <bold>{{seedlingsEarned}} plants</bold>, évité environ <bold>{{estimatedCO2Reduction}} kgCO2</bold>, restauré <bold>{{sqmRestored}} m²</bold> de terrain et réalisé <bold>{{totalActions}} actions</bold>.',
      'challenge-end-subtitle': "Vous retrouverez toujours ce résumé dans l'onglet «L'histoire».",
      'personal-title': 'Réalisations personnelles',
    },
    'history-overview': {
      'challenge-duration': 'Dates\u00a0: {{date}}',
      'active-users-subtitle': 'Utilisateurs les plus actifs',
      'active-teams-subtitle': 'Équipes les plus actives',
      'seedling-progress-title': 'Progrès des semis',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Site<br>Semis<br>Progrès',
      'rank-1': '{{name}} - <position>1ère place\u00a0!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2ème place\u00a0!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3ème place\u00a0!</position>\u00a0✌️',
      'user-rank-other': 'a gagné {{seedlings}} plantules\u00a0!',
      'user-rank-self': 'Félicitations, vous avez gagné {{seedlings}} seedlings\u00a0!',
      'team-rank-other': 'a gagné {{seedlings}} plants par membre\u00a0!',
      'team-rank-self': 'Félicitations, votre équipe a gagné {{seedlings}} plants par membre\u00a0!',
    },
    'notification-setting': {
      'notification-title': "Notifications d'examen quotidien",
      'notification-tooltip':
        "Chaque jour, à l'heure choisie, vous recevrez un rappel pour faire votre examen (sauf si vous l'avez déjà fait ce jour-là).",
      'toggle-text': 'Activer les notifications',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Jour consécutif',
    'streak-overlay-subtitle_other': 'Jours consécutifs',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} minutes',
      'action-learn': 'apprendre encore plus',
    },
    'challenge-history-screen': { button: 'Détails' },
  },
  'challenge-start-sheet': {
    heading: 'Défi «{{challenge}}»',
    text: 'Vous aurez une courte introduction au défi, puis 10 secondes pour donner votre avis du jour sur <bold>«{{challenge}}»</bold>.',
    cta: 'Démarrer le défi',
  },
  'streak-overlay': {
    rule_1_seedling:
      'Tu es incroyable! Maintenez votre séquence pour continuer à gagner 3 plants par avis\u00a0!',
    rule_2_seedling:
      'Vous avez une séquence de 2 jours. Faites votre révision demain pour commencer à gagner 2 plants par révision.',
    rule_3_seedling:
      'Vous avez une séquence de {{streak}} jours. Atteignez {{third}} jours pour commencer à gagner 3 plants par examen.',
    title: 'Excellent travail\u00a0!',
    text: 'Les séquences augmentent votre récompense quotidienne en semis\u00a0!',
    cta: 'Continuer',
  },
  'no-challenge': {
    heading: 'Aucun défi actif',
    'heading-card': 'Aucun défi',
    text: "Aucun défi n'est prévu pour vous en ce moment. Si vous voulez continuer à agir, parlez-en à l'équipe de développement durable de votre entreprise.",
  },
  'reflection-sheet': {
    text: 'Prenez 10 secondes pour réfléchir à votre comportement et faire le point.',
    'cta-no': 'Non',
    'cta-yes': 'Oui',
  },
  'upcoming-challenge': {
    heading: 'Défi à venir',
    subheading: 'Le défi commence dans\u00a0:',
    'text-notifications-disabled': 'Appuyez sur ce bouton pour activer les notifications concernant le défi.',
    cta: 'Prévenez-moi',
    'text-notifications-enabled': 'Vous recevrez une notification au début du défi.',
  },
  'content-reward': {
    header: 'Récompense de connaissances',
    explanation_one:
      'Génial! Vous avez gagné <bold>{{amount}} Seedling</bold> en vous informant sur le développement durable.',
    explanation_other:
      'Génial! Vous avez gagné <bold>{{amount}} Seedlings</bold> en vous informant sur le développement durable.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Semis',
    seedlings_other: '{{amount}} Semis',
    'cta-restore': 'Restaurer',
    'cta-plant': 'Plante',
    'cta-great': 'Super',
    'explanation-welcome-reward':
      'Génial! Votre engagement quotidien est récompensé par des plants. En cadeau de bienvenue, vous recevez des plants supplémentaires pour restaurer votre premier mètre carré de terrain\u00a0!',
    explanation:
      'Génial! Votre engagement quotidien est récompensé par des semis. Gagnez {{smallestCost}} semis pour restaurer 1 m² de terrain\u00a0!',
    'explanation-trees-welcome-reward':
      'Génial! Votre engagement quotidien est récompensé par des plants. En cadeau de bienvenue, vous recevez des plants supplémentaires pour planter votre premier arbre\u00a0!',
    'explanation-trees':
      'Génial! Votre engagement quotidien est récompensé par des semis. Gagnez {{smallestCost}} semis pour planter un arbre\u00a0!',
    'header-welcome-reward': 'Récompense de bienvenue!',
    header: 'Récompense quotidienne!',
    'explanation-streak':
      'Génial! Grâce à votre séquence, votre récompense quotidienne comprend des semis supplémentaires.',
    'explanation-impact_one':
      'Génial! Vous avez réalisé <bold>{{numberOfActions}} Challenge Action</bold> et peut-être même réduit vos émissions quotidiennes de <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Génial! Vous avez réalisé <bold>{{numberOfActions}} Actions Défi</bold> et peut-être même réduit vos émissions quotidiennes de <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: "Faire l'examen d'aujourd'hui",
    text: "Hé, <bold>{{user}}\u00a0!</bold> Prenez 10 secondes pour donner votre avis sur <bold>«{{challenge}}»</bold>. C'est parti\u00a0!",
    cta: "Faire l'examen",
  },
  'tip-of-the-day': { header: 'Conseil du jour!', 'cta-got-it': "Je l'ai" },
} satisfies Catalogue<typeof english, 'fr'>;
