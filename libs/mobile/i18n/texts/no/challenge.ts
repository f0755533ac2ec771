/*
 * Provides the Norwegian wording for the whole course of a challenge: the wait before it starts,
 * the daily review, streaks and rewards, and the summary and rankings once it is over. The strings
 * are templates, with double braces marking values to fill in and tags such as <bold>, <position>
 * and <br> marking emphasis and line breaks. Where a number affects the grammar, a pair of keys
 * ending in _one and _other carries both forms. The English texts serve only as a compile-time
 * type to check against, so nothing from that module is loaded through this import.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

export const challenge = {
  'bottom-tab-label': 'Utfordring',
  'team-position': 'Plass nr. <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Blant <bold>{{teams}}</bold> Team',
  'total-teams_other': 'Blant alle <bold>{{teams}}</bold> team',
  'team-progress': 'Team fremgang',
  'average-seedlings-earned_one': 'Gjennomsnitt<br>Frøplante<br>Opptjent',
  'average-seedlings-earned_other': 'Gjennomsnitt<br>Frøplanter<br>Opptjent',
  'your-progress': 'Din fremgang',
  'challenge-rules_one':
    '• Hold rekken gående for å tjene flere frøplanter og restaurere mer skogland (1 m² = {{cost}} frøplante).<br>• Målet med utfordringen er å tjene så mange frøplanter som mulig. <br>• Rekken tar pause i helgen.',
  'challenge-rules_other':
    '• Hold rekken gående for å tjene flere frøplanter og restaurere mer skogland (1 m² = {{cost}} frøplanter).<br>• Målet med utfordringen er å tjene så mange frøplanter som mulig. <br>• Rekken tar pause i helgen.',
  'seedlings-earned_one': 'Frøplante<br>Opptjent',
  'seedlings-earned_other': 'Frøplanter<br>Opptjent',
  actions: {
    skip: 'Hopp over',
    'header-question': 'Hvilke gode valg tok du?',
    'header-actions': 'Utfordringshandlinger',
    'cta-continue': 'Fortsett',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Datoer: <date>{{duration}}</date>',
    'members-screen': 'Medlemmer',
    'team-number-text_one': '+ {{remainingMembers}} medlemmer',
    'team-number-text_other': '+ {{remainingMembers}} medlemmer',
    'challenge-description': 'Beskrivelse: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Utfordringen er over',
      'summary-trees':
        'Gratulerer! På <bold>{{duration}} dager</bold> har du og {{participants}} av kollegene dine tjent <bold>{{seedlingsEarned}} frøplanter</bold>, kuttet omtrent <bold>{{estimatedCO2Reduction}} kgCO2</bold>, plantet <bold>{{treesPlanted}} trær</bold> og fullført <bold>{{totalActions}} handlinger</bold>.',
      summary:
        'På <bold>{{duration}}</bold> dager har du og {{participants}} av kollegene dine tjent <bold>{{seedlingsEarned}}</bold> frøplanter, kuttet omtrent <bold>{{estimatedCO2Reduction}}</bold> kgCO2, restaurert <bold>{{sqmRestored}}</bold> kvm natur og fullført <bold>{{totalActions}}</bold> handlinger.',
      'summary-sqm':
        'Gratulerer! På <bold>{{duration}} dager</bold> har du og {{participants}} av kollegene dine tjent <bold>{{seedlingsEarned}} frøplanter</bold>, kuttet omtrent <bold>{{estimatedCO2Reduction}} kgCO2</bold>, restaurert <bold>{{sqmRestored}} kvm</bold> natur og fullført <bold>{{totalActions}} handlinger</bold>.',
      'challenge-end-subtitle': 'Du finner alltid denne oppsummeringen under Historie.',
      'personal-title': 'Dine egne resultater',
    },
    'history-overview': {
      'challenge-duration': 'Datoer: {{date}}',
      'active-users-subtitle': 'Mest aktive brukere',
      'active-teams-subtitle': 'Mest aktive team',
      'seedling-progress-title': 'Fremgang i frøplanter',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Sted<br>Frøplanter<br>Fremgang',
      'rank-1': '{{name}} - <position>1. plass!</position>\u2060👑',
      'rank-2': '{{name}} - <position>2. plass!</position>\u2060🏆',
      'rank-3': '{{name}} - <position>3. plass!</position>\u2060✌️',
      'user-rank-other': 'tjente {{seedlings}} frøplanter!',
      'user-rank-self': 'Gratulerer, du tjente {{seedlings}} frøplanter!',
      'team-rank-other': 'tjente {{seedlings}} frøplanter per medlem!',
      'team-rank-self': 'Gratulerer, teamet ditt tjente {{seedlings}} frøplanter per medlem!',
    },
    'notification-setting': {
      'notification-title': 'Daglige anmeldelsesvarsler',
      'notification-tooltip':
        'Hver dag får du en påminnelse om dagens anmeldelse på tidspunktet du har valgt, med mindre du allerede har gjort den.',
      'toggle-text': 'Slå på varsler',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Day Streak',
    'streak-overlay-subtitle_other': 'Days Streak',
    'deep-dive-screen': {
      'content-description_one': '{{description}} • {{readingTime}} min',
      'content-description_other': '{{description}} • {{readingTime}} min',
      'action-learn': 'Lære mer',
    },
    'challenge-history-screen': { button: 'Detaljer' },
  },
  'challenge-start-sheet': {
    heading: 'Utfordringen “{{challenge}}”',
    text: 'Du får en kort innføring i utfordringen og har så 10 sekunder på deg til å fullføre dagens anmeldelse av <bold>“{{challenge}}”</bold>.',
    cta: 'Start utfordringen',
  },
  'streak-overlay': {
    rule_1_seedling:
      'Du er fantastisk! Hold streaken gående, så fortsetter du å tjene 3 frøplanter per anmeldelse!',
    rule_2_seedling:
      'Du har en rekke på 2 dager. Gjør anmeldelsen i morgen også, så begynner du å tjene 2 frøplanter per anmeldelse.',
    rule_3_seedling:
      'Du har en serie på {{streak}} dager. Når du kommer til {{third}} dager, begynner du å tjene 3 frøplanter per anmeldelse.',
    title: 'Flott jobb!',
    text: 'Jo lengre rekke, desto større daglig belønning!',
    cta: 'Fortsett',
  },
  'no-challenge': {
    heading: 'Ingen aktiv utfordring',
    'heading-card': 'Ingen utfordring',
    text: 'Det er ingen utfordringer planlagt for deg akkurat nå. Vil du fortsette å gjøre en forskjell, kan du ta en prat med bærekraftsteamet i selskapet ditt.',
  },
  'reflection-sheet': {
    text: 'Bruk 10 sekunder på å reflektere over vanene dine og gjøre anmeldelsen.',
    'cta-no': 'Nei',
    'cta-yes': 'Ja',
  },
  'upcoming-challenge': {
    heading: 'Kommende utfordring',
    subheading: 'Utfordringen starter om:',
    'text-notifications-disabled': 'Trykk på knappen for å slå på varsler om utfordringen.',
    cta: 'Varsle meg',
    'text-notifications-enabled': 'Du får et varsel når utfordringen starter.',
  },
  'content-reward': {
    header: 'Kunnskapsbelønning',
    explanation_one: 'Flott! Du tjente <bold>{{amount}} frøplante</bold> på å lære om bærekraft.',
    explanation_other: 'Flott! Du tjente <bold>{{amount}} frøplanter</bold> på å lære om bærekraft.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Frøplante',
    seedlings_other: '{{amount}} Frøplanter',
    'cta-restore': 'Restaurere',
    'cta-plant': 'Anlegg',
    'cta-great': 'Flott',
    'explanation-welcome-reward':
      'Flott! Du belønnes med frøplanter for den daglige innsatsen din. Som velkomstgave får du ekstra frøplanter, så du kan restaurere din første kvadratmeter natur!',
    explanation:
      'Flott! Du belønnes med frøplanter for den daglige innsatsen din. Tjen {{smallestCost}} frøplanter for å gjenopprette 1m² natur!',
    'explanation-trees-welcome-reward':
      'Flott! Du belønnes med frøplanter for den daglige innsatsen din. Som velkomstgave får du ekstra frøplanter, så du kan plante ditt første tre!',
    'explanation-trees':
      'Flott! Du belønnes med frøplanter for den daglige innsatsen din. Tjen {{smallestCost}} frøplanter for å plante et tre!',
    'header-welcome-reward': 'Velkomstbelønning!',
    header: 'Daglig belønning!',
    'explanation-streak':
      'Flott! Du har en strek gående, og den gir deg ekstra frøplanter i den daglige belønningen.',
    'explanation-impact_one':
      'Flott! Du fullførte <bold>{{numberOfActions}} Challenge Action</bold> og kan til og med ha kuttet dagens utslipp med <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Flott! Du fullførte <bold>{{numberOfActions}} Challenge Actions</bold> og kan til og med ha kuttet dagens utslipp med <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Gjør dagens anmeldelse',
    text: 'Hei, <bold>{{user}}!</bold> Bruk 10 sekunder på å fullføre anmeldelsen av <bold>“{{challenge}}”</bold>. Kom igjen!',
    cta: 'Gjør anmeldelsen',
  },
  'tip-of-the-day': { header: 'Dagens tips!', 'cta-got-it': 'Har det' },
} satisfies Catalogue<typeof english, 'no'>;
