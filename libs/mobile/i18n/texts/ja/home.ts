/*
 * Supplies the Japanese strings for the home tab: greetings, article labels and section headings.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The heading-username greeting needs a name, while heading works without one. For articles,
 * description_other appends the reading time, so 4 ends the line with 4 分.
 */
export const home = {
  'bottom-tab-label': '家',
  'heading-username': 'こんにちは、 {{name}}🌱',
  heading: 'こんにちは🌱！',
  paragraph: 'ようこそ！CO2 の削減がもっと楽しくなる最新情報や記事、レポート、ナッジをお届けします。',
  'article-modal': {
    heading: '記事に移動しています...',
    text: '読み終わったらアプリに戻って、報酬を受け取ってください。',
  },
  article: {
    description_other: '{{description}} - {{readingTime}} 分',
    'tag-video': 'ビデオ',
    'tag-nudge': 'ナッジ',
    'tag-report': 'レポート',
    'tag-update': '最新情報',
    'tag-article': '記事',
    'tag-podcast': 'ポッドキャスト',
  },
  'home-screen': {
    'tutorial-title': 'アプリの使い方',
    'tutorial-description': 'アプリを簡単にご紹介します',
    'heading-pinned': 'おすすめ',
    'heading-news': 'ニュース',
  },
} satisfies Catalogue<typeof english, 'ja'>;
