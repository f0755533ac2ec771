/*
 * Holds the Turkish texts of the home tab as a plain object that i18next reads by key path. The
 * imports are types alone, so the English catalogue serves the compile-time check and isn't loaded
 * from here.
 */
import type { Catalogue } from '../catalogue';
import type { home as english } from '../en/home';

/**
 * The endings `_one` and `_other` are i18next plural forms, chosen by the `count` passed to `t`.
 * With a count of 1 and a `readingTime` of 1 the article line ends in "1 dk", with 5 and 5 in "5
 * dakika". Names in double braces must stay as they are, since values are filled in by name.
 */
export const home = {
  'bottom-tab-label': 'Ana Sayfa',
  'heading-username': 'Merhaba {{name}}🌱',
  heading: 'Merhaba 🌱!',
  paragraph:
    'Seni gördüğümüze sevindik! Burada karbon azaltma yolculuğunuzu çok daha ilginç kılacak güncellemeler, ilgi çekici makaleler, raporlar ve uyarılar bulacaksınız.',
  'article-modal': {
    heading: 'Makaleye yönlendiriliyorsunuz...',
    text: 'Bitirdiğinizde ödülünüzü almak için lütfen uygulamaya geri dönün.',
  },
  article: {
    description_one: '{{description}} - {{readingTime}} dk',
    description_other: '{{description}} - {{readingTime}} dakika',
    'tag-video': 'Video',
    'tag-nudge': 'Dürtmek',
    'tag-report': 'Rapor',
    'tag-update': 'Güncelleme',
    'tag-article': 'Madde',
    'tag-podcast': 'Dijital ses dosyası',
  },
  'home-screen': {
    'tutorial-title': 'Uygulama Eğitimi',
    'tutorial-description': 'Uygulamaya kısa bir giriş',
    'heading-pinned': 'Tavsiye edilen',
    'heading-news': 'Haberler',
  },
} satisfies Catalogue<typeof english, 'tr'>;
