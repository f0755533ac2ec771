/*
 * Builds one challenge as a single object of plain data: its texts in English and German, six
 * actions to take and one article to read. Nothing is computed here, so every number and text
 * stands as written, and all importers share the one object. Whatever depends on the language sits
 * in an en block and a de block with the same keys. What holds for both languages, such as impact,
 * minutes, image and seedlings, stands beside those blocks and is written once.
 */
import type { Challenge } from './challenge';

/**
 * The annotation lets the compiler check the whole literal, so a misspelt key or a missing
 * required text fails the build. An explanation may be left out: cold washing and the short shower
 * have one, the other four actions do not. Where an action has one, it has it in both languages.
 * Intro lines carry markup, one underlined phrase each, and the German list follows the English
 * line by line, so add or move lines in both. The impact belongs to the action and not to a
 * language: washing cold counts 230 and taking the stairs 10, whichever text is read.
 */
export const quickStart: Challenge = {
  uid: 'quick-start',
  en: {
    name: 'Quick Start',
    description: 'One small good thing a day, whichever you like.',
    intro: [
      'Begin <u>small</u>.',
      'Do it again <u>tomorrow</u>.',
      'Watch it <u>grow</u>.',
      'Tell <u>a friend</u>.',
    ],
    review: {
      intro: 'Would you like to do something for the climate today?',
      daily: 'Did you do something for the climate today?',
      outro: 'Will you go on?',
    },
    actionsPrompt: 'Small things that take no time:',
  },
  de: {
    name: 'Einfach anfangen',
    description: 'Eine kleine gute Sache am Tag, welche du magst.',
    intro: [
      'Fang <u>klein</u> an.',
      'Mach es <u>morgen</u> wieder.',
      'Schau ihm beim <u>Wachsen</u> zu.',
      'Erzähl es <u>weiter</u>.',
    ],
    review: {
      intro: 'Möchtest du heute etwas fürs Klima tun?',
      daily: 'Hast du heute etwas fürs Klima getan?',
      outro: 'Machst du weiter?',
    },
    actionsPrompt: 'Kleine Dinge, die keine Zeit kosten:',
  },
  actions: [
    {
      impact: 230,
      en: {
        short: 'Washed cold',
        description: 'Wash at thirty degrees. Your clothes will not notice, except that they last longer.',
        explanation: 'Most of the energy of a wash goes into heating the water.',
      },
      de: {
        short: 'Kalt gewaschen',
        description: 'Wasch bei dreißig Grad. Deine Kleidung merkt es nicht, außer dass sie länger hält.',
        explanation: 'Die meiste Energie beim Waschen steckt im warmen Wasser.',
      },
    },
    {
      impact: 400,
      en: {
        short: 'Took a short shower',
        description: 'Shower for the length of one song. Choose a good one.',
        explanation: 'Five minutes less save about fifty litres of warm water.',
      },
      de: {
        short: 'Kurz geduscht',
        description: 'Dusch ein Lied lang. Such dir ein gutes aus.',
        explanation: 'Fünf Minuten weniger sparen rund fünfzig Liter warmes Wasser.',
      },
    },
    {
      impact: 20,
      en: {
        short: 'Used my own cup',
        description: 'Take your own cup along. Coffee tastes better out of it anyway.',
      },
      de: {
        short: 'Eigener Becher',
        description: 'Nimm deinen eigenen Becher mit. Daraus schmeckt Kaffee ohnehin besser.',
      },
    },
    {
      impact: 10,
      en: {
        short: 'Took the stairs',
        description: 'Take the stairs. Up to the third floor you are faster than the lift.',
      },
      de: {
        short: 'Treppe genommen',
        description: 'Nimm die Treppe. Bis in den dritten Stock bist du schneller als der Aufzug.',
      },
    },
    {
      impact: 500,
      en: {
        short: 'Repaired something',
        description: 'Repair something that you nearly threw away. A button counts.',
      },
      de: {
        short: 'Etwas repariert',
        description: 'Reparier etwas, das du fast weggeworfen hättest. Ein Knopf zählt auch.',
      },
    },
    {
      impact: 30,
      en: {
        short: 'Needed no bag',
        description: 'Keep a cloth bag where your keys are. Then it comes along by itself.',
      },
      de: {
        short: 'Keine Tüte gebraucht',
        description: 'Häng einen Beutel zu deinen Schlüsseln. Dann kommt er von selbst mit.',
      },
    },
  ],
  lessons: [
    {
      type: 'article',
      minutes: 2,
      image: 'coffee',
      seedlings: 1,
      en: { title: 'Why small is big', description: 'How a habit grows on you' },
      de: { title: 'Warum klein groß ist', description: 'Wie eine Gewohnheit entsteht' },
      text: [
        'A habit needs three things: a moment, an action and a small pleasure at the end. The moment is what most plans forget.',
        'So do not decide to save water. Decide what you do when the song is over.',
      ],
    },
  ],
};
