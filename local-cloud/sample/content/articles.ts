/*
 * Turns a handwritten list of articles into the entries that the app's content is read from. The
 * texts are fixed, but the dates are not: they are counted back from the calendar's current day,
 * so the list looks fresh whenever the sample world is built. An article's place in the list
 * decides both its date and its web address. The caller passes in the calendar, a function that
 * finds a picture by name and the address of the website, while the helpers shared with the
 * challenges wrap pictures, rewards and German texts.
 */
import type { Calendar } from '../calendar';
import type { Lesson } from './challenges/challenge';
import { type Art, entriesOf, german, media, rewardOf } from './entries';

/**
 * Has the same shape as a lesson of a challenge, so both can share pictures and reward sizes, but
 * it is published on its own with a date. `company` takes the id of a company, such as `birch`. It
 * is a plain string, so a misspelt id compiles and ends up as a group that no company in the list
 * has. The German texts stay optional, as in a lesson: the podcast with the forester and the video
 * on lunch with less have none. The paragraphs in `text` exist in one language only.
 */
interface Article extends Lesson {
  /** Only this company's people see it. */
  company?: string;
}

/** The newest first; a new one comes every third day. */
const ARTICLES: Article[] = [
  {
    type: 'article',
    minutes: 4,
    image: 'bicycle',
    seedlings: 1,
    en: {
      title: 'The last mile is the best one',
      description: 'Six colleagues on how they get to work, and what they see on the way',
    },
    de: {
      title: 'Der letzte Kilometer ist der schönste',
      description: 'Sechs Kolleginnen und Kollegen über ihren Weg zur Arbeit',
    },
    text: [
      'Yuki gets off the tram one stop early and knows every dog on her street by name. Kofi takes the ferry, although the bridge is faster. Priya has a playlist that is exactly as long as her way.',
      'We asked six people how they get to work. Nobody spoke of minutes. All of them spoke of something they see there.',
      'What do you pass on the last mile? Tell your team tomorrow, and ask them back.',
    ],
  },
  {
    type: 'report',
    minutes: 6,
    image: 'report',
    seedlings: 2,
    company: 'birch',
    en: { title: 'A year of trees', description: 'What our seedlings have become, in numbers' },
    de: { title: 'Ein Jahr voller Bäume', description: 'Was aus unseren Setzlingen geworden ist, in Zahlen' },
    text: [
      'Nine out of ten young trees have come through their first dry season. That is more than the foresters expected, and they are not people who promise much.',
      'The tallest stands in Madagascar and is taller than the person who planted it.',
      'In your forest you can see how old each of your trees is. Tap one on the map.',
    ],
  },
  {
    type: 'update',
    minutes: 2,
    image: 'project-farnham_heath',
    seedlings: 1,
    company: 'quenda',
    en: { title: 'The heath is in flower', description: 'And the first lizards have moved in' },
    de: { title: 'Die Heide blüht', description: 'Und die ersten Eidechsen sind eingezogen' },
    text: [
      'Where you restored the first square metres last year, there is now a purple carpet with a path through it.',
      'The rangers counted eleven sand lizards, four woodlarks and one very proud adder.',
    ],
  },
  {
    type: 'nudge',
    minutes: 1,
    image: 'train',
    seedlings: 0,
    en: { title: 'Get off one stop early', description: 'Ten quiet minutes before the day begins' },
    de: { title: 'Eine Haltestelle früher', description: 'Zehn ruhige Minuten, bevor der Tag beginnt' },
    text: [
      'Just once, tomorrow. Leave your phone in your pocket and look up: most cities are loveliest above the first floor.',
    ],
  },
  {
    type: 'article',
    minutes: 3,
    image: 'market',
    seedlings: 1,
    en: {
      title: 'What is in season?',
      description: 'A basket for every month, and three recipes that empty it',
    },
    de: {
      title: 'Was hat gerade Saison?',
      description: 'Ein Korb für jeden Monat und drei Rezepte, die ihn leeren',
    },
    text: [
      'In spring it is what is green, in summer what is red, in autumn what is orange, and in winter whatever grew under the ground. It is that simple, nearly.',
      'Three recipes work all year round: a tray from the oven, a soup, and a salad with something warm on top.',
      'Ask at the market what they have too much of. It is the best that day, and the cheapest.',
    ],
  },
  {
    type: 'podcast',
    minutes: 24,
    image: 'podcast',
    seedlings: 2,
    en: {
      title: 'Ask a forester',
      description: 'Wanjiru Kamau has planted forty thousand trees and remembers the first',
    },
    text: [
      '“It was crooked, and I was eleven. It is still crooked.”',
      'Wanjiru Kamau looks after a young forest in the highlands of Kenya. She talks about rain that comes late, elephants that come early, and why she greets her seedlings in the morning.',
    ],
  },
  {
    type: 'video',
    minutes: 5,
    image: 'project-MADAGASCAR',
    seedlings: 1,
    en: { title: 'How mangroves calm the sea', description: 'Roots that hold a whole coast together' },
    de: { title: 'Wie Mangroven das Meer beruhigen', description: 'Wurzeln, die eine ganze Küste halten' },
    text: [
      'A wave that has passed a hundred metres of mangroves has lost most of its strength. What arrives at the village is a splash.',
      'Between the roots live crabs, shrimps and the children of half the fish in the bay.',
    ],
  },
  {
    type: 'article',
    minutes: 2,
    image: 'laptop',
    seedlings: 1,
    en: { title: 'A lighter mailbox', description: 'Clean it up in five minutes, and find things again' },
    de: {
      title: 'Ein leichteres Postfach',
      description: 'In fünf Minuten aufgeräumt, und du findest wieder etwas',
    },
    text: [
      'Sort by size, delete the first twenty, and you have done more than with a whole afternoon of small ones.',
      'Then search for “unsubscribe”. You will meet newsletters that you have not read since they were founded.',
    ],
  },
  {
    type: 'update',
    minutes: 1,
    image: 'repair',
    seedlings: 0,
    en: {
      title: 'The repair café is open again',
      description: 'Every first Thursday in the canteen. Bring what is broken.',
    },
    de: {
      title: 'Das Repair-Café ist wieder offen',
      description: 'Jeden ersten Donnerstag in der Kantine. Bring mit, was kaputt ist.',
    },
    text: [
      'Last time we saved seven lamps, two toasters, a teddy bear and a relationship. One hair dryer could not be helped.',
      'You need no skills. You only need something that does not work, and half an hour.',
    ],
  },
  {
    type: 'nudge',
    minutes: 1,
    image: 'lamp',
    seedlings: 0,
    en: { title: 'Turn it off, sleep better', description: 'Why a dark office is good for you as well' },
    de: { title: 'Licht aus, gut schlafen', description: 'Warum ein dunkles Büro auch dir guttut' },
    text: [
      'The evening begins when the light goes out. Let yours begin at your desk: switch off the lamp first, then the screen, then the day.',
    ],
  },
  {
    type: 'article',
    minutes: 3,
    image: 'washing',
    seedlings: 1,
    en: { title: 'Cold water washes clean', description: 'What thirty degrees can do, and what they cannot' },
    de: { title: 'Kaltes Wasser wäscht sauber', description: 'Was dreißig Grad schaffen und was nicht' },
    text: [
      'Thirty degrees are enough for nearly everything you wear. Colours stay brighter, wool keeps its size, and the bill gets smaller.',
      'Sixty are for towels, bed linen and whatever a baby has met.',
      'And the best dryer is free, and smells of wind.',
    ],
  },
  {
    type: 'video',
    minutes: 4,
    image: 'lunch',
    seedlings: 1,
    en: { title: 'Lunch with less', description: 'Our cook leaves out the meat, and nobody notices' },
    text: [
      'For a month, the canteen changed one dish a week and told nobody. The chilli became the favourite of the year.',
      'The secret, says Leila, is to fry mushrooms longer than you think is right.',
    ],
  },
  {
    type: 'update',
    minutes: 2,
    image: 'garden',
    seedlings: 1,
    en: {
      title: 'From coffee grounds to tomatoes',
      description: 'The garden on the roof is doing fine, thank you',
    },
    de: {
      title: 'Vom Kaffeesatz zur Tomate',
      description: 'Dem Garten auf dem Dach geht es gut, danke der Nachfrage',
    },
    text: [
      'Each working day leaves four kilos of coffee grounds. Until spring they were rubbish. Now they are tomatoes.',
      'Whoever waters may pick. The list hangs by the lift.',
    ],
  },
];

