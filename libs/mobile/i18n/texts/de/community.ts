/*
 * Holds the German texts for teams, sites and the company: the leaderboards, the managing of
 * members, the questions before something is deleted or left, and the invitation to a team. Like
 * the other namespaces it is data that i18next reads by nested key, with satisfies binding its
 * keys to the English ones. Several texts exist in variants, and the suffix of the key tells them
 * apart: _one and _other go by the count, while those of the invitation's caption go by whether a
 * site and a challenge are known.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * The two forms of a counted text may need different values: with count 1 team-lead-success shows
 * {{leader}}, with count 3 it gives "Geschafft! 3 Mitglieder sind jetzt Teamleiter!". So the
 * caller passes both, and the same holds for content_one with {{member}}. The format list joins an
 * array the German way, ['A', 'B', 'C'] to "A, B und C". team-locked and team-unlocked quote the
 * labels of action-unlock and action-lock and must change along with them. The caption suffixes
 * are case-sensitive: noSite and noChallenge begin small, NoChallengeNoSite does not.
 */
export const community = {
  title: 'Community',
  'team-leaderboard': { title: 'Team Leaderboard' },
  'site-leaderboard': { title: 'Site-Bestenliste' },
  'member-leaderboard': { title: 'Mitglieder Leaderboard' },
  'invite-members': { title: 'Mitglieder einladen' },
  'member-management': {
    title: 'Mitglieder verwalten',
    'team-lead-success_one': 'Geschafft! {{leader}} ist jetzt Teamleiter!',
    'team-lead-success_other': 'Geschafft! {{count}} Mitglieder sind jetzt Teamleiter!',
    'name-team-lead': '{{name}} (Teamleiter)',
    'action-cancel': 'Abbrechen',
    'action-edit': 'Bearbeiten',
    'action-make-lead': 'Zum Teamleiter machen',
    'action-remove': 'Entfernen',
  },
  'edit-team': {
    'title-edit': 'Team bearbeiten',
    'title-create': 'Team erstellen',
    'error-no-team': 'Du bist derzeit in keinem Team. Geh zurück und tritt einem Team aus der Liste bei.',
    'action-done': 'Fertig',
    'action-delete': 'Team löschen',
    'name-placeholder': 'Gib Deinen Teamnamen ein',
    'error-no-team-name': 'Bitte geben Sie einen Teamnamen ein.',
  },
  team: {
    title: 'Team',
    'join-team': { action: 'Beitreten', heading: 'Tritt Deinem Team bei' },
    overview: {
      'action-edit': 'Bearbeiten',
      'action-lock': 'Sperren',
      'action-unlock': 'Entsperren',
      'action-invite': 'Einladen',
      'action-leave': 'Verlassen',
      'action-manage-members': 'Mitglieder',
      'team-leads_one': '<bold>Teamleiter</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Teamleiter</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (Du)',
      'active-member_one': '<bold>{{members}}</bold> aktives Mitglied',
      'active-member_other': '<bold>{{members}}</bold> aktive Mitglieder',
      'team-locked':
        'Dieses Team ist <bold>gesperrt</bold>. Neue Mitglieder können erst beitreten, wenn Du unten auf <bold>Entsperren</bold> drückst.',
      'team-unlocked':
        'Dieses Team ist <bold>offen</bold>. Drücke unten auf <bold>Sperren</bold>, damit keine neuen Mitglieder beitreten können.',
      'heading-fallback': 'Mein Team',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip':
        'Die Teammitglieder mit den meisten verdienten Setzlingen. Diese Bestenliste beginnt mit jeder Herausforderung von vorn!',
      action: 'Mehr',
    },
  },
  company: {
    title: 'Unternehmen',
    kpis: {
      'active-members_one': 'Aktives<br>Mitglied',
      'active-members_other': 'Aktive<br>Mitglieder',
      'seedlings-earned_one': 'Setzling<br>verdient',
      'seedlings-earned_other': 'Setzlinge<br>verdient',
      'climate-actions_one': 'Klima-<br>aktion',
      'climate-actions_other': 'Klima-<br>aktionen',
      'heading-fallback': 'Mein Unternehmen',
      'heading-tooltip': 'Das sind die KPIs aller Teams in Deinem Unternehmen.',
    },
    'create-team': {
      content: 'Leg gemeinsam mit Deinen Teamkollegen los!',
      heading: 'Erstelle Dein eigenes Team',
      action: 'Team erstellen',
    },
    'site-leaderboard': { heading: 'Site-Bestenliste' },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip': 'Gesamtzahl der verdienten Setzlinge pro Standort.',
      action: 'Mehr',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip': 'Die Kollegen, die insgesamt die meisten Setzlinge verdient haben.',
      action: 'Mehr',
    },
    'join-team': {
      content: 'Tritt einem Team bei, spiel mit und fordere Deine Kollegen heraus!',
      heading: 'Noch kein Team?',
      action: 'Team beitreten',
    },
  },
  site: {
    title: 'Website',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Das sind die KPIs aller Teams an Ihrem Standort.',
    },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip':
        'Durchschnittlich verdiente Setzlinge pro Teammitglied. Diese Bestenliste beginnt mit jeder Herausforderung von vorn!',
      action: 'Mehr',
    },
    'member-leaderboard': {
      heading: 'Member Leaderboard',
      'heading-tooltip':
        'Die Site-Mitglieder mit den meisten verdienten Setzlingen. Diese Bestenliste beginnt mit jeder Herausforderung von vorn!',
      action: 'Mehr',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Mein Team',
    content: 'Möchtest Du dieses Team wirklich löschen?',
    'action-confirm': 'Bestätigen',
    'action-cancel': 'Abbrechen',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Mein Team',
    last: 'Möchten Sie dieses Team wirklich verlassen? Sie sind das letzte Mitglied, das Team wird daher gelöscht, wenn Sie gehen.',
    content: 'Möchtest Du dieses Team wirklich verlassen?',
    'action-confirm': 'Bestätigen',
    'action-cancel': 'Abbrechen',
  },
  'remove-member-confirmation': {
    heading: 'Aus dem Team entfernen',
    content_one: 'Möchtest Du {{member}} wirklich aus diesem Team entfernen?',
    content_other: 'Möchtest Du {{count}} Mitglieder wirklich aus diesem Team entfernen?',
    'action-cancel': 'Abbrechen',
    'action-confirm': 'Bestätigen',
  },
  'invitation-modal': {
    caption:
      'Dieses Team gehört zur Website <bold>{{site}}</bold> und macht gerade die Challenge <bold>"{{challenge}}"</bold>. Mitglieder bisher: <bold>{{membersCount}}</bold>.',
    caption_noSite:
      'Dieses Team macht gerade die Challenge <bold>"{{challenge}}"</bold>. Mitglieder bisher: <bold>{{membersCount}}</bold>.',
    caption_noChallenge:
      'Dieses Team gehört zur Website <bold>{{site}}</bold>. Mitglieder bisher: <bold>{{membersCount}}</bold>. Beginnen Sie Ihre Nachhaltigkeitsreise mit {{teamName}}!',
    caption_NoChallengeNoSite:
      'Beginnen Sie Ihre Nachhaltigkeitsreise mit {{teamName}}! Mitglieder bisher: <bold>{{membersCount}}</bold>.',
    title: 'Hey {{name}}!',
    'subtitle-locked':
      '{{referrerName}} hat Sie in das Team {{team}} eingeladen, aber es ist jetzt gesperrt! Sie können diesem Team nicht mehr beitreten.',
    subtitle: '{{referrerName}} lädt Sie ein, dem Team {{team}} beizutreten!',
  },
} satisfies Catalogue<typeof english, 'de'>;
