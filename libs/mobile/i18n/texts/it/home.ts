/*
 * Holds the Italian home screen texts as a plain object, checked at compile time against the type
 * of the English ones.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * Names in double braces must stay as they are, since values are matched to them by name. The two
 * description forms differ merely in the full stop after "min".
 */
export const home = {
  'bottom-tab-label': 'Casa',
  'heading-username': 'Ehi, {{name}}🌱',
  heading: 'Ehi 🌱!',
  paragraph:
    'Che bello vederti! Qui trovi novità, articoli interessanti, rapporti e nudge che rendono molto più appassionante il tuo percorso per ridurre le emissioni.',
  'article-modal': {
    heading: "Reindirizzamento all'articolo...",
    text: "Quando hai finito, torna nell'app per ricevere la tua ricompensa.",
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} min.',
    'tag-video': 'video',
    'tag-nudge': 'Spinta',
    'tag-report': 'Rapporto',
    'tag-update': 'Aggiornamento',
    'tag-article': 'Articolo',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': "Tutorial dell'app",
    'tutorial-description': "Breve introduzione all'applicazione",
    'heading-pinned': 'Consigliato',
    'heading-news': 'Notizia',
  },
} satisfies Catalogue<typeof english, 'it'>;
