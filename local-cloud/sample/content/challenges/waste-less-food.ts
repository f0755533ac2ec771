/*
 * Describes a challenge about food as one constant object, from the introduction through the
 * questions of its review to six actions and three lessons. The lessons differ in type, an
 * article, a video and a podcast, yet share one shape, so even the video and the podcast carry
 * paragraphs of text. Each title and description comes in both languages, while a lesson's text is
 * a single list beside them. The import is for types only and disappears when compiled, so loading
 * this module runs nothing but the literal.
 */
import type { Challenge } from './challenge';

/**
 * The uid is a string of its own, not derived from the name of the constant, so renaming one
 * leaves the other as it is. Seedlings are set by hand for each lesson and do not follow from the
 * minutes: the article of 3 minutes and the video of 4 earn 1 each, the podcast of 21 minutes
 * earns 2. Actions are not sorted by impact either (700, 420, 380, 250, 510, 120), so their order
 * is a choice to keep when adding one. Quotation marks inside the texts are typographic; a
 * straight single quote would end the string unless escaped.
 */
export const wasteLessFood: Challenge = {
  uid: 'wasteLessFood',
  en: {
    name: 'Waste Less Food',
    description: 'A third of all food is thrown away. Yours need not be.',
    intro: [
      'About a third of all food is <u>never eaten</u>.',
      'Buy a little less, look a little closer, and <u>freeze the rest</u>.',
      'Tell us once a day, and earn <u>seedlings</u> for it.',
      'Leftovers are just lunch <u>that is early</u>.',
    ],
    review: {
      intro: 'Shall nothing be wasted from today?',
      daily: 'Did you waste no food today?',
      outro: 'Will you keep wasting less food?',
    },
    actionsPrompt: 'Good food deserves to be eaten. How to save it:',
  },
  de: {
    name: 'Weniger wegwerfen',
    description: 'Ein Drittel aller Lebensmittel landet im Müll. Deine müssen das nicht.',
    intro: [
      'Rund ein Drittel aller Lebensmittel wird <u>nie gegessen</u>.',
      'Kauf etwas weniger, schau etwas genauer hin und <u>frier den Rest ein</u>.',
      'Erzähl uns einmal am Tag davon und verdiene <u>Setzlinge</u>.',
      'Reste sind nur Mittagessen, <u>das zu früh dran ist</u>.',
    ],
    review: {
      intro: 'Soll ab heute nichts mehr im Müll landen?',
      daily: 'Hast du heute kein Essen weggeworfen?',
      outro: 'Wirfst du auch weiterhin weniger weg?',
    },
    actionsPrompt: 'Gutes Essen will gegessen werden. So rettest du es:',
  },
  actions: [
    {
      impact: 700,
      en: {
        short: 'Ate leftovers',
        description: 'Give yesterday a second chance. Almost everything tastes good in a pan with an egg.',
        explanation: 'A saved meal also saves the field, the road and the fridge that it took.',
      },
      de: {
        short: 'Reste gegessen',
        description: 'Gib gestern eine zweite Chance. Fast alles schmeckt in der Pfanne mit einem Ei.',
        explanation:
          'Mit einer geretteten Mahlzeit rettest du auch den Acker, den Weg und die Kühlung dafür.',
      },
    },
    {
      impact: 420,
      en: {
        short: 'Shopped with a list',
        description:
          'Look into the fridge before you shop, and write down what is missing. Your phone takes the best pictures of it.',
      },
      de: {
        short: 'Mit Liste eingekauft',
        description:
          'Schau in den Kühlschrank, bevor du einkaufst, und schreib auf, was fehlt. Ein Foto davon reicht auch.',
      },
    },
    {
      impact: 380,
      en: {
        short: 'Froze something in time',
        description: 'Freeze bread, berries and herbs before they give up. Slice the bread first.',
        explanation: 'Bread is what most households throw away most.',
      },
      de: {
        short: 'Eingefroren',
        description: 'Frier Brot, Beeren und Kräuter ein, bevor sie aufgeben. Das Brot vorher schneiden.',
        explanation: 'Brot ist das, was die meisten Haushalte am häufigsten wegwerfen.',
      },
    },
    {
      impact: 250,
      en: {
        short: 'Looked, smelled, tasted',
        description: 'Trust your nose. “Best before” does not mean “bad after”.',
        explanation: 'Unopened yoghurt is often good for weeks after its date.',
      },
      de: {
        short: 'Geschaut, gerochen, probiert',
        description: 'Vertrau deiner Nase. „Mindestens haltbar bis“ heißt nicht „danach schlecht“.',
        explanation: 'Ungeöffneter Joghurt ist oft noch Wochen nach seinem Datum gut.',
      },
    },
    {
      impact: 510,
      en: {
        short: 'Gave food away',
        description: 'Put what you will not eat into the office kitchen with a note. It is gone by noon.',
      },
      de: {
        short: 'Essen verschenkt',
        description:
          'Stell in die Büroküche, was du nicht mehr isst, und leg einen Zettel dazu. Mittags ist es weg.',
      },
    },
    {
      impact: 120,
      en: {
        short: 'Bought the odd ones',
        description: 'Take the crooked carrot and the lonely banana. Nobody else does.',
      },
      de: {
        short: 'Krummes gekauft',
        description: 'Nimm die krumme Möhre und die einsame Banane. Sonst tut es niemand.',
      },
    },
  ],
  lessons: [
    {
      type: 'article',
      minutes: 3,
      image: 'market',
      seedlings: 1,
      en: { title: 'Look, smell, taste', description: 'What the date on a lid really says' },
      de: { title: 'Schauen, riechen, probieren', description: 'Was das Datum auf dem Deckel wirklich sagt' },
      text: [
        '“Best before” is a promise of the maker: until then it tastes exactly as it should. Afterwards it tastes almost as it should.',
        '“Use by” is something else. It stands on fish and minced meat, and you should believe it.',
        'For everything in between you carry three instruments with you: eyes, nose and tongue, in this order.',
      ],
    },
    {
      type: 'video',
      minutes: 4,
      image: 'leftovers',
      seedlings: 1,
      en: { title: 'Soup of everything', description: 'It has no recipe, and that is the point' },
      de: { title: 'Suppe aus allem', description: 'Sie hat kein Rezept, und das ist der Witz daran' },
      text: [
        'Begin with an onion, because everything begins with an onion. Add what is hard first and what is soft last.',
        'If it is too thick, add water. If it is too thin, add a potato. If it is dull, add lemon.',
      ],
    },
    {
      type: 'podcast',
      minutes: 21,
      image: 'podcast',
      seedlings: 2,
      en: { title: 'Where leftovers go', description: 'A day with the food savers of the city' },
      de: { title: 'Wohin die Reste gehen', description: 'Ein Tag mit den Lebensmittelrettern der Stadt' },
      text: [
        'At eight in the evening, when the bakeries close, forty people get on their bikes. An hour later, their bags are full.',
        'We went along, carried eleven kilos of rolls up four flights of stairs, and were invited to stay for dinner.',
      ],
    },
  ],
};
