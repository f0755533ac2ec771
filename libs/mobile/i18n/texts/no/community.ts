/*
 * Holds the Norwegian wording for the community part of the app: leaderboards, member management,
 * team editing, the team, company and site views, the confirmation dialogs and the invitation
 * modal. It is one constant object of nested string groups, with no functions, built once when the
 * module loads. Text is reached by its path of keys, and values such as {{name}} stay in the
 * strings as placeholders to be filled at lookup. The English texts are imported as a type only,
 * so they serve the compile-time check that closes the object and add nothing at run time.
 */
import type { Catalogue } from '../catalogue';
import type { community as english } from '../en/community';

/**
 * Key suffixes choose between variants of a sentence. _one and _other split on number: Norwegian
 * uses _one for 1 and _other for 0, 2 and up. The two forms can need different values: content_one
 * under remove-member-confirmation names {{member}} while content_other shows {{count}}, so a
 * caller handling both cases supplies both. The invitation caption without a suffix needs site,
 * membersCount and challenge; noSite drops site, noChallenge uses teamName in place of challenge,
 * and NoChallengeNoSite needs just membersCount and teamName. Suffixes are case-sensitive.
 * Placeholder names and paired bold tags must survive rewording, or values and formatting are
 * lost.
 */
export const community = {
  title: 'Samfunnet',
  'team-leaderboard': { title: 'Team Leaderboard' },
  'site-leaderboard': { title: 'Nettstedets ledertavle' },
  'member-leaderboard': { title: 'Leaderboard for medlemmer' },
  'invite-members': { title: 'Inviter medlemmer' },
  'member-management': {
    title: 'Administrer medlemmer',
    'team-lead-success_one': 'Suksess! {{leader}} har blitt en teamleder!',
    'team-lead-success_other': 'Suksess! {{count}} medlemmer har blitt teamledere!',
    'name-team-lead': '{{name}} (lagleder)',
    'action-cancel': 'Avbryt',
    'action-edit': 'Rediger',
    'action-make-lead': 'Gjør teamleder',
    'action-remove': 'Fjern',
  },
  'edit-team': {
    'title-edit': 'Rediger teamet ditt',
    'title-create': 'Opprett teamet ditt',
    'error-no-team': 'Du er ikke med i noe team for øyeblikket. Gå tilbake og bli med i et team fra listen.',
    'action-done': 'Ferdig',
    'action-delete': 'Slett team',
    'name-placeholder': 'Skriv inn teamnavnet',
    'error-no-team-name': 'Vennligst skriv inn et teamnavn.',
  },
  team: {
    title: 'Team',
    'join-team': { action: 'Bli med', heading: 'Bli med i teamet ditt' },
    overview: {
      'action-edit': 'Rediger',
      'action-lock': 'Lås',
      'action-unlock': 'Lås opp',
      'action-invite': 'Inviter',
      'action-leave': 'Permisjon',
      'action-manage-members': 'Medlemmer',
      'team-leads_one': '<bold>Lagleder</bold> {{teamLeads, list}}',
      'team-leads_other': '<bold>Teamledere</bold> {{teamLeads, list}}',
      'name-you': '{{name}} (du)',
      'active-member_one': '<bold>{{members}}</bold> Aktivt medlem',
      'active-member_other': '<bold>{{members}}</bold> Aktive medlemmer',
      'team-locked':
        'Dette teamet er <bold>låst</bold>. Ingen nye medlemmer kan bli med før du trykker på <bold>unlock</bold>-ikonet nedenfor.',
      'team-unlocked':
        'Dette teamet er <bold>åpent</bold>. Trykk på <bold>lås</bold>-ikonet nedenfor for å hindre at nye medlemmer blir med.',
      'heading-fallback': 'Mitt lag',
    },
    'member-leaderboard': {
      heading: 'Leaderboard for medlemmer',
      'heading-tooltip':
        'Teammedlemmene som har tjent flest frøplanter. Ledertavlen nullstilles for hver utfordring!',
      action: 'Vis alle',
    },
  },
  company: {
    title: 'Selskap',
    kpis: {
      'active-members_one': 'Aktivt<br>Medlem',
      'active-members_other': 'Aktive<br>Medlemmer',
      'seedlings-earned_one': 'Frøplanter<br>Opptjent',
      'seedlings-earned_other': 'Frøplanter<br>Opptjent',
      'climate-actions_one': 'Klima<br>Handling',
      'climate-actions_other': 'Klima<br>Handlinger',
      'heading-fallback': 'Mitt selskap',
      'heading-tooltip': 'Dette er nøkkeltallene for alle teamene i selskapet ditt.',
    },
    'create-team': {
      content: 'Kom i gang sammen med teamet ditt!',
      heading: 'Opprett ditt eget team',
      action: 'Opprett team',
    },
    'site-leaderboard': { heading: 'Nettstedets ledertavle' },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip': 'Samlet antall frøplanter tjent per sted.',
      action: 'Vis alle',
    },
    'member-leaderboard': {
      heading: 'Leaderboard for medlemmer',
      'heading-tooltip': 'Kollegene som har tjent flest frøplanter gjennom tidene.',
      action: 'Vis alle',
    },
    'join-team': {
      content: 'Bli med i et team, og utfordre kollegene dine!',
      heading: 'Ikke noe team ennå?',
      action: 'Bli med i et team',
    },
  },
  site: {
    title: 'Nettstedet',
    kpis: {
      'heading-fallback': '',
      'heading-tooltip': 'Dette er nøkkeltallene for alle teamene på stedet ditt.',
    },
    'team-leaderboard': {
      heading: 'Team Leaderboard',
      'heading-tooltip':
        'Gjennomsnittlig antall frøplanter tjent per teammedlem. Ledertavlen nullstilles for hver utfordring!',
      action: 'Vis alle',
    },
    'member-leaderboard': {
      heading: 'Leaderboard for medlemmer',
      'heading-tooltip':
        'Medlemmene på stedet som har tjent flest frøplanter. Ledertavlen nullstilles for hver utfordring!',
      action: 'Vis alle',
    },
  },
  'delete-team-confirmation': {
    'name-fallback': 'Mitt lag',
    content: 'Er du sikker på at du vil slette dette teamet?',
    'action-confirm': 'Bekreft',
    'action-cancel': 'Avbryt',
  },
  'leave-team-confirmation': {
    'name-fallback': 'Mitt lag',
    last: 'Er du sikker på at du vil forlate dette teamet? Du er det siste medlemmet, så teamet blir slettet når du går.',
    content: 'Er du sikker på at du vil forlate dette teamet?',
    'action-confirm': 'Bekreft',
    'action-cancel': 'Avbryt',
  },
  'remove-member-confirmation': {
    heading: 'Fjern medlem',
    content_one: 'Er du sikker på at du vil fjerne {{member}} fra dette teamet?',
    content_other: 'Er du sikker på at du vil fjerne {{count}} medlemmer fra dette teamet?',
    'action-cancel': 'Avbryt',
    'action-confirm': 'Bekreft',
  },
  'invitation-modal': {
    caption:
      'Dette teamet hører til stedet <bold>{{site}}</bold>. Det har <bold>{{membersCount}} medlemmer</bold> og er i gang med utfordringen <bold>"{{challenge}}"</bold>.',
    caption_noSite:
      'Dette teamet har <bold>{{membersCount}} medlemmer</bold> og er i gang med utfordringen <bold>“{{challenge}}”</bold>.',
    caption_noChallenge:
      'Dette teamet hører til stedet <bold>{{site}}</bold>. Det har <bold>{{membersCount}} medlemmer</bold>. Start bærekraftsreisen din sammen med {{teamName}}.',
    caption_NoChallengeNoSite:
      'Dette teamet har <bold>{{membersCount}} medlemmer</bold>. Start bærekraftsreisen din sammen med {{teamName}}.',
    title: 'Hei, {{name}}!',
    'subtitle-locked':
      '{{referrerName}} inviterte deg til teamet {{team}}, men nå er det låst! Du kan ikke lenger bli med i dette teamet.',
    subtitle: '{{referrerName}} inviterer deg til teamet {{team}}!',
  },
} satisfies Catalogue<typeof english, 'no'>;
