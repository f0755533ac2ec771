/*
 * Supplies the Spanish texts for the home area as one constant object, checked against the shape
 * of its English counterpart at compile time. Both imports are types only, so they leave no trace
 * at run time.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * Placeholders and the `_one`/`_other` key endings must survive translation: a reading time of 1
 * gives "… - 1 min", while 5 gives "… - 5 mins".
 */
export const home = {
  'bottom-tab-label': 'Hogar',
  'heading-username': 'Hola, {{name}}🌱',
  heading: '¡Hola 🌱!',
  paragraph:
    '¡Qué alegría verte! Aquí hay novedades, artículos interesantes, informes y empujones que harán mucho más ameno su viaje hacia una menor huella de carbono.',
  'article-modal': {
    heading: 'Redirigiendo al artículo...',
    text: 'Cuando termine, vuelva a la aplicación para reclamar su recompensa.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} mins',
    'tag-video': 'Video',
    'tag-nudge': 'Empujar',
    'tag-report': 'Informe',
    'tag-update': 'Actualizar',
    'tag-article': 'Artículo',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Tutorial de la aplicación',
    'tutorial-description': 'Breve introducción a la aplicación',
    'heading-pinned': 'Recomendado',
    'heading-news': 'Noticias',
  },
} satisfies Catalogue<typeof english, 'es'>;
