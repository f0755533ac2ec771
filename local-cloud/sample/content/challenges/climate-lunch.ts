/*
 * Supplies the texts, savings and lessons of the lunch challenge, as data without any logic.
 * English and German stand side by side and are pulled apart later, when the content entries are
 * built. Name, slides, questions and prompt are written once per language at the top, while each
 * action and lesson carries both of its translations itself, next to the values they share. The
 * list of challenges imports this object, and companies refer to it by the habit in its `uid`: it
 * is Birch's last challenge and Zelkora's next one.
 */
import type { Challenge } from './challenge';

/**
 * Order matters in the lists, since actions and lessons are numbered by their place. Choosing what
 * is in season stands third and becomes id 3 with an impact of 150 g; the report on local food
 * becomes lesson 3 with the address `/challenges/climateLunch/3`. Putting something in front
 * shifts these numbers in both languages alike. The six actions run from the largest saving, 1500
 * g, down to 40 g. Finishing the plate and eating from nearby have no `explanation` in either
 * language, so it may be missing. Exactly four slides are needed in each language, or the type
 * rejects the object.
 */
export const climateLunch: Challenge = {
  uid: 'climateLunch',
  en: {
    name: 'Climate-Friendly Lunch',
    description: 'One meal a day that is good for you and for the planet: more plants, less waste.',
    intro: [
      'About a quarter of all emissions comes from <u>what we eat</u>.',
      'You need not change everything. <u>One lunch a day</u> is a fine start.',
      'Tell us once a day how it went, and earn <u>seedlings</u>.',
      'Eat together. <u>It tastes better.</u>',
    ],
    review: {
      intro: 'Are you hungry for a climate-friendly lunch?',
      daily: 'Was your lunch climate-friendly today?',
      outro: 'Will you keep choosing climate-friendly lunches?',
    },
    actionsPrompt: 'No rules, just ideas. What makes a lunch lighter for the planet:',
  },
  de: {
    name: 'Klimafreundlich mittagessen',
    description: 'Eine Mahlzeit am Tag, die dir und dem Planeten guttut: mehr Pflanzen, weniger Reste.',
    intro: [
      'Rund ein Viertel aller Emissionen kommt von dem, <u>was wir essen</u>.',
      'Du musst nicht alles ändern. <u>Ein Mittagessen am Tag</u> ist ein guter Anfang.',
      'Erzähl uns einmal am Tag, wie es war, und verdiene <u>Setzlinge</u>.',
      'Esst zusammen. <u>Es schmeckt besser.</u>',
    ],
    review: {
      intro: 'Hast du Appetit auf ein klimafreundliches Mittagessen?',
      daily: 'War dein Mittagessen heute klimafreundlich?',
      outro: 'Isst du auch weiterhin klimafreundlich zu Mittag?',
    },
    actionsPrompt: 'Keine Regeln, nur Ideen. So wird ein Mittagessen leichter für den Planeten:',
  },
  actions: [
    {
      impact: 1500,
      en: {
        short: 'Ate only plants',
        description:
          'Choose the dish without animals today. Start with one you already like, such as a curry or a good tomato pasta.',
        explanation: 'Beans and lentils need a tiny part of the land that beef needs.',
      },
      de: {
        short: 'Nur Pflanzen gegessen',
        description:
          'Wähl heute das Gericht ohne Tier. Fang mit einem an, das du schon magst, etwa Curry oder Pasta mit Tomaten.',
        explanation: 'Bohnen und Linsen brauchen nur einen Bruchteil der Fläche, die Rindfleisch braucht.',
      },
    },
    {
      impact: 900,
      en: {
        short: 'Left out red meat',
        description:
          'Swap beef for chicken, fish or mushrooms. It is the smallest change with the largest effect.',
        explanation: 'No other food causes as much CO2 for each plate as beef.',
      },
      de: {
        short: 'Kein rotes Fleisch',
        description:
          'Tausch Rind gegen Huhn, Fisch oder Pilze. Das ist die kleinste Änderung mit der größten Wirkung.',
        explanation: 'Kein anderes Lebensmittel verursacht je Teller so viel CO2 wie Rindfleisch.',
      },
    },
    {
      impact: 150,
      en: {
        short: 'Chose what is in season',
        description: 'Look for what grows outside right now. It is cheaper, and it tastes of something.',
        explanation: 'A heated greenhouse needs far more energy than a field in the sun.',
      },
      de: {
        short: 'Saisonal gewählt',
        description:
          'Achte darauf, was draußen gerade wächst. Das ist günstiger und schmeckt auch nach etwas.',
        explanation: 'Ein beheiztes Gewächshaus braucht weit mehr Energie als ein Feld in der Sonne.',
      },
    },
    {
      impact: 120,
      en: {
        short: 'Finished my plate',
        description:
          'Take a little less and go a second time. What is left on the plate was grown for nothing.',
      },
      de: {
        short: 'Aufgegessen',
        description:
          'Nimm etwas weniger und geh lieber zweimal. Was auf dem Teller bleibt, ist umsonst gewachsen.',
      },
    },
    {
      impact: 60,
      en: {
        short: 'Ate from nearby',
        description: 'Ask where your lunch comes from. The best answers begin with the name of a village.',
      },
      de: {
        short: 'Aus der Region gegessen',
        description:
          'Frag, woher dein Essen kommt. Die besten Antworten beginnen mit dem Namen eines Dorfes.',
      },
    },
    {
      impact: 40,
      en: {
        short: 'Brought my own box',
        description: 'Keep a box in your bag. Most places gladly fill it, and some give you a little more.',
        explanation: 'A box that is used every day replaces some two hundred throwaway ones a year.',
      },
      de: {
        short: 'Eigene Dose dabei',
        description: 'Steck eine Dose ein. Die meisten füllen sie gern, und manche geben etwas mehr hinein.',
        explanation:
          'Eine Dose, die täglich in Gebrauch ist, ersetzt im Jahr rund zweihundert zum Wegwerfen.',
      },
    },
  ],
  lessons: [
    {
      type: 'article',
      minutes: 4,
      image: 'lunch',
      seedlings: 1,
      en: { title: 'Beans, three ways', description: 'Each ready in less than twenty minutes' },
      de: { title: 'Dreimal Bohnen', description: 'Jedes Rezept in weniger als zwanzig Minuten' },
      text: [
        'On toast: fry garlic in olive oil, add a tin of white beans, crush half of them, and finish with lemon and parsley.',
        'In a bowl: black beans, rice, corn, a ripe avocado and as much chilli as you dare.',
        'As a soup: whatever vegetables are left, a tin of red beans, a spoon of tomato paste, fifteen minutes of patience.',
      ],
    },
    {
      type: 'video',
      minutes: 6,
      image: 'market',
      seedlings: 1,
      en: { title: 'Meet the canteen', description: 'Who cooks for you, and with what' },
      de: { title: 'Zu Besuch in der Kantine', description: 'Wer für dich kocht, und womit' },
      text: [
        'At half past five, the first crates arrive. At eleven, four hundred portions are ready. In between lies the loudest kitchen in town.',
        'Leila has cooked here for nine years. Her rule for dishes without meat: never say that something is missing.',
      ],
    },
    {
      type: 'report',
      minutes: 7,
      image: 'report',
      seedlings: 2,
      en: { title: 'Is local always better?', description: 'Sometimes. Here is when.' },
      de: { title: 'Ist regional immer besser?', description: 'Manchmal. Hier steht, wann.' },
      text: [
        'For most foods, the road matters less than the field. What you eat weighs more than how far it has travelled.',
        'There are two exceptions: whatever comes by plane, and whatever grew in a heated greenhouse.',
        'So an apple from around the corner is a good choice in autumn. In June, the one that came by ship may be the better one.',
      ],
    },
  ],
};
