/*
 * Carries the Italian wording for a sustainability challenge through its whole course: the
 * announcement, the start, the daily review, rewards and streaks, and the closing summary with
 * rankings. The strings are inert data; placeholders in {{...}} receive their figures at display
 * time, and tags such as <bold>, <br> or <position> tell the renderer where to style or break.
 * Variant keys let the caller pick a sentence by plural form, by rank, or by whether trees or
 * square metres are being counted. The English text serves only as a type, against which the
 * structure is checked.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * Some numbers are written into the sentences rather than passed in. The 10 seconds appear in the
 * start, reflection and review sheets, and the streak rules state rewards of 2 and 3 seedlings, so
 * a change to those values in the app needs edits here too. In rule_3_seedling the days are
 * placeholders: streak 3 and third 5 read "di 3 giorni: arriva a 5 giorni". Italian uses the
 * singular for 1 but not for 0, so a cost of 1 gives "1 credito" and 10 gives "10 crediti".
 * summary-trees needs treesPlanted, while summary and summary-sqm need sqmRestored.
 */
export const challenge = {
  'bottom-tab-label': 'Sfida',
  'team-position': '<bold>{{teamPosition}}</bold> Posizione nella squadra',
  'total-teams_one': 'Tra <bold>{{teams}}</bold> Squadra',
  'total-teams_other': 'Tra tutte <bold>{{teams}}</bold> squadre',
  'team-progress': 'Progresso della squadra',
  'average-seedlings-earned_one': 'Media<br>Piantina<br>Guadagnata',
  'average-seedlings-earned_other': 'Media<br>piantine<br>guadagnate',
  'your-progress': 'I tuoi progressi',
  'challenge-rules_one':
    '• Mantieni la tua serie per ottenere più crediti di piantina e ripristinare più terreno forestale (1 m² = {{cost}} credito di piantina).<br>• Lo scopo della sfida è guadagnare più piantine possibile. <br>• Nel fine settimana le serie sono in pausa',
  'challenge-rules_other':
    '• Mantieni la tua serie per ottenere più crediti di piantina e ripristinare più terreno forestale (1 m² = {{cost}} crediti di piantina).<br>• Lo scopo della sfida è guadagnare più piantine possibile. <br>• Nel fine settimana le serie sono in pausa',
  'seedlings-earned_one': 'Piantina<br>guadagnato',
  'seedlings-earned_other': 'Piantine<br>guadagnate',
  actions: {
    skip: 'Saltare',
    'header-question': 'Come eri consapevole?',
    'header-actions': 'Azioni di sfida',
    'cta-continue': 'Continua',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Date: <date>{{duration}}</date>',
    'members-screen': 'Membri',
    'team-number-text_one': '+ {{remainingMembers}} membri',
    'team-number-text_other': '+ {{remainingMembers}} membri',
    'challenge-description': 'Descrizione: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'La sfida è terminata',
      'summary-trees':
        'Congratulazioni! In <bold>{{duration}} giorni</bold> tu e {{participants}} dei tuoi colleghi avete guadagnato <bold>{{seedlingsEarned}} piantine</bold>, risparmiato circa <bold>{{estimatedCO2Reduction}} kg di CO2</bold>, piantato <bold>{{treesPlanted}} alberi</bold> e completato <bold>{{totalActions}} azioni</bold>.',
      summary:
        'In <bold>{{duration}}</bold> giorni tu e {{participants}} dei tuoi colleghi avete guadagnato <bold>{{seedlingsEarned}}</bold> piantine, risparmiato circa <bold>{{estimatedCO2Reduction}}</bold> kgCO2, ripristinato <bold>{{sqmRestored}}</bold> mq di terreno e completato <bold>{{totalActions}}</bold> azioni.',
      'summary-sqm':
        'Congratulazioni! In <bold>{{duration}} giorni</bold> tu e {{participants}} dei tuoi colleghi avete guadagnato <bold>{{seedlingsEarned}} piantine</bold>, risparmiato circa <bold>{{estimatedCO2Reduction}} kgCO2</bold>, ripristinato <bold>{{sqmRestored}} mq</bold> di terreno e completato <bold>{{totalActions}} azioni</bold>.',
      'challenge-end-subtitle': 'Trovi sempre questo riepilogo nella storia delle sfide.',
      'personal-title': 'Risultati personali',
    },
    'history-overview': {
      'challenge-duration': 'Date: {{date}}',
      'active-users-subtitle': 'Utenti più attivi',
      'active-teams-subtitle': 'Squadre più attive',
      'seedling-progress-title': 'Progresso delle piantine',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Sito<br>Piantine<br>Progresso',
      'rank-1': '{{name}} - <position>1° posto!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2° posto!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3° posto!</position>\u00a0✌️',
      'user-rank-other': 'guadagnato {{seedlings}} piantine!',
      'user-rank-self': 'Congratulazioni, avete guadagnato {{seedlings}} piantine!',
      'team-rank-other': 'guadagnato {{seedlings}} piantine per membro!',
      'team-rank-self': 'Congratulazioni, la tua squadra ha guadagnato {{seedlings}} piantine per membro!',
    },
    'notification-setting': {
      'notification-title': 'Notifiche di revisione giornaliere',
      'notification-tooltip':
        "Ogni giorno, all'ora scelta, riceverete un promemoria per la revisione dei vostri progressi, a meno che non l'abbiate già fatta.",
      'toggle-text': 'Attiva le notifiche',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Giorni consecutivi',
    'streak-overlay-subtitle_other': 'Giorni consecutivi',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} min.',
      'action-learn': 'Per saperne di più',
    },
    'challenge-history-screen': { button: 'Dettagli' },
  },
  'challenge-start-sheet': {
    heading: 'Sfida "{{challenge}}"',
    text: 'Dopo una breve introduzione avrete 10 secondi per completare il vostro esame di oggi per la sfida <bold>"{{challenge}}"</bold>',
    cta: 'Inizia la sfida',
  },
  'streak-overlay': {
    rule_1_seedling:
      'Fantastico! Mantieni la tua serie per continuare a guadagnare 3 piantine per recensione!',
    rule_2_seedling:
      'La tua serie è di 2 giorni: fai la recensione anche domani per iniziare a guadagnare 2 piantine per recensione.',
    rule_3_seedling:
      'La tua serie è di {{streak}} giorni: arriva a {{third}} giorni per iniziare a guadagnare 3 piantine per recensione.',
    title: 'Ottimo lavoro!',
    text: 'Le serie aumentano le tue ricompense giornaliere di piantine!',
    cta: 'Continua',
  },
  'no-challenge': {
    heading: 'Nessuna sfida attiva',
    'heading-card': 'Nessuna sfida',
    text: 'Al momento non ci sono sfide in programma per te. Se vuoi continuare a fare la differenza, parlane con il team di sostenibilità della tua azienda.',
  },
  'reflection-sheet': {
    text: 'Prenditi 10 secondi per riflettere sul tuo comportamento e rivederlo.',
    'cta-no': 'NO',
    'cta-yes': 'SÌ',
  },
  'upcoming-challenge': {
    heading: 'Prossima sfida',
    subheading: 'La sfida inizia tra:',
    'text-notifications-disabled': 'Premi questo pulsante per attivare le notifiche sulla sfida.',
    cta: 'Avvisami',
    'text-notifications-enabled': "Riceverai una notifica all'inizio della sfida.",
  },
  'content-reward': {
    header: 'Premio della conoscenza',
    explanation_one:
      'Eccezionale! Hai guadagnato <bold>{{amount}} piantina</bold> imparando qualcosa sulla sostenibilità.',
    explanation_other:
      'Eccezionale! Hai guadagnato <bold>{{amount}} piantine</bold> imparando qualcosa sulla sostenibilità.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Piantina',
    seedlings_other: '{{amount}} piantine',
    'cta-restore': 'Ristabilire',
    'cta-plant': 'Pianta',
    'cta-great': 'Grande',
    'explanation-welcome-reward':
      'Eccezionale! Il tuo impegno quotidiano viene ricompensato con delle piantine. Come regalo di benvenuto ne ricevi altre per ripristinare il tuo primo metro quadrato di terreno!',
    explanation:
      'Eccezionale! Il tuo impegno quotidiano viene ricompensato con delle piantine. Guadagna {{smallestCost}} piantine per ripristinare 1 m² di terreno!',
    'explanation-trees-welcome-reward':
      'Eccezionale! Il tuo impegno quotidiano viene ricompensato con delle piantine. Come regalo di benvenuto ne ricevi altre per piantare il tuo primo albero!',
    'explanation-trees':
      'Eccezionale! Il tuo impegno quotidiano viene ricompensato con delle piantine. Guadagna {{smallestCost}} piantine per piantare un albero!',
    'header-welcome-reward': 'Premio di benvenuto!',
    header: 'Premio giornaliero!',
    'explanation-streak':
      'Eccezionale! Grazie alla tua serie, la ricompensa giornaliera comprende delle piantine extra.',
    'explanation-impact_one':
      'Eccezionale! Hai completato <bold>{{numberOfActions}} azione di sfida</bold> e forse hai persino ridotto le tue emissioni giornaliere di <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'Eccezionale! Hai completato <bold>{{numberOfActions}} azioni di sfida</bold> e forse hai persino ridotto le tue emissioni giornaliere di <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Fai la revisione di oggi',
    text: 'Ehi, <bold>{{user}}!</bold> Prenditi 10 secondi e completa la revisione della sfida <bold>“{{challenge}}”</bold>. Si parte!',
    cta: 'Fai la revisione',
  },
  'tip-of-the-day': { header: 'Consiglio del giorno!', 'cta-got-it': 'Fatto' },
} satisfies Catalogue<typeof english, 'it'>;
