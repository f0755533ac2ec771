/**
 * Holds the English home screen texts as nested, literal-typed keys. The other languages follow
 * these keys, so a rename here has to be repeated there. Words in double braces are filled in at
 * lookup: a readingTime of 1 gives "1 min", 5 gives "5 mins".
 */
export const home = {
  'bottom-tab-label': 'Home',
  'heading-username': 'Hey, {{name}} 🌱',
  heading: 'Hey 🌱!',
  paragraph:
    'Happy to see you! Here you have some updates, interesting articles, reports and nudges to make your carbon-reduction journey much more interesting.',
  'article-modal': {
    heading: 'Redirecting to article...',
    text: 'Please return to the app once finished to claim your reward.',
  },
  article: {
    description_one: '{{description}} • {{readingTime}} min',
    description_other: '{{description}} • {{readingTime}} mins',
    'tag-video': 'Video',
    'tag-nudge': 'Nudge',
    'tag-report': 'Report',
    'tag-update': 'Update',
    'tag-article': 'Article',
    'tag-podcast': 'Podcast',
  },
  'home-screen': {
    'tutorial-title': 'App Tutorial',
    'tutorial-description': 'Quick intro to the app',
    'heading-pinned': 'Recommended',
    'heading-news': 'News',
  },
} as const;
