/*
 * Supplies the German wording for the home namespace, as one constant object that the German index
 * collects. The type-only import of the English texts disappears at runtime and serves just to
 * check this object's shape.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * German has two plural forms in i18next: a count of 1 picks the _one key, while 0 or 2 picks
 * _other. The choice follows the count option, not readingTime, so a caller has to pass both:
 * count 1 with readingTime 1 ends in "1 min", count 4 with readingTime 4 in "4 mins". Names inside
 * double braces are filled by name and stay untranslated.
 */
export const home = {
  'bottom-tab-label': 'Home',
  'heading-username': 'Hey, {{name}}🌱',
  heading: 'Hey 🌱!',
  paragraph:
    'Schön, Dich zu sehen! Hier findest Du Neuigkeiten, interessante Artikel, Berichte und Anstöße, die Deinen Weg zu weniger CO2 viel spannender machen.',
  'article-modal': {
    heading: 'Weiterleitung zum Artikel...',
    text: 'Bitte kehren Sie danach in die App zurück, um Ihre Prämie zu erhalten.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} mins',
    'tag-video': 'Video',
    'tag-nudge': 'Schubs',
    'tag-report': 'Bericht',
    'tag-update': 'Aktualisieren',
    'tag-article': 'Artikel',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'App-Tutorial',
    'tutorial-description': 'Kurze Einführung in die App',
    'heading-pinned': 'Empfohlen',
    'heading-news': 'Nachricht',
  },
} satisfies Catalogue<typeof english, 'de'>;
