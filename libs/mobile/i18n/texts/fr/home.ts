/*
 * Supplies the French wording for a home screen with greetings, article cards and section
 * headings, as one plain object checked against the English text at compile time. Both imports are
 * type-only, so they vanish from the built code and the English strings are not loaded through
 * here.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * satisfies checks the object against Catalogue without replacing its own inferred type. The _one
 * and _other endings are plural forms in the i18next manner, and French counts 0 as singular: a
 * count of 1 gives "1 min", a count of 4 gives "4 minutes".
 */
export const home = {
  'bottom-tab-label': 'Logement',
  'heading-username': 'Hé, {{name}}🌱',
  heading: 'Salut 🌱!',
  paragraph:
    'Contente de te voir! Vous trouverez ici des nouvelles, des articles intéressants, des rapports et des coups de pouce qui rendront votre parcours bas carbone bien plus passionnant.',
  'article-modal': {
    heading: "Redirection vers l'article...",
    text: "Une fois votre lecture terminée, revenez dans l'application pour recevoir votre récompense.",
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} minutes',
    'tag-video': 'Vidéo',
    'tag-nudge': 'Coup de coude',
    'tag-report': 'Rapport',
    'tag-update': 'Mise à jour',
    'tag-article': 'Article',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': "Tutoriel d'application",
    'tutorial-description': "Présentation rapide de l'application",
    'heading-pinned': 'Recommandé',
    'heading-news': 'Nouvelles',
  },
} satisfies Catalogue<typeof english, 'fr'>;
