/** Texts of earlier screens: no present screen shows them. */

const chartUnitsInTonnes = 't CO₂';

/**
 * Keys are looked up exactly as written, so the space at the end of 'Your trees in ' belongs to
 * the key, and trimming it would make a lookup miss. The _one and _other endings follow i18next's
 * plural rule: count 1 gives "1 Setzling", count 3 gives "3 Setzlinge". The habit bylines work
 * differently. Their number is called numberOfHabits, not count, so no plural form is picked from
 * it and the caller has to choose between the single and the multiple key. Names inside angle
 * brackets, such as surpriseLink, must stay untranslated, because the rendering side matches them
 * by name.
 */
export const smallScreens = {
  Cards: '',
  footprint: {
    title: 'Fußabdruck',
    'your-footprint': {
      title: 'Dein Fußabdruck',
      'add-details-button': 'Details hinzufügen',
      'detailed-summary': 'Ausführliche Zusammenfassung',
    },
    history: {
      title: 'Verlauf',
      byline: 'So hat sich dein Fußabdruck von Monat zu Monat verändert.',
      'chart-last-month': 'Letzter Monat',
      'chart-current-month': 'Dieser Monat',
      'data-unavailable': 'Keine Daten verfügbar',
      'loading-data': 'Daten werden geladen …',
      'chart-units_t': chartUnitsInTonnes,
      'chart-units_tUS': chartUnitsInTonnes,
    },
    overview: {
      title: 'Übersicht',
      byline: 'So setzt sich dein Fußabdruck zusammen.',
    },
    settings: {
      title: 'Einstellungen',
      byline: 'Ergänze Angaben, damit dein Fußabdruck genauer wird.',
    },
    'simple-calculator': { 'top-bar-title': 'Fußabdruck-Rechner' },
  },
  _test: {
    t: 'Das ist ein einfacher Text.',
    't-with-variable-and-count_one': 'Hallo {{ name }}, du hast {{ count }} Setzling gepflanzt.',
    't-with-variable-and-count_other': 'Hallo {{ name }}, du hast {{ count }} Setzlinge gepflanzt.',
    trans: 'Das ist ein <bold>fetter</bold> Text.',
    'trans-with-variable-and-count_one':
      'Hallo {{ name }}, du hast <bold>{{ count }}</bold> Setzling gepflanzt.',
    'trans-with-variable-and-count_other':
      'Hallo {{ name }}, du hast <bold>{{ count }}</bold> Setzlinge gepflanzt.',
    'trans-with-link': 'Hier wartet eine <surpriseLink>Überraschung</surpriseLink> auf dich.',
    'trans-with-custom-component':
      'Dieser Text enthält <customComponent>eine eigene Komponente</customComponent>.',
  },
  'Your trees in ': '',
  'How many trees do you want to plant in ': '',
  'Click on tree to see how much it has grown!': '',
  'Frequently asked Questions': '',
  awesome: 'Großartig!',
  'bottom-tabs': {
    'community-tab': 'Community',
    'footprint-tab': 'Fußabdruck',
    'forest-tab': 'Wald',
    'habits-tab': 'Gewohnheiten',
    'home-tab': 'Home',
    'journey-tab': 'Reise',
    'profile-tab': 'Profil',
    'timeline-tab': 'Home',
  },
  'daily-reflections': { title: 'Tägliche Reflexion' },
  'footprint-settings': { title: 'Einstellungen zum Fußabdruck' },
  'habit-settings': { title: 'Einstellungen zu Gewohnheiten' },
  habits: {
    title: 'Gewohnheiten',
    'active-habits': {
      title: 'Aktive Gewohnheiten',
      byline: 'An diesen Gewohnheiten arbeitest du gerade.',
      'byline_no-habits': 'Du hast noch keine aktiven Gewohnheiten.',
    },
    'daily-reflection': {
      title: 'Tägliche Reflexion',
      byline: 'Nimm dir einen Moment Zeit für deinen Tag.',
      'more-button': 'Mehr',
      'single-habit-byline': 'Du kannst heute eine Gewohnheit bewerten.',
      'multiple-habits-byline': 'Du kannst heute {{numberOfHabits}} Gewohnheiten bewerten.',
    },
    'get-started': {
      title: 'Leg los',
      byline: 'Wähle deine erste Gewohnheit und fang noch heute an.',
    },
    journey: {
      title: 'Deine Reise',
      byline: 'Schritt für Schritt zu klimafreundlichen Gewohnheiten.',
    },
    'your-progress': {
      title: 'Dein Fortschritt',
      byline: 'Sieh dir an, was du schon erreicht hast.',
    },
  },
  'journey-progress': {
    title: 'Fortschritt deiner Reise',
    'title_not-started-yet': 'Beginne deine Reise',
  },
  'new-feature-overlays': {
    'button-got-it': 'Verstanden',
    'new-footprint-title': 'Dein neuer Fußabdruck',
    'new-footprint-byline':
      '<p>Auf dem Bildschirm <bold>Fußabdruck</bold> siehst du, wie viel CO₂ du verursachst.</p>',
    'new-footprint-explanation':
      'Ergänze deine Angaben, damit dein Fußabdruck genauer wird, und verfolge ihn von Monat zu Monat.',
    'new-habits-title': 'Deine neuen Gewohnheiten',
    'new-habits-byline':
      '<p>Auf dem Bildschirm <bold>Gewohnheiten</bold> findest du alles, was du gerade verändern möchtest.</p>',
    'new-habits-explanation': 'Bewerte deine Gewohnheiten jeden Tag und sieh dir an, wie du vorankommst.',
    'new-homepage-title': 'Deine neue Startseite',
    'new-homepage-byline':
      '<p>Unter <bold>Home</bold> findest du jeden Tag Neuigkeiten und deine nächsten Schritte.</p>',
    'new-profile-title': 'Dein neues Profil',
    'new-profile-byline': 'Dein Profil ist jetzt übersichtlicher.',
    'new-profile-explanation':
      '<p>Hier verwaltest du deine <bold>persönlichen Angaben</bold> und die <bold>Einstellungen</bold> von sylva.</p>',
  },
  'section-list-container': {
    'group-by-day': 'Heute',
    'group-by-day_plural': 'Gestern',
    'group-by-day_numberOfDays': '',
  },
  settings: { title: 'Einstellungen' },
  splash: { title: 'sylva', byline: 'Gemeinsam klimafreundlich' },
};
