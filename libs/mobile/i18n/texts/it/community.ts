/*
 * Gives the Italian wording for the social side of the app: team, site and company pages, their
 * leaderboards, member management, and the confirmations for leaving, deleting or removing. The
 * same small vocabulary of heading, heading-tooltip and action recurs under each leaderboard, so a
 * lookup needs the full path to tell a team's board from a site's. The tooltips carry the real
 * difference between boards, namely what is counted and whether the ranking restarts with each
 * challenge. Names, counts and lists arrive through placeholders when a string is displayed.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Singular and plural may need different data: team-lead-success and the remove-member content
 * print a name for one member but a count for several, so 3 gives "Vuoi rimuovere 3 membri". The
 * ", list" in teamLeads is a formatter that expects an array of names, not a joined string.
 * Invitation captions drop whatever is absent, the site, the challenge or both; suffixes are
 * case-sensitive, and NoChallengeNoSite starts with a capital unlike the others. The captions
 * without a challenge use teamName, while the subtitles use team. The team-locked text quotes the
 * action-unlock label "Sbloccare", so change both together.
 */
export const community = {
  title: 'Comunità',
  'team-leaderboard': { title: 'Classifica della squadra' },
  'site-leaderboard': { title: 'Classifica del sito' },
  'member-leaderboard': { title: 'Classifica dei membri' },
  'invite-members': { title: 'Invita membri' },
  'member-management': {
    title: 'Gestisci membri',
    'team-lead-success_one': 'Fatto! {{leader}} è diventato Team Lead!',
    'team-lead-success_other': 'Fatto! {{count}} membri sono diventati Team Lead!',
    'name-team-lead': '{{name}} (responsabile del team)',
    'action-cancel': 'Annulla',
    'action-edit': 'Modificare',
    'action-make-lead': 'Diventa caposquadra',
    'action-remove': 'Rimuovere',
  },
  'edit-team': {
    'title-edit': 'Modifica la tua squadra',
    'title-create': 'Crea la tua squadra',
    'error-no-team':
      "Al momento non fai parte di nessuna squadra. Torna indietro e scegline una dall'elenco.",
    'action-done': 'Fatto',
    'action-delete': 'Elimina squadra',
    'name-placeholder': 'Nome della tua squadra',
    'error-no-team-name': 'Inserisci un nome per la squadra.',
  },
  team: {
    title: 'Squadra',
    'join-team': { action: 'Giuntura', heading: 'Unisciti alla tua squadra' },
    overview: {
      'action-edit': 'Modificare',
      'action-lock': 'Serratura',
      'action-unlock': 'Sbloccare',
      'action-invite': 'Invitare',
      'action-leave': 'Partire',
      'action-manage-members': 'Membri',
      'team-leads_one': '<bold>Responsabile del team</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Responsabili del team</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (Tu)',
      'active-member_one': '<bold>{{members}}</bold> membro attivo',
      'active-member_other': '<bold>{{members}}</bold> membri attivi',
      'team-locked':
        'Questo team è <bold>bloccato</bold>. Nessun nuovo membro può unirsi finché non premi <bold>Sbloccare</bold> qui sotto.',
      'team-unlocked':
        "Questa squadra è <bold>sbloccata</bold>. Premi l'icona del lucchetto<bold></bold> qui sotto per impedire a nuovi membri di unirsi.",
      'heading-fallback': 'La mia squadra',
    },
    'member-leaderboard': {
      heading: 'Classifica dei membri',
      'heading-tooltip':
        'I membri della squadra che hanno guadagnato più piantine. Questa classifica riparte da zero a ogni sfida!',
      action: 'Mostra tutto',
    },
  },
  company: {
    title: 'Azienda',
    kpis: {
      'active-members_one': 'Membro<br>attivo',
      'active-members_other': '<br>membri attivi',
      'seedlings-earned_one': 'Piantine<br>guadagnate',
      'seedlings-earned_other': 'Piantine<br>guadagnate',
      'climate-actions_one': 'Azione sul clima<br>',
      'climate-actions_other': 'Azioni<br>sul clima',
      'heading-fallback': 'La mia compagnia',
      'heading-tooltip': 'Questi sono i KPI di tutte le squadre della tua azienda.',
    },
    'create-team': {
      content: 'Inizia a collaborare con i tuoi compagni di squadra!',
      heading: 'Crea la tua squadra',
      action: 'Crea squadra',
    },
    'site-leaderboard': { heading: 'Classifica del sito' },
    'team-leaderboard': {
      heading: 'Classifica della squadra',
      'heading-tooltip': 'Numero totale di piantine guadagnate per sito.',
      action: 'Mostra tutto',
    },
    'member-leaderboard': {
      heading: 'Classifica dei membri',
      'heading-tooltip': 'I colleghi che hanno guadagnato più piantine in assoluto.',
      action: 'Mostra tutto',
    },
    'join-team': {
      content: 'Unisciti a una squadra per entrare in gioco e sfidare i tuoi colleghi!',
      heading: 'Nessuna squadra ancora?',
      action: 'Unisciti alla squadra',
    },
  },
  site: {
    title: 'Luogo',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Questi sono i KPI di tutte le squadre del tuo sito.',
    },
    'team-leaderboard': {
      heading: 'Classifica della squadra',
      'heading-tooltip':
        'Numero medio di piantine guadagnate per membro della squadra. Questa classifica riparte da zero a ogni sfida!',
      action: 'Mostra tutto',
    },
    'member-leaderboard': {
      heading: 'Classifica dei membri',
      'heading-tooltip':
        'I membri del sito che hanno guadagnato più piantine. Questa classifica riparte da zero a ogni sfida!',
      action: 'Mostra tutto',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'La mia squadra',
    content: 'Vuoi davvero eliminare questa squadra?',
    'action-confirm': 'Confermare',
    'action-cancel': 'Annulla',
  },
  'leave-team-confirmation': {
    'name-fallback': 'La mia squadra',
    last: "Vuoi davvero lasciare questa squadra? Sei l'ultimo membro: se te ne vai, la squadra verrà eliminata.",
    content: 'Vuoi davvero lasciare questa squadra?',
    'action-confirm': 'Confermare',
    'action-cancel': 'Annulla',
  },
  'remove-member-confirmation': {
    heading: 'Rimuovi membro',
    content_one: 'Vuoi rimuovere {{member}} da questo team?',
    content_other: 'Vuoi rimuovere {{count}} membri da questo team?',
    'action-cancel': 'Annulla',
    'action-confirm': 'Confermare',
  },
  'invitation-modal': {
    caption:
      'Questa squadra del sito <bold>{{site}}</bold> sta affrontando la sfida <bold>“{{challenge}}”</bold>. Membri: <bold>{{membersCount}}</bold>.',
    caption_noSite:
      'Questa squadra sta affrontando la sfida <bold>“{{challenge}}”</bold>. Membri: <bold>{{membersCount}}</bold>.',
    caption_noChallenge:
      'Questa squadra fa parte del sito <bold>{{site}}</bold>. Membri: <bold>{{membersCount}}</bold>. Inizia il tuo percorso di sostenibilità con {{teamName}}!',
    caption_NoChallengeNoSite:
      'Membri di questa squadra: <bold>{{membersCount}}</bold>. Inizia il tuo percorso di sostenibilità con {{teamName}}!',
    title: 'Ehi {{name}}!',
    'subtitle-locked':
      '{{referrerName}} ti ha invitato a unirti alla squadra {{team}}, ma ora è bloccata! Non puoi più unirti a questa squadra.',
    subtitle: '{{referrerName}} ti invita a unirti alla squadra {{team}}!',
  },
} satisfies Catalogue<typeof english, 'it'>;
