/*
 * Provides the Dutch wording of the challenge area as one nested object of strings, measured at
 * compile time against the English catalogue, which is imported as a type only and so leaves
 * nothing behind at run time. The strings are finished texts except for their `{{...}}` slots,
 * which take values when a text is shown, and tags such as `<bold>`, which mark parts for special
 * rendering. The names in both are identifiers, not Dutch words, so a translation may move them
 * about but must keep their spelling. Keys ending in `_one` and `_other` are the two plural forms
 * that Dutch distinguishes.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

/**
 * One string serves both `challenge-rules_one` and `challenge-rules_other`, because its wording is
 * the same for either form; an edit here changes the two together. The line breaks of the list are
 * `<br>` tags and the bullets are ordinary characters, so a further rule goes inside the string
 * with `<br>•` in front of it. The price of a square metre is left to `{{cost}}`: with a cost of
 * 7, the first rule says `1 m² = 7 zaailingcredits`. Writing the number out instead would tie the
 * rules to one price.
 */
const RULES =
  '• Houd je streak vast: zo verdien je meer zaailingcredits en herstel je meer bosland (1 m² = {{cost}} zaailingcredits).<br>• Het doel van de uitdaging is zo veel mogelijk zaailingen te verdienen. <br>• Streaks pauzeren in het weekend';

