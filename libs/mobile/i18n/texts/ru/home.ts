/*
 * Supplies the Russian wording of the home tab: greetings, article cards with their type tags, and
 * screen headings. The English catalogue is imported as a type, so it adds nothing at run time.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The greeting has a form with {{name}} and one without it, for when no name is known. Keys and
 * {{…}} names are shared with callers and must stay untranslated.
 */
export const home = {
  'bottom-tab-label': 'Дом',
  'heading-username': 'Привет, {{name}}🌱',
  heading: 'Привет 🌱!',
  paragraph:
    'Рад видеть тебя! Здесь вы найдете новости, интересные статьи, отчеты и подсказки, с которыми сокращать выбросы намного увлекательнее.',
  'article-modal': {
    heading: 'Перенаправление на статью...',
    text: 'Когда закончите, вернитесь в приложение, чтобы получить награду.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} мин',
    description_other: '{{description}} - {{readingTime}} мин.',
    'tag-video': 'видео',
    'tag-nudge': 'Подтолкнуть',
    'tag-report': 'Отчет',
    'tag-update': 'Обновление',
    'tag-article': 'Статья',
    'tag-podcast': 'Подкаст',
  },
  'home-screen': {
    'tutorial-title': 'Обучение работе с приложениями',
    'tutorial-description': 'Краткое знакомство с приложением',
    'heading-pinned': 'рекомендуемые',
    'heading-news': 'Новости',
  },
} satisfies Catalogue<typeof english, 'ru'>;
