/*
 * Holds the German wording around challenges, from the rank of a team and the daily reward to the
 * reminders and the closing summary. It is plain data: de.ts files it under "challenge", and
 * loadLanguage hands it to i18next as the namespace of that name. There the double braces are
 * filled, and a count decides between the _one and _other form of a key. The compiler checks the
 * keys through satisfies, and catalogues.test.ts checks placeholders, tags and empty texts, so the
 * wording itself is free to change within those bounds.
 */
import type { Catalogue } from '../catalogue';
import type { challenge as english } from '../en/challenge';

export const challenge = {
  'bottom-tab-label': 'Herausforderung',
  'team-position': 'Platz <bold>{{teamPosition}}</bold>',
  'total-teams_one': 'Unter <bold>{{teams}}</bold> Team',
  'total-teams_other': 'Unter allen <bold>{{teams}}</bold> Teams',
  'team-progress': 'Teamfortschritt',
  'average-seedlings-earned_one': 'Setzling<br>im Schnitt<br>verdient',
  'average-seedlings-earned_other': 'Setzlinge<br>im Schnitt<br>verdient',
  'your-progress': 'Dein Fortschritt',
  'challenge-rules_one':
    '• Halten Sie Ihren Streak aufrecht, um mehr Setzlings-Credits zu sammeln und mehr Wald wiederherzustellen (1 m² = {{cost}} Setzlings-Credit).<br>• Ziel der Herausforderung ist es, so viele Setzlinge wie möglich zu verdienen.<br>• Am Wochenende pausieren Streaks.',
  'challenge-rules_other':
    '• Halten Sie Ihren Streak aufrecht, um mehr Setzlings-Credits zu sammeln und mehr Wald wiederherzustellen (1 m² = {{cost}} Setzlings-Credits).<br>• Ziel der Herausforderung ist es, so viele Setzlinge wie möglich zu verdienen.<br>• Am Wochenende pausieren Streaks.',
  'seedlings-earned_one': 'Sämling<br>verdient',
  'seedlings-earned_other': 'Sämlinge<br>verdient',
  actions: {
    skip: 'Überspringen',
    'header-question': 'Worauf hast du geachtet?',
    'header-actions': 'Herausforderungsaktionen',
    'cta-continue': 'Weitermachen',
  },
  errors: { unhandled: '' },
  'challenge-screen': {
    dates: 'Zeitraum: <date>{{duration}}</date>',
    'members-screen': 'Mitglieder',
    'team-number-text_one': '+ {{remainingMembers}} Mitglied',
    'team-number-text_other': '+ {{remainingMembers}} Mitglieder',
    'challenge-description': 'Beschreibung: <p>{{content}}</p>',
    'history-details': {
      'challenge-end-title': 'Die Herausforderung ist beendet',
      'summary-trees':
        'Herzlichen Glückwunsch! In <bold>{{duration}} Tagen</bold> haben Sie und {{participants}} Ihrer Kollegen <bold>{{seedlingsEarned}} Setzlinge</bold> verdient, ungefähr <bold>{{estimatedCO2Reduction}} kgCO2</bold> eingespart, <bold>{{treesPlanted}} Bäume</bold> gepflanzt und <bold>{{totalActions}} Aktionen</bold> abgeschlossen.',
      summary:
        'In <bold>{{duration}}</bold> Tagen haben Sie und {{participants}} Ihrer Kollegen <bold>{{seedlingsEarned}}</bold> Setzlinge verdient, ungefähr <bold>{{estimatedCO2Reduction}}</bold> kgCO2 eingespart, <bold>{{sqmRestored}}</bold> m² Land wiederhergestellt und <bold>{{totalActions}}</bold> Aktionen abgeschlossen.',
      'summary-sqm':
        'Herzlichen Glückwunsch! In <bold>{{duration}} Tagen</bold> haben Sie und {{participants}} Ihrer Kollegen <bold>{{seedlingsEarned}} Setzlinge</bold> verdient, ungefähr <bold>{{estimatedCO2Reduction}} kgCO2</bold> eingespart, <bold>{{sqmRestored}} m²</bold> Land wiederhergestellt und <bold>{{totalActions}} Aktionen</bold> abgeschlossen.',
      'challenge-end-subtitle':
        'Sie finden diese Zusammenfassung jederzeit im Verlauf der Herausforderungen.',
      'personal-title': 'Persönliche Erfolge',
    },
    'history-overview': {
      'challenge-duration': 'Zeitraum: {{date}}',
      'active-users-subtitle': 'Aktivste Benutzer',
      'active-teams-subtitle': 'Aktivste Teams',
      'seedling-progress-title': 'Fortschritt der Setzlinge',
      'team-seedling-progress-subtitle': '',
      'company-seedling-progress-subtitle': '',
      'site-seedling-progress-subtitle': 'Website<br>Setzlinge<br>Fortschritte',
      'rank-1': '{{name}} - <position>1. Platz!</position>\u00a0👑',
      'rank-2': '{{name}} - <position>2. Platz!</position>\u00a0🏆',
      'rank-3': '{{name}} - <position>3. Platz!</position>\u00a0✌️',
      'user-rank-other': 'hat {{seedlings}} Setzlinge verdient!',
      'user-rank-self': 'Herzlichen Glückwunsch, Sie haben {{seedlings}} Setzlinge verdient!',
      'team-rank-other': 'hat {{seedlings}} Setzlinge pro Mitglied verdient!',
      'team-rank-self': 'Herzlichen Glückwunsch, Ihr Team hat {{seedlings}} Setzlinge pro Mitglied verdient!',
    },
    'notification-setting': {
      'notification-title': 'Tägliche Erinnerungen',
      'notification-tooltip':
        'Wir erinnern Sie jeden Tag zur gewählten Uhrzeit daran, Ihren Fortschritt zu überprüfen (außer Sie haben das an diesem Tag schon getan).',
      'toggle-text': 'Benachrichtigungen aktivieren',
    },
  },
  challenge: {
    'tab-label-deep-dive': '',
    'streak-overlay-subtitle_one': 'Day Streak',
    'streak-overlay-subtitle_other': 'Days Streak',
    'deep-dive-screen': {
      'content-description_one': '{{description}} - {{readingTime}} min',
      'content-description_other': '{{description}} - {{readingTime}} mins',
      'action-learn': 'Erfahre Mehr',
    },
    'challenge-history-screen': { button: 'Details' },
  },
  'challenge-start-sheet': {
    heading: 'Challenge „{{challenge}}”',
    text: 'Sie bekommen eine kurze Einführung in die Challenge und haben dann 10 Sekunden für Ihren heutigen Bericht zu <bold>"{{challenge}}"</bold>.',
    cta: 'Challenge starten',
  },
  'streak-overlay': {
    rule_1_seedling:
      'Du bist großartig! Halten Sie Ihren Streak aufrecht, um weiterhin 3 Setzlinge pro Bewertung zu verdienen!',
    rule_2_seedling:
      'Sie haben einen 2-Tage-Streak. Machen Sie morgen weiter, um 2 Setzlinge pro Bewertung zu verdienen!',
    rule_3_seedling:
      'Sie haben einen {{streak}}-Tage-Streak. Ab einem {{third}}-Tage-Streak verdienen Sie 3 Setzlinge pro Bewertung.',
    title: 'Gut gemacht!',
    text: 'Streaks erhöhen Ihre tägliche Belohnung an Setzlingen!',
    cta: 'Weitermachen',
  },
  'no-challenge': {
    heading: 'Keine aktive Herausforderung',
    'heading-card': 'Keine Herausforderung',
    text: 'Für Sie sind derzeit keine Herausforderungen geplant. Wenn Sie weiterhin etwas bewirken möchten, sprechen Sie doch mit dem Nachhaltigkeitsteam Ihres Unternehmens.',
  },
  'reflection-sheet': {
    text: 'Nehmen Sie sich 10 Sekunden Zeit, um über Ihr Verhalten nachzudenken und es zu überprüfen.',
    'cta-no': 'Nein',
    'cta-yes': 'Ja',
  },
  'upcoming-challenge': {
    heading: 'Nächste Herausforderung',
    subheading: 'Die Herausforderung beginnt in:',
    'text-notifications-disabled': 'Aktivieren Sie hier Benachrichtigungen über die Herausforderung.',
    cta: 'Benachrichtige mich',
    'text-notifications-enabled': 'Sie werden benachrichtigt, wenn die Herausforderung beginnt.',
  },
  'content-reward': {
    header: 'Wissensbelohnung',
    explanation_one:
      'Großartig! Sie haben <bold>{{amount}} Setzling</bold> verdient, weil Sie etwas über Nachhaltigkeit gelernt haben.',
    explanation_other:
      'Großartig! Du hast <bold>{{amount}} Setzlinge</bold> verdient, weil du etwas über Nachhaltigkeit gelernt hast.',
  },
  'daily-reward': {
    seedlings_one: '{{amount}} Sämling',
    seedlings_other: '{{amount}} Sämlinge',
    'cta-restore': 'Wiederherstellen',
    'cta-plant': 'Pflanzen',
    'cta-great': 'Großartig',
    'explanation-welcome-reward':
      'Großartig! Für Ihren täglichen Einsatz werden Sie mit Setzlingen belohnt. Als Willkommensgeschenk erhalten Sie zusätzliche Setzlinge, um Ihren ersten Quadratmeter Land wiederherzustellen!',
    explanation:
      'Großartig! Für Ihren täglichen Einsatz werden Sie mit Setzlingen belohnt. Verdienen Sie {{smallestCost}} Setzlinge, um 1 m² Land wiederherzustellen!',
    'explanation-trees-welcome-reward':
      'Großartig! Für Ihren täglichen Einsatz werden Sie mit Setzlingen belohnt. Als Willkommensgeschenk erhalten Sie zusätzliche Setzlinge, um Ihren ersten Baum zu pflanzen!',
    'explanation-trees':
      'Großartig! Für Ihren täglichen Einsatz werden Sie mit Setzlingen belohnt. Verdienen Sie {{smallestCost}} Setzlinge, um einen Baum zu pflanzen!',
    'header-welcome-reward': 'Willkommensbelohnung!',
    header: 'Tägliche Belohnung!',
    'explanation-streak':
      'Großartig! Sie haben einen Streak und bekommen zu Ihrer täglichen Belohnung zusätzliche Setzlinge.',
    'explanation-impact_one':
      'Großartig! Sie haben <bold>{{numberOfActions}} Herausforderungsaktion</bold> abgeschlossen und Ihre täglichen Emissionen damit vielleicht sogar um <bold>{{impact}}gCO₂</bold> gesenkt.',
    'explanation-impact_other':
      'Großartig! Sie haben <bold>{{numberOfActions}} Herausforderungsaktionen</bold> abgeschlossen und Ihre täglichen Emissionen damit vielleicht sogar um <bold>{{impact}}gCO₂</bold> gesenkt.',
  },
  'review-sheet': {
    heading: 'Zeit für die heutige Rezension',
    text: 'Hey, <bold>{{user}}!</bold> Nehmen Sie sich 10 Sekunden Zeit für Ihren Beitrag zu <bold>"{{challenge}}"</bold>. Los geht\'s!',
    cta: 'Zur Rezension',
  },
  'tip-of-the-day': { header: 'Tipp des Tages!', 'cta-got-it': 'Verstanden' },
} satisfies Catalogue<typeof english, 'de'>;
