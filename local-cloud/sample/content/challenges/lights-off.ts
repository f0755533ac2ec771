/*
 * Supplies the challenge about switching things off at the office, in English and German, as data
 * without any logic. Its language blocks are picked by the key `en` or `de`, so both have to offer
 * the same fields, and the type sees to that for the challenge and its actions. Savings, pictures
 * and rewards stand outside the translations and hold for both. Birch and Zelkora use the habit
 * for different turns, one for its next challenge and the other for its first, and Alder Studio
 * began with it as well.
 */
import type { Challenge } from './challenge';

/**
 * The `uid` does more than name the habit: it leads to the picture `challenge-lightsOff` and to
 * the addresses of the two lessons, the second being `/challenges/lightsOff/2`. Impacts are whole
 * grams, from 10 for a charger to 900 for the heating, which stands third and so becomes action 3.
 * The last three actions have no `explanation` in either language. The underline marks in the
 * slides are part of the strings and are passed on unchanged, so each one that opens has to be
 * closed within its own slide, and a translation needs its own pair.
 */
export const lightsOff: Challenge = {
  uid: 'lightsOff',
  en: {
    name: 'Switch Off Lights',
    description: 'Whoever leaves last turns it off. Whoever leaves first may remind the others.',
    intro: [
      'A good part of the light in an office shines <u>for nobody</u>.',
      'Look around once before you go. <u>That is the whole habit.</u>',
      'One short review a day, and <u>seedlings</u> for it.',
      'When it gets dark down here, <u>the stars come out</u>.',
    ],
    review: {
      intro: 'Will you keep an eye on the lights from today?',
      daily: 'Did you switch off what nobody needed today?',
      outro: 'Will you keep switching off the lights?',
    },
    actionsPrompt: 'One look around before you leave. What you may find:',
  },
  de: {
    name: 'Licht aus',
    description: 'Wer zuletzt geht, macht aus. Wer zuerst geht, darf die anderen daran erinnern.',
    intro: [
      'Ein guter Teil des Lichts im Büro scheint <u>für niemanden</u>.',
      'Schau dich einmal um, bevor du gehst. <u>Das ist schon alles.</u>',
      'Eine kurze Antwort am Tag, und dafür <u>Setzlinge</u>.',
      'Wenn es hier unten dunkel wird, <u>kommen die Sterne heraus</u>.',
    ],
    review: {
      intro: 'Behältst du ab heute das Licht im Auge?',
      daily: 'Hast du heute ausgemacht, was niemand brauchte?',
      outro: 'Machst du auch weiterhin das Licht aus?',
    },
    actionsPrompt: 'Ein Blick in die Runde, bevor du gehst. Das könntest du entdecken:',
  },
  actions: [
    {
      impact: 230,
      en: {
        short: 'Darkened a meeting room',
        description:
          'Switch off the light when you are the last to leave a meeting. The next ones will find the switch.',
        explanation: 'The lamps of a meeting room use about as much as twenty desk lamps.',
      },
      de: {
        short: 'Besprechungsraum',
        description:
          'Mach das Licht aus, wenn du als Letzte oder Letzter aus einer Besprechung gehst. Die Nächsten finden den Schalter.',
        explanation:
          'Die Lampen eines Besprechungsraums brauchen etwa so viel wie zwanzig Schreibtischlampen.',
      },
    },
    {
      impact: 160,
      en: {
        short: 'Turned off my screens',
        description: 'Turn your screens off in the evening instead of sending them to sleep.',
        explanation: 'Two sleeping screens use more in a year than one of them needs for a month of work.',
      },
      de: {
        short: 'Bildschirme',
        description: 'Schalte deine Bildschirme abends ganz aus, statt sie schlafen zu schicken.',
        explanation: 'Zwei schlafende Bildschirme brauchen im Jahr mehr als einer in einem Monat Arbeit.',
      },
    },
    {
      impact: 900,
      en: {
        short: 'Turned down the heating',
        description:
          'Turn the heating down in rooms that stay empty. Two is enough for a meeting that takes place elsewhere.',
        explanation: 'One degree less saves about six percent of the heat.',
      },
      de: {
        short: 'Heizung',
        description:
          'Dreh die Heizung in leeren Räumen herunter. Stufe zwei reicht für eine Besprechung, die woanders ist.',
        explanation: 'Ein Grad weniger spart rund sechs Prozent der Wärme.',
      },
    },
    {
      impact: 30,
      en: {
        short: 'Worked by daylight',
        description: 'Move your desk to the window. The best lamp in the building is outside.',
      },
      de: {
        short: 'Bei Tageslicht gearbeitet',
        description: 'Rück deinen Schreibtisch ans Fenster. Die beste Lampe des Hauses steht draußen.',
      },
    },
    {
      impact: 40,
      en: {
        short: 'Looked into the kitchen',
        description: 'Pass by the kitchen on your way out. Kitchens are where lights are forgotten most.',
      },
      de: {
        short: 'Küche',
        description: 'Geh auf dem Heimweg an der Küche vorbei. Nirgends wird das Licht so oft vergessen.',
      },
    },
    {
      impact: 10,
      en: {
        short: 'Unplugged chargers',
        description: 'Unplug chargers that charge nothing. It is little, but it never sleeps.',
      },
      de: {
        short: 'Ladegeräte',
        description: 'Zieh Ladegeräte heraus, die nichts laden. Es ist wenig, aber es schläft nie.',
      },
    },
  ],
  lessons: [
    {
      type: 'article',
      minutes: 2,
      image: 'lamp',
      seedlings: 1,
      en: { title: 'The little red light', description: 'What standby costs in a year' },
      de: { title: 'Das kleine rote Licht', description: 'Was Standby im Jahr kostet' },
      text: [
        'It says that something is ready. It rarely says what for.',
        'Printers, screens and coffee machines that wait all night add up to several hundred hours a year in which nobody wants anything from them.',
        'A socket strip with a switch ends this for a whole desk at once. Put it where your foot finds it.',
      ],
    },
    {
      type: 'video',
      minutes: 3,
      image: 'laptop',
      seedlings: 1,
      en: { title: 'Daylight at your desk', description: 'Move it by a metre and see' },
      de: { title: 'Tageslicht am Schreibtisch', description: 'Ein Meter weiter, und du siehst es' },
      text: [
        'Light from the side is best: no glare on the screen, no shadow on the paper.',
        'We moved eleven desks by one metre each. Nine people have not switched on their lamp since.',
      ],
    },
  ],
};