/**
 * Maps the whole list at once, before anybody's company is known. Addresses therefore count all
 * articles: the report for Birch is `/articles/2` and the heath for Zelkora is `/articles/3`, so
 * the people of either company see a gap in the numbers. A new article at the top moves each later
 * one up by a number and back by three days. An article without a company falls back to the group
 * `everyone`, and one without German texts passes undefined to `german`. Zero seedlings go through
 * `rewardOf` like any other amount.
 */
export const articles = ({ on, today }: Calendar, art: Art, website: string) =>
  entriesOf(
    ARTICLES.map(({ type, minutes, image, seedlings, company = 'everyone', en, de, text }, index) => {
      // The place in the list, counted from zero, times three is the article's age in days. The
      // first goes live today, the fourth nine days ago and the thirteenth, the last, 36 days ago,
      // each at six in the morning local time. One hour east of UTC, `on` adds (6 * 60 - 60)
      // minutes to the start of the day, which is 05:00 UTC. The moment is worked out once because
      // it is needed in two forms, as milliseconds in a string for `liveDate` and as ISO text for
      // `publishedAt`, and the two have to agree.
      const live = on(today - index * 3, 6);
      return {
        ...en,
        type,
        readingTime: minutes,
        url: `${website}/articles/${index + 1}`,
        liveDate: String(live.getTime()),
        publishedAt: live.toISOString(),
        visibility: [{ groupId: company }],
        exclude: [],
        image: media(art(image)),
        seedlingReward: rewardOf(seedlings),
        localizations: german(de),
        text,
      };
    }),
  );