export const challenge = {
  'bottom-tab-label': 'Uitdaging',
  'team-position': 'Teampositie <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Van <bold>{{teams}}</bold> team',
  'total-teams_other': 'Van alle <bold>{{teams}}</bold> teams',
  'team-progress': 'Vooruitgang van je team',
  'average-seedlings-earned_one': 'Gemiddeld<br>Zaailing<br>Verdiend',
  'average-seedlings-earned_other': 'Gemiddeld<br>Zaailingen<br>Verdiend',
  'your-progress': 'Jouw vooruitgang',
  'challenge-rules_one': RULES,
  'challenge-rules_other': RULES,
  'seedlings-earned_one': 'Zaailing<br>Verdiend',
  'seedlings-earned_other': 'Zaailingen<br>Verdiend',
  actions: {
    skip: 'Overslaan',
    'header-question': 'Wat heb je bewust gedaan?',
    'header-actions': 'Uitdagingsacties',
    'cta-continue': 'Doorgaan',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Periode: <date>{{duration}}</date>',
    'members-screen': 'Leden',
    'team-number-text_one': '+ {{remainingMembers}} leden',
    'team-number-text_other': '+ {{remainingMembers}} leden',
    'challenge-description': 'Beschrijving: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'De uitdaging is afgelopen',
      'summary-trees':
        "Gefeliciteerd! In <bold>{{duration}} dagen</bold> hebben jij en {{participants}} van je collega's <bold>{{seedlingsEarned}} zaailingen</bold> verdiend, ongeveer <bold>{{estimatedCO2Reduction}} kgCO2</bold> bespaard, <bold>{{treesPlanted}} bomen</bold> geplant en <bold>{{totalActions}} acties</bold> voltooid.",
      summary:
        "In <bold>{{duration}}</bold> dagen hebben jij en {{participants}} van je collega's <bold>{{seedlingsEarned}}</bold> zaailingen verdiend, ongeveer <bold>{{estimatedCO2Reduction}}</bold> kgCO2 bespaard, <bold>{{sqmRestored}}</bold> m² land hersteld en <bold>{{totalActions}}</bold> acties voltooid.",
      'summary-sqm':
        "Gefeliciteerd! In <bold>{{duration}} dagen</bold> hebben jij en {{participants}} van je collega's <bold>{{seedlingsEarned}} zaailingen</bold> verdiend, ongeveer <bold>{{estimatedCO2Reduction}} kgCO2</bold> bespaard, <bold>{{sqmRestored}} m²</bold> land hersteld en <bold>{{totalActions}} acties</bold> voltooid.",
      'challenge-end-subtitle': 'Je vindt deze samenvatting altijd terug in de uitdaginggeschiedenis.',
      'personal-title': 'Persoonlijke prestaties',
    },
    'history-overview': {
      'challenge-duration': 'Periode: {{date}}',
      'active-users-subtitle': 'Actiefste gebruikers',
      'active-teams-subtitle': 'Actiefste teams',
      'seedling-progress-title': 'Vooruitgang in zaailingen',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Locatie<br>Zaailingen<br>Vooruitgang',
      'rank-1': '{{name}} - <position>1e plaats!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2e plaats!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3e plaats!</position>\u00a0✌️',
      'user-rank-other': 'heeft {{seedlings}} zaailingen verdiend!',
      'user-rank-self': 'Gefeliciteerd, je hebt {{seedlings}} zaailingen verdiend!',
      'team-rank-other': 'heeft {{seedlings}} zaailingen per lid verdiend!',
      'team-rank-self': 'Gefeliciteerd, je team heeft {{seedlings}} zaailingen per lid verdiend!',
    },
    'notification-setting': {
      'notification-title': 'Dagelijkse beoordelingsmeldingen',
      'notification-tooltip':
        'Je krijgt elke dag op het gekozen tijdstip een melding om je vooruitgang te beoordelen. (Tenzij je die dag al hebt beoordeeld)',
      'toggle-text': 'Meldingen inschakelen',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Dagreeks',
    'streak-overlay-subtitle_other': 'Dagenreeks',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} min',
      'action-learn': 'Kom meer te weten',
    },
    'challenge-history-screen': { button: 'Details' },
  },
  'challenge-start-sheet': {
    heading: 'Uitdaging “{{challenge}}”',
    text: 'Je krijgt een korte introductie van de uitdaging en 10 seconden om de <bold>van vandaag te voltooien “{{challenge}}”</bold> beoordeling',
    cta: 'Start uitdaging',
  },
  'streak-overlay': {
    rule_1_seedling: 'Je bent geweldig! Houd je streak vast en blijf 3 zaailingen per recensie verdienen!',
    rule_2_seedling:
      'Je hebt een streak van twee dagen. Test morgen om 2 zaailingen per review te verdienen.',
    rule_3_seedling:
      'Je hebt een streak van {{streak}} dagen, bereik een streak van {{third}} dag en begin met het verdienen van 3 zaailingen per recensie.',
    title: 'Goed gedaan!',
    text: 'Strepen leveren je elke dag meer zaailingen op!',
    cta: 'Doorgaan',
  },
  'no-challenge': {
    heading: 'Geen actieve uitdaging',
    'heading-card': 'Geen uitdaging',
    text: 'Er staan op dit moment geen uitdagingen voor je gepland. Wil je toch impact blijven maken? Ga dan eens in gesprek met het duurzaamheidsteam van je bedrijf.',
  },
  'reflection-sheet': {
    text: 'Neem 10 seconden de tijd om stil te staan bij je gedrag en het te beoordelen.',
    'cta-no': 'Nee',
    'cta-yes': 'Ja',
  },
  'upcoming-challenge': {
    heading: 'Volgende uitdaging',
    subheading: 'De uitdaging begint over:',
    'text-notifications-disabled': 'Tik op deze knop om meldingen over de uitdaging in te schakelen.',
    cta: 'Stuur me een melding',
    'text-notifications-enabled': 'Je krijgt een melding als de uitdaging begint.',
  },
  'content-reward': {
    header: 'Kennis beloning',
    explanation_one:
      'Geweldig! Je hebt <bold>{{amount}} zaailing</bold> verdiend door meer te leren over duurzaamheid.',
    explanation_other:
      'Geweldig! Je hebt <bold>{{amount}} zaailingen</bold> verdiend door meer te leren over duurzaamheid.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Zaailing',
    seedlings_other: '{{amount}} Zaailingen',
    'cta-restore': 'Herstellen',
    'cta-plant': 'Plant',
    'cta-great': 'Geweldig',
    'explanation-welcome-reward':
      'Geweldig! Je krijgt zaailingen voor je dagelijkse inzet. Als welkomstcadeau krijg je extra zaailingen om je eerste vierkante meter land te herstellen!',
    explanation:
      'Geweldig! Je krijgt zaailingen voor je dagelijkse inzet. Verdien {{smallestCost}} zaailingen om 1 m² land te herstellen!',
    'explanation-trees-welcome-reward':
      'Geweldig! Je krijgt zaailingen voor je dagelijkse inzet. Als welkomstcadeau krijg je extra zaailingen om je eerste boom te planten!',
    'explanation-trees':
      'Geweldig! Je krijgt zaailingen voor je dagelijkse inzet. Verdien {{smallestCost}} zaailingen om één boom te planten!',
    'header-welcome-reward': 'Welkom beloning!',
    header: 'Dagelijkse beloning!',
    'explanation-streak':
      'Geweldig! Je hebt een streak en krijgt daarom extra zaailingen bij je dagelijkse beloning.',
    'explanation-impact_one':
      'Geweldig! Je hebt <bold>{{numberOfActions}} uitdagingsactie</bold> voltooid en hebt misschien zelfs je dagelijkse uitstoot met <bold>{{impact}}gCO₂</bold> verminderd.',
    'explanation-impact_other':
      'Geweldig! Je hebt <bold>{{numberOfActions}} Uitdagingsacties</bold> voltooid en vandaag misschien wel <bold>{{impact}}gCO₂</bold> bespaard.',
  },
  'review-sheet': {
    heading: 'Doe de recensie van vandaag',
    text: 'Hé, <bold>{{user}}!</bold> Neem 10 seconden de tijd voor je beoordeling van <bold>“{{challenge}}”</bold>. Daar gaan we!',
    cta: 'Doe de recensie',
  },
  'tip-of-the-day': { header: 'Tip van de dag!', 'cta-got-it': 'Begrepen' },
} satisfies Catalogue<typeof english, 'nl'>;
