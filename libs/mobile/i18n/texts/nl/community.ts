/*
 * Gives the Dutch texts for teams, their members and the leaderboards at team, company and site
 * level, along with the dialogs for inviting, removing, leaving and deleting. The object is plain
 * data: the key that is asked for decides which variant appears, and the slots of that variant
 * have to be supplied with it. Suffixes tell variants apart, `_one` and `_other` for the plural,
 * `_noSite` and `_noChallenge` for a detail that is absent. Terms such as `Ledenklassement` are
 * repeated wherever they appear, so changing one means changing its other occurrences too.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * The singular of the removal question and of `team-lead-success` names a person, while the plural
 * gives `{{count}}`, so a caller needs both values at hand. The four invitation captions differ in
 * their slots: `caption` takes a site and a challenge, `caption_noSite` drops the site, and the
 * two without a challenge take `teamName` instead. The combined key, `caption_NoChallengeNoSite`,
 * has a capital N, and keys are case-sensitive. `team-locked` and `team-unlocked` quote the labels
 * of `action-unlock` and `action-lock`, so these must be reworded together. `last` warns the only
 * remaining member that leaving deletes the team.
 */
export const community = {
  title: 'Gemeenschap',
  'team-leaderboard': { title: 'Teamleiderschap' },
  'site-leaderboard': { title: 'Leiderbord van de site' },
  'member-leaderboard': { title: 'Ledenklassement' },
  'invite-members': { title: 'Leden uitnodigen' },
  'member-management': {
    title: 'Leden beheren',
    'team-lead-success_one': 'Succes! {{leader}} is teamleider geworden!',
    'team-lead-success_other': 'Succes! {{count}} leden zijn teamleiders geworden!',
    'name-team-lead': '{{name}} (teamleider)',
    'action-cancel': 'Annuleren',
    'action-edit': 'BEWERK',
    'action-make-lead': 'Maak Teamleider',
    'action-remove': 'Verwijderen',
  },
  'edit-team': {
    'title-edit': 'Bewerk je team',
    'title-create': 'Maak je team',
    'error-no-team': 'Je zit nu niet in een team. Ga terug en word lid van een team uit de lijst.',
    'action-done': 'Klaar',
    'action-delete': 'Team verwijderen',
    'name-placeholder': 'Voer je teamnaam in',
    'error-no-team-name': 'Voer een teamnaam in.',
  },
  team: {
    title: 'Team',
    'join-team': { action: 'toetreden', heading: 'Word lid van een team' },
    overview: {
      'action-edit': 'BEWERK',
      'action-lock': 'vergrendelen',
      'action-unlock': 'ontsluiten',
      'action-invite': 'uitnodigen',
      'action-leave': 'verlaten',
      'action-manage-members': 'leden',
      'team-leads_one': '<bold>Teamleider</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Teamleiders</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (jij)',
      'active-member_one': '<bold>{{members}}</bold> actief lid',
      'active-member_other': '<bold>{{members}}</bold> actieve leden',
      'team-locked':
        'Dit team is <bold>vergrendeld</bold>. Er kunnen pas weer nieuwe leden bij als je hieronder op <bold>ontsluiten</bold> tikt.',
      'team-unlocked':
        'Dit team is <bold>open</bold>. Tik hieronder op <bold>vergrendelen</bold> als er geen nieuwe leden meer bij mogen.',
      'heading-fallback': 'Mijn team',
    },
    'member-leaderboard': {
      heading: 'Ledenklassement',
      'heading-tooltip':
        'De teamleden met de meeste verdiende zaailingen. Dit klassement begint bij elke uitdaging opnieuw!',
      action: 'Bekijk alles',
    },
  },
  company: {
    title: 'Bedrijf',
    kpis: {
      'active-members_one': 'Actief<br>Lid',
      'active-members_other': 'Actief<br>Lid',
      'seedlings-earned_one': 'Zaailingen<br>Verdiend',
      'seedlings-earned_other': 'Zaailingen<br>Verdiend',
      'climate-actions_one': 'Klimaat-<br>actie',
      'climate-actions_other': 'Klimaat-<br>acties',
      'heading-fallback': 'Mijn bedrijf',
      'heading-tooltip': "Dit zijn de KPI's van alle teams in je bedrijf.",
    },
    'create-team': {
      content: 'Ga samen met je teamgenoten aan de slag!',
      heading: 'Maak je eigen team',
      action: 'Maak team',
    },
    'site-leaderboard': { heading: 'Leiderbord van de site' },
    'team-leaderboard': {
      heading: 'Teamleiderschap',
      'heading-tooltip': 'Het totale aantal verdiende zaailingen per locatie.',
      action: 'Bekijk alles',
    },
    'member-leaderboard': {
      heading: 'Ledenklassement',
      'heading-tooltip': "De collega's die tot nu toe de meeste zaailingen hebben verdiend.",
      action: 'Bekijk alles',
    },
    'join-team': {
      content: "Word lid van een team, doe mee en daag je collega's uit!",
      heading: 'Nog geen team?',
      action: 'Word teamlid',
    },
  },
  site: {
    title: 'Locatie',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': "Dit zijn de KPI's van alle teams op je locatie.",
    },
    'team-leaderboard': {
      heading: 'Teamleiderschap',
      'heading-tooltip':
        'Het gemiddelde aantal verdiende zaailingen per teamlid. Dit klassement begint bij elke uitdaging opnieuw!',
      action: 'Bekijk alles',
    },
    'member-leaderboard': {
      heading: 'Ledenklassement',
      'heading-tooltip':
        'De siteleden met de meeste verdiende zaailingen. Dit klassement begint bij elke uitdaging opnieuw!',
      action: 'Bekijk alles',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Mijn team',
    content: 'Weet je zeker dat je dit team wilt verwijderen?',
    'action-confirm': 'Bevestigen',
    'action-cancel': 'Terug',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Mijn team',
    last: 'Weet je zeker dat je dit team wilt verlaten? Je bent het laatste lid, dus het team wordt verwijderd als je weggaat.',
    content: 'Weet je zeker dat je dit team wilt verlaten?',
    'action-confirm': 'Bevestigen',
    'action-cancel': 'Terug',
  },
  'remove-member-confirmation': {
    heading: 'Lid verwijderen',
    content_one: 'Weet je zeker dat je {{member}} uit dit team wilt verwijderen?',
    content_other: 'Weet je zeker dat je {{count}} leden uit dit team wilt verwijderen?',
    'action-cancel': 'Terug',
    'action-confirm': 'Bevestigen',
  },
  'invitation-modal': {
    caption:
      'Dit team bevindt zich op de site <bold>{{site}}</bold> . Dit team heeft <bold>{{membersCount}} leden</bold> en is actief <bold>“{{challenge}}”</bold> uitdaging.',
    caption_noSite:
      'Aantal leden: <bold>{{membersCount}}</bold>. Het team doet nu de uitdaging <bold>“{{challenge}}”</bold>.',
    caption_noChallenge:
      'Dit team bevindt zich op de site <bold>{{site}}</bold>. Aantal leden: <bold>{{membersCount}}</bold>. Begin je duurzaamheidsreis met {{teamName}}!',
    caption_NoChallengeNoSite:
      'Aantal leden: <bold>{{membersCount}}</bold>. Begin je duurzaamheidsreis met {{teamName}}!',
    title: 'Hé {{name}}!',
    'subtitle-locked':
      '{{referrerName}} heeft je uitgenodigd voor het team {{team}}, maar dat is nu vergrendeld! Je kunt geen lid meer worden.',
    subtitle: '{{referrerName}} nodigt je uit voor het team {{team}}!',
  },
} satisfies Catalogue<typeof english, 'nl'>;
