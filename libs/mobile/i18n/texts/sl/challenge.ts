/*
 * Provides the Slovenian text for the challenge tab, from the upcoming notice and start sheet
 * through the daily review, streaks and rewards to the final summary and rankings. Callers pick a
 * key and supply the {{…}} values, while tags such as <bold>, <date> and <position> mark the parts
 * to be styled and <br> fixes a line break. Some numbers are written into the sentences instead of
 * being passed in, among them the 10-second review and the 2 or 3 seedlings per review in the
 * streak rules. Changing those amounts in the app therefore means editing these strings too.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

export const challenge = {
  'bottom-tab-label': 'Izziv',
  'team-position': 'Uvrstitev ekipe: <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Izmed <bold>{{teams}}</bold> ekipe',
  'total-teams_other': 'Izmed vseh <bold>{{teams}}</bold> ekip',
  'team-progress': 'Ekipni napredek',
  'average-seedlings-earned_one': 'Povprečno<br>zaslužena<br>sadika',
  'average-seedlings-earned_other': 'Povprečno<br>zaslužene<br>sadike',
  'your-progress': 'Vaš napredek',
  'challenge-rules_one':
    '• Ohranjajte svoj niz, da pridobite več kreditov za sadike in obnovite več gozdnih površin (1 m² = {{cost}} kreditov za sadike).<br>• Cilj izziva je zaslužiti čim več sadik. <br>• Nizi med vikendom mirujejo.',
  'challenge-rules_other':
    '• Ohranjajte svoj niz, da pridobite več kreditov za sadike in obnovite več gozdnih površin (1 m² = {{cost}} kreditov za sadike).<br>• Cilj izziva je zaslužiti čim več sadik. <br>• Nizi med vikendom mirujejo.',
  'seedlings-earned_one': 'Zaslužena<br>sadika',
  'seedlings-earned_other': 'Zaslužene<br>sadike',
  actions: {
    skip: 'Preskoči',
    'header-question': 'Kako si bil pozoren?',
    'header-actions': 'Izzivna dejanja',
    'cta-continue': 'Nadaljuj',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Trajanje: <date>{{duration}}</date>',
    'members-screen': 'člani',
    'team-number-text_one': 'Drugi člani: {{remainingMembers}}',
    'team-number-text_other': 'Drugi člani: {{remainingMembers}}',
    'challenge-description': 'Opis: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Izziv se je končal',
      'summary-trees':
        'Čestitke! V <bold>{{duration}} dneh</bold> ste skupaj s sodelavci ({{participants}}) zaslužili <bold>{{seedlingsEarned}} sadik</bold>, zmanjšali emisije za približno <bold>{{estimatedCO2Reduction}} kgCO2</bold>, posadili <bold>{{treesPlanted}} dreves</bold> in opravili <bold>{{totalActions}} ukrepov</bold>.',
      summary:
        'V <bold>{{duration}}</bold> dneh ste skupaj s sodelavci ({{participants}}) zaslužili <bold>{{seedlingsEarned}}</bold> sadik, zmanjšali emisije za približno <bold>{{estimatedCO2Reduction}}</bold> kgCO2, obnovili <bold>{{sqmRestored}}</bold> kvadratnih metrov zemlje in opravili <bold>{{totalActions}}</bold> dejavnosti.',
      'summary-sqm':
        'Čestitke! V <bold>{{duration}} dneh</bold> ste skupaj s sodelavci ({{participants}}) zaslužili <bold>{{seedlingsEarned}} sadik</bold>, zmanjšali emisije za približno <bold>{{estimatedCO2Reduction}} kgCO2</bold>, obnovili <bold>{{sqmRestored}} kvadratnih metrov</bold> zemlje in opravili <bold>{{totalActions}} ukrepov</bold>.',
      'challenge-end-subtitle': 'Ta povzetek lahko vedno najdete v zgodovini izzivov.',
      'personal-title': 'Osebni dosežki',
    },
    'history-overview': {
      'challenge-duration': 'Trajanje: {{date}}',
      'active-users-subtitle': 'Najaktivnejši uporabniki',
      'active-teams-subtitle': 'Najaktivnejše ekipe',
      'seedling-progress-title': 'Napredek sadik',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Spletna stran:<br>napredek<br>sadik',
      'rank-1': '{{name}} - <position>1. mesto!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2. mesto!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3. mesto!</position>\u00a0✌️',
      'user-rank-other': 'je zaslužil {{seedlings}} sadik!',
      'user-rank-self': 'Čestitke, zaslužili ste {{seedlings}} sadik!',
      'team-rank-other': 'je zaslužila {{seedlings}} sadik na člana!',
      'team-rank-self': 'Čestitke, vaša ekipa je zaslužila {{seedlings}} sadik na člana!',
    },
    'notification-setting': {
      'notification-title': 'Obvestila o dnevnem pregledu',
      'notification-tooltip':
        'Vsak dan boste ob izbranem času prejeli opomnik, da pregledate svoj napredek (razen če ste ga tisti dan že pregledali).',
      'toggle-text': 'Omogoči obvestila',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Dnevni niz',
    'streak-overlay-subtitle_other': 'Dnevni niz',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} min',
      'action-learn': 'Nauči se več',
    },
    'challenge-history-screen': { button: 'Podrobnosti' },
  },
  'challenge-start-sheet': {
    heading: '“{{challenge}}” Izziv',
    text: 'Čaka vas kratek uvod v izziv, nato pa 10 sekund za današnji pregled <bold>“{{challenge}}”</bold>',
    cta: 'Začnite izziv',
  },
  'streak-overlay': {
    rule_1_seedling: 'Ti si neverjeten! Ohranite svoj niz in še naprej zaslužite po 3 sadike na oceno!',
    rule_2_seedling: 'Ste v 2-dnevnem nizu. Opravite pregled tudi jutri in zaslužite po 2 sadiki na oceno.',
    rule_3_seedling:
      'Ste v {{streak}}-dnevnem nizu. Dosezite {{third}}-dnevni niz in zaslužite po 3 sadike na pregled.',
    title: 'Odlično!',
    text: 'Streaks povečujejo vaše dnevne nagrade v sadikah!',
    cta: 'Nadaljuj',
  },
  'no-challenge': {
    heading: 'Ni aktivnega izziva',
    'heading-card': 'Ni izziva',
    text: 'Za vas trenutno ni načrtovanih izzivov. Če želite še naprej imeti pozitiven vpliv, se pogovorite z ekipo za trajnost v svojem podjetju.',
  },
  'reflection-sheet': {
    text: 'Vzemite si 10 sekund za razmislek o svojem vedenju in opravite pregled.',
    'cta-no': 'ne',
    'cta-yes': 'ja',
  },
  'upcoming-challenge': {
    heading: 'Prihajajoči izziv',
    subheading: 'Izziv se začne čez:',
    'text-notifications-disabled': 'Pritisnite ta gumb, da omogočite obvestila o izzivu.',
    cta: 'Obvesti me',
    'text-notifications-enabled': 'O začetku izziva boste obveščeni.',
  },
  'content-reward': {
    header: 'Nagrada za znanje',
    explanation_one: 'super! <bold>{{amount}} Sadika</bold> je vaša, ker ste se učili o trajnosti.',
    explanation_other:
      'super! Zaslužili ste <bold>{{amount}} Seedlings</bold>, ker ste se učili o trajnosti.',
  },
  'daily-reward': {
    seedlings_one: 'Sadika: {{amount}}',
    seedlings_other: 'Sadike: {{amount}}',
    'cta-restore': 'Obnovi',
    'cta-plant': 'Posadi',
    'cta-great': 'Odlično',
    'explanation-welcome-reward':
      'super! Za vsakodnevno zavzetost vas nagrajujemo s sadikami. Kot darilo dobrodošlice prejmete dodatne sadike za obnovo svojega prvega kvadratnega metra zemlje!',
    explanation:
      'super! Za vsakodnevno zavzetost vas nagrajujemo s sadikami. Zaslužite {{smallestCost}} sadik za obnovo 1 m² zemlje!',
    'explanation-trees-welcome-reward':
      'super! Za vsakodnevno zavzetost vas nagrajujemo s sadikami. Kot darilo dobrodošlice prejmete dodatne sadike, da posadite svoje prvo drevo!',
    'explanation-trees':
      'super! Za vsakodnevno zavzetost vas nagrajujemo s sadikami. Zaslužite {{smallestCost}} sadik in posadite eno drevo!',
    'header-welcome-reward': 'Nagrada dobrodošlice!',
    header: 'Dnevna nagrada!',
    'explanation-streak': 'super! Ker ohranjate svoj niz, vaša dnevna nagrada prinaša dodatne sadike.',
    'explanation-impact_one':
      'super! Opravili ste <bold>{{numberOfActions}} izziv</bold> in s tem svoje dnevne emisije morda zmanjšali celo za <bold>{{impact}}gCO₂</bold>.',
    'explanation-impact_other':
      'super! Opravljeni izzivi: <bold>{{numberOfActions}}</bold>. S tem ste svoje dnevne emisije morda zmanjšali celo za <bold>{{impact}}gCO₂</bold>.',
  },
  'review-sheet': {
    heading: 'Naredite današnji pregled',
    text: 'Živjo, <bold>{{user}}!</bold> Vzemite si 10 sekund in opravite pregled <bold>“{{challenge}}”</bold>. Gremo!',
    cta: 'Naredite pregled',
  },
  'tip-of-the-day': { header: 'Nasvet dneva', 'cta-got-it': 'Razumem' },
} satisfies Catalogue<typeof english, 'sl'>;
