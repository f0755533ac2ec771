/*
 * Dutch wording for the home tab, its article cards and its tutorial, held as one nested object.
 * The English texts are imported only as a type, to check this object at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * Both description forms are identical because "min" doesn't change with the number: a readingTime
 * of 5 ends the line in "- 5 min".
 */
export const home = {
  'bottom-tab-label': 'Behuizing',
  'heading-username': 'Hé, {{name}}🌱',
  heading: 'Hé 🌱!',
  paragraph:
    'Fijn je te zien! Hier vind je nieuws, interessante artikelen, rapporten en duwtjes die je CO2-reductietraject een stuk leuker maken.',
  'article-modal': {
    heading: 'Je gaat nu naar het artikel...',
    text: 'Kom daarna terug naar de app om je beloning op te halen.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} min',
    'tag-video': 'Video',
    'tag-nudge': 'Por',
    'tag-report': 'Rapport',
    'tag-update': 'Update',
    'tag-article': 'Artikel',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Uitleg van de app',
    'tutorial-description': 'Een korte kennismaking met de app',
    'heading-pinned': 'Aanbevolen',
    'heading-news': 'Nieuws',
  },
} satisfies Catalogue<typeof english, 'nl'>;
