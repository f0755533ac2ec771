/*
 * Supplies the Norwegian texts of the home tab, from greetings and article cards to section
 * headings, as one constant object checked against the type of the English texts at compile time.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The two article description forms are equal because "min" does not change with number; both
 * exist so that either plural form finds its text.
 */
export const home = {
  'bottom-tab-label': 'Hjem',
  'heading-username': 'Hei, {{name}}🌱',
  heading: 'Hei 🌱!',
  paragraph:
    'Så hyggelig å se deg! Her finner du nyheter, interessante artikler, rapporter og små dytt som gjør veien til lavere utslipp mye mer spennende.',
  'article-modal': {
    heading: 'Omdirigerer til artikkelen ...',
    text: 'Kom tilbake til appen når du er ferdig, så får du belønningen din.',
  },
  article: {
    description_one: '{{description}} • {{readingTime}} min',
    description_other: '{{description}} • {{readingTime}} min',
    'tag-video': 'Video',
    'tag-nudge': 'Nudge',
    'tag-report': 'Rapport',
    'tag-update': 'Oppdatering',
    'tag-article': 'Artikkel',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Slik bruker du appen',
    'tutorial-description': 'En rask innføring i appen',
    'heading-pinned': 'Anbefalt',
    'heading-news': 'Nyheter',
  },
} satisfies Catalogue<typeof english, 'no'>;
