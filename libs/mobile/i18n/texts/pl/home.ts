/*
 * Supplies the Polish wording for the home tab: greeting, article cards, the notice shown on the
 * way to an article, and section headings. Both imports are type-only, so the module runs no other
 * code when it loads.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * Each name in double braces must stay as written, since it is the slot for a value: with
 * readingTime 3 a card ends in "- 3 min". Both description forms share one text because "min" does
 * not change with the number. The plain heading greets without needing a name.
 */
export const home = {
  'bottom-tab-label': 'Dom',
  'heading-username': 'Hej, {{name}}',
  heading: 'Hej 🌱!',
  paragraph:
    'Miło cię widzieć! Znajdziesz tu nowości, ciekawe artykuły, raporty i zachęty, dzięki którym Twoja droga do redukcji emisji dwutlenku węgla będzie o wiele bardziej wciągająca.',
  'article-modal': {
    heading: 'Przechodzimy do artykułu...',
    text: 'Po przeczytaniu wróć do aplikacji, aby odebrać nagrodę.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} min',
    'tag-video': 'Wideo',
    'tag-nudge': 'Szturchać',
    'tag-report': 'Raport',
    'tag-update': 'Nowość',
    'tag-article': 'Artykuł',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Samouczek aplikacji',
    'tutorial-description': 'Krótkie wprowadzenie do aplikacji',
    'heading-pinned': 'Zalecana',
    'heading-news': 'Aktualności',
  },
} satisfies Catalogue<typeof english, 'pl'>;
