/*
 * Supplies the French texts for teams, sites and the company: leaderboards, member management,
 * team editing, confirmation prompts and the invitation. The object is plain data with no helpers,
 * so each string is written out where it belongs, and similar wording is repeated under several
 * branches instead of being shared. Suffixes on the keys separate variants of one text, by number
 * with _one and _other and by situation with endings such as _noSite. The type of the English
 * texts, passed through Catalogue, is what the finished object is checked against at compile time;
 * the English strings themselves are not imported at run time.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Plural pairs here do not always use the same slots: removing one person names {{member}},
 * removing several shows {{count}}, so a caller that does not know the number beforehand has to
 * supply both. Leaderboard tooltips differ by scope: the team and site ones say the ranking
 * restarts with each challenge, while the company member one counts from the beginning, so they
 * cannot be merged. The invitation captions without a challenge also need {{teamName}}, which the
 * other captions do not use. Suffixes are case-sensitive: caption_noSite and caption_noChallenge
 * start in lower case, but the combined caption_NoChallengeNoSite starts with a capital.
 */
export const community = {
  title: 'Communauté',
  'team-leaderboard': { title: 'Classement des équipes' },
  'site-leaderboard': { title: 'Classement du site' },
  'member-leaderboard': { title: 'Classement des membres' },
  'invite-members': { title: 'Inviter des membres' },
  'member-management': {
    title: 'Gérer les membres',
    'team-lead-success_one': "{{leader}} est devenu chef d'équipe\u00a0!",
    'team-lead-success_other': "{{count}} membres sont devenus chefs d'équipe\u00a0!",
    'name-team-lead': "{{name}} (chef d'équipe)",
    'action-cancel': 'Annuler',
    'action-edit': 'Modifier',
    'action-make-lead': 'Sélectionner comme chef d’équipe',
    'action-remove': 'Retirer',
  },
  'edit-team': {
    'title-edit': 'Modifier votre équipe',
    'title-create': 'Créez votre équipe',
    'error-no-team':
      "Vous ne faites actuellement partie d'aucune équipe. Revenez en arrière et rejoignez-en une dans la liste.",
    'action-done': 'Terminé',
    'action-delete': "Supprimer l'équipe",
    'name-placeholder': 'Entrez le nom de votre équipe',
    'error-no-team-name': "Veuillez entrer un nom d'équipe.",
  },
  team: {
    title: 'Équipe',
    'join-team': { action: 'Joindre', heading: 'Rejoignez votre équipe' },
    overview: {
      'action-edit': 'Modifier',
      'action-lock': 'Verrouiller',
      'action-unlock': 'Déverrouiller',
      'action-invite': 'Inviter',
      'action-leave': 'Quitter',
      'action-manage-members': 'Membres',
      'team-leads_one': "<bold>Chef d'équipe</bold> {{teamLeads, list}}",
      'team-leads_other': "<bold>Chefs d'équipe</bold> {{teamLeads, list}}",
      'name-you': '{{name}} (vous)',
      'active-member_one': '<bold>{{members}}</bold> Membre Actif',
      'active-member_other': '<bold>{{members}}</bold> Membres Actifs',
      'team-locked':
        "Cette équipe est <bold>verrouillée</bold>. Aucun nouveau membre ne peut la rejoindre tant que vous n'appuyez pas sur l'icône <bold>Déverrouiller</bold> ci-dessous.",
      'team-unlocked':
        "Cette équipe est <bold>déverrouillée</bold>. Appuyez sur l'icône <bold>Verrouiller</bold> ci-dessous pour empêcher de nouveaux membres de la rejoindre.",
      'heading-fallback': 'Mon équipe',
    },
    'member-leaderboard': {
      heading: 'Classement des membres',
      'heading-tooltip':
        "Les membres de l'équipe qui ont gagné le plus de plants. Ce classement repart de zéro à chaque défi\u00a0!",
      action: 'Afficher tout',
    },
  },
  company: {
    title: 'Entreprise',
    kpis: {
      'active-members_one': 'Membre<br>Actif',
      'active-members_other': 'Membres<br>Actifs',
      'seedlings-earned_one': 'Semis<br>gagné',
      'seedlings-earned_other': 'Semis<br>gagné',
      'climate-actions_one': 'Action<br>Climat',
      'climate-actions_other': 'Actions<br>Climat',
      'heading-fallback': 'Mon entreprise',
      'heading-tooltip': 'Voici les IPC de toutes les équipes de votre entreprise.',
    },
    'create-team': {
      content: 'Commencez à collaborer avec vos coéquipiers\u00a0!',
      heading: 'Créez votre propre équipe',
      action: 'Créer une équipe',
    },
    'site-leaderboard': { heading: 'Classement du site' },
    'team-leaderboard': {
      heading: 'Classement des équipes',
      'heading-tooltip': 'Nombre total de plants gagnés par site.',
      action: 'Afficher tout',
    },
    'member-leaderboard': {
      heading: 'Classement des membres',
      'heading-tooltip': 'Les collègues qui ont gagné le plus de plants depuis le début.',
      action: 'Voir tout',
    },
    'join-team': {
      content: 'Rejoignez une équipe pour entrer dans le jeu et défier vos collègues\u00a0!',
      heading: "Pas encore d'équipe\u00a0?",
      action: 'Rejoindre une équipe',
    },
  },
  site: {
    title: 'Site',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Voici les KPI de toutes les équipes de votre site.',
    },
    'team-leaderboard': {
      heading: 'Classement des équipes',
      'heading-tooltip':
        "Nombre moyen de plants gagnés par membre de l'équipe. Ce classement repart de zéro à chaque défi\u00a0!",
      action: 'Voir tout',
    },
    'member-leaderboard': {
      heading: 'Classement des membres',
      'heading-tooltip':
        'Les membres du site qui ont gagné le plus de plants. Ce classement repart de zéro à chaque défi\u00a0!',
      action: 'Voir tout',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Mon équipe',
    content: 'Êtes-vous sûr de vouloir supprimer cette équipe\u00a0?',
    'action-confirm': 'Confirmer',
    'action-cancel': 'Annuler',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Mon équipe',
    last: 'Êtes-vous sûr de vouloir quitter cette équipe\u00a0? Comme vous en êtes le dernier membre, elle sera supprimée à votre départ.',
    content: 'Êtes-vous sûr de vouloir quitter cette équipe\u00a0?',
    'action-confirm': 'Confirmer',
    'action-cancel': 'Annuler',
  },
  'remove-member-confirmation': {
    heading: 'Supprimer le membre',
    content_one: 'Êtes-vous sûr de vouloir retirer {{member}} de cette équipe\u00a0?',
    content_other: 'Êtes-vous sûr de vouloir retirer {{count}}\u00a0membres de cette équipe\u00a0?',
    'action-cancel': 'Annuler',
    'action-confirm': 'Confirmer',
  },
  'invitation-modal': {
    caption:
      'Cette équipe fait partie du site <bold>{{site}}</bold>. Elle compte <bold>{{membersCount}}</bold> membres et relève le défi <bold>"{{challenge}}"</bold>.',
    caption_noSite:
      'Cette équipe compte <bold>{{membersCount}} membres</bold> et relève le défi <bold>"{{challenge}}"</bold>.',
    caption_noChallenge:
      'Cette équipe fait partie du site <bold>{{site}}</bold>. Elle compte <bold>{{membersCount}} membres</bold>. Commencez votre parcours de développement durable avec {{teamName}}\u00a0!',
    caption_NoChallengeNoSite:
      'Cette équipe compte <bold>{{membersCount}} membres</bold>. Commencez votre parcours de développement durable avec {{teamName}}\u00a0!',
    title: 'Hé, {{name}}\u00a0!',
    'subtitle-locked':
      "{{referrerName}} vous invitait à rejoindre l'équipe {{team}}, mais elle est désormais verrouillée\u00a0! Vous ne pouvez plus la rejoindre.",
    subtitle: "{{referrerName}} vous invite à rejoindre l'équipe {{team}}\u00a0!",
  },
} satisfies Catalogue<typeof english, 'fr'>;
