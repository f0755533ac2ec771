import type { Calendar } from '../calendar';
import { type Art, entriesOf, german, media, rewardOf } from './entries';

interface Article {
  title: string;
  description: string;
  type: 'article' | 'video' | 'podcast' | 'report' | 'nudge' | 'update';
  minutes: number;
  image: string;
  seedlings?: number;
  de?: { title: string; description: string };
}

/** The newest first; a new one comes every third day. */
const ARTICLES: Article[] = [
  {
    title: 'The last mile is the best one',
    description: 'Six colleagues on how they get to work, and what they see on the way',
    type: 'article',
    minutes: 4,
    image: 'bicycle',
    seedlings: 1,
    de: {
      title: 'Der letzte Kilometer ist der schönste',
      description: 'Sechs Kolleginnen und Kollegen über ihren Weg zur Arbeit',
    },
  },
  {
    title: 'A year of trees',
    description: 'What our seedlings have become, in numbers',
    type: 'report',
    minutes: 6,
    image: 'report',
    seedlings: 2,
    de: { title: 'Ein Jahr voller Bäume', description: 'Was aus unseren Setzlingen geworden ist, in Zahlen' },
  },
  {
    title: 'Get off one stop early',
    description: 'Ten quiet minutes before the day begins',
    type: 'nudge',
    minutes: 1,
    image: 'train',
    de: { title: 'Eine Haltestelle früher', description: 'Zehn ruhige Minuten, bevor der Tag beginnt' },
  },
  {
    title: 'What is in season right now?',
    description: 'A basket for winter, and three recipes that empty it',
    type: 'article',
    minutes: 3,
    image: 'market',
    seedlings: 1,
  },
  {
    title: 'Ask a forester',
    description: 'Wanjiru Kamau has planted forty thousand trees and remembers the first',
    type: 'podcast',
    minutes: 24,
    image: 'podcast',
    seedlings: 2,
  },
  {
    title: 'How mangroves calm the sea',
    description: 'Roots that hold a whole coast together',
    type: 'video',
    minutes: 5,
    image: 'project-MADAGASCAR',
    seedlings: 1,
    de: { title: 'Wie Mangroven das Meer beruhigen', description: 'Wurzeln, die eine ganze Küste halten' },
  },
  {
    title: 'Your mailbox weighs more than you think',
    description: 'Clean it up in five minutes, and find things again',
    type: 'article',
    minutes: 2,
    image: 'laptop',
  },
  {
    title: 'The repair café is open again',
    description: 'Every first Thursday in the canteen. Bring what is broken.',
    type: 'update',
    minutes: 1,
    image: 'repair',
  },
  {
    title: 'Turn it off, sleep better',
    description: 'Why a dark office is good for you as well',
    type: 'nudge',
    minutes: 1,
    image: 'lamp',
  },
  {
    title: 'Cold water is clean water',
    description: 'What thirty degrees can wash, and what it cannot',
    type: 'article',
    minutes: 3,
    image: 'tap',
    seedlings: 1,
  },
  {
    title: 'Lunch with less',
    description: 'Our cook leaves out the meat, and nobody notices',
    type: 'video',
    minutes: 4,
    image: 'lunch',
    seedlings: 1,
  },
  {
    title: 'From coffee grounds to tomatoes',
    description: 'The compost on the roof is doing fine, thank you',
    type: 'update',
    minutes: 2,
    image: 'compost',
  },
];

export const articles = ({ on, today }: Calendar, art: Art, website: string) =>
  entriesOf(
    ARTICLES.map(({ title, description, type, minutes, image, seedlings = 0, de }, index) => {
      const live = on(today - index * 3, 6);
      return {
        title,
        description,
        type,
        readingTime: minutes,
        url: `${website}/articles/${index + 1}`,
        liveDate: String(live.getTime()),
        publishedAt: live.toISOString(),
        visibility: [{ groupId: 'everyone' }],
        exclude: [],
        image: media(art(image)),
        seedlingReward: rewardOf(seedlings),
        localizations: german(de),
      };
    }),
  );
