/*
 * Supplies the Portuguese wording for the home screen: its tab label, greeting, article cards and
 * section headings, checked at compile time against the type of the English texts.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The greeting has two forms, so that without a name the plain heading avoids a gap where {{name}}
 * would stand. Article descriptions differ by number only in the unit: a reading time of 1 ends in
 * '1 min', 5 in '5 mins'. The tag- keys hold the visible label for each kind of article.
 */
export const home = {
  'bottom-tab-label': 'Lar',
  'heading-username': 'Ei, {{name}}🌱',
  heading: 'Ei 🌱!',
  paragraph:
    'Que bom ver você! Aqui você encontra novidades, bons artigos, relatórios e estímulos para deixar sua jornada de redução de carbono muito mais interessante.',
  'article-modal': {
    heading: 'Redirecionando para o artigo...',
    text: 'Quando terminar, volte ao aplicativo para receber sua recompensa.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} min',
    description_other: '{{description}} - {{readingTime}} mins',
    'tag-video': 'Vídeo',
    'tag-nudge': 'Cutucar',
    'tag-report': 'Relatório',
    'tag-update': 'Atualização',
    'tag-article': 'Artigo',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'Tutorial da aplicação',
    'tutorial-description': 'Introdução rápida à aplicação',
    'heading-pinned': 'Recomendados',
    'heading-news': 'Novidades',
  },
} satisfies Catalogue<typeof english, 'pt'>;
