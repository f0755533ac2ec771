/*
 * Provides the Slovene texts for the home screen, its article cards and the tutorial entry as
 * constant data, checked at compile time against the English shape.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The article description is identical in both plural forms because the abbreviation "min" does
 * not inflect; keep the two in step. The plain heading is the greeting that needs no {{name}}.
 */
export const home = {
  'bottom-tab-label': 'domov',
  'heading-username': 'Živjo, {{name}}🌱',
  heading: 'Živjo 🌱!',
  paragraph:
    'Lepo te je videti! Tukaj vas čaka nekaj posodobitev, zanimivih člankov, poročil in spodbud, ki bodo popestrili vašo pot do manjšega ogljičnega odtisa.',
  'article-modal': {
    heading: 'Preusmeritev na članek ...',
    text: 'Ko končate, se vrnite v aplikacijo in prevzemite svojo nagrado.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} min',
    'tag-video': 'Video',
    'tag-nudge': 'Dregni',
    'tag-report': 'Poročilo',
    'tag-update': 'Nadgradnja',
    'tag-article': 'Članek',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Vadnica za aplikacije',
    'tutorial-description': 'Kratek uvod v aplikacijo',
    'heading-pinned': 'Priporočeno',
    'heading-news': 'Novice',
  },
} satisfies Catalogue<typeof english, 'sl'>;
