import { type Art, entriesOf, german, media, rewardOf } from './entries';

interface Texts {
  name: string;
  description: string;
  intro: string[];
  /** The first, the daily and the closing question. */
  review: [intro: string, daily: string, outro: string];
  actionsPrompt: string;
  /** What somebody can do, in a word and in a sentence. */
  actions: [short: string, description: string][];
}

interface Challenge {
  uid: string;
  /** Grams of CO2 that each action saves. */
  impacts: number[];
  learn: {
    title: string;
    description: string;
    type: string;
    minutes: number;
    image: string;
    seedlings: number;
  }[];
  en: Texts;
  de: Texts;
}

const CHALLENGES: Challenge[] = [
  {
    uid: 'greenCommuter',
    impacts: [1450, 980, 620, 1900, 2100, 340],
    learn: [
      {
        title: 'Find your quiet road',
        description: 'The way to work that maps do not show',
        type: 'article',
        minutes: 3,
        image: 'bicycle',
        seedlings: 1,
      },
      {
        title: 'Rain is mostly in your head',
        description: 'Three colleagues who cycle all winter',
        type: 'video',
        minutes: 5,
        image: 'forest',
        seedlings: 1,
      },
      {
        title: 'What a train seat is worth',
        description: 'An hour for yourself, twice a day',
        type: 'podcast',
        minutes: 18,
        image: 'train',
        seedlings: 2,
      },
    ],
    en: {
      name: 'Green Commuter',
      description:
        'Leave the car at home, at least now and then. Walk, cycle, share a ride or take the train.',
      intro: [
        'The way to work is the longest habit of the day. <u>Small changes</u> to it add up quickly.',
        'For the next 30 days, ask yourself once a day: <u>how did I get here?</u>',
        'Every review earns <u>seedlings</u>. Keep at it, and they become more.',
        'You are not alone. Your team is on the road with you.',
      ],
      review: [
        'Did you think about how you travelled today?',
        'Did you travel green today?',
        'Will you keep travelling green from now on?',
      ],
      actionsPrompt: 'A few ways to get there:',
      actions: [
        ['Bike', 'I took the bike'],
        ['Bus or tram', 'I went by bus or tram'],
        ['Walk', 'I walked'],
        ['Train', 'I took the train'],
        ['Home office', 'I stayed and worked from home'],
        ['Shared ride', 'I shared a ride with somebody'],
      ],
    },
    de: {
      name: 'Grün zur Arbeit',
      description:
        'Lass das Auto stehen, wenigstens ab und zu. Geh zu Fuß, nimm das Rad, die Bahn oder fahr bei jemandem mit.',
      intro: [
        'Der Weg zur Arbeit ist die längste Gewohnheit des Tages. <u>Kleine Änderungen</u> summieren sich schnell.',
        'Frag dich 30 Tage lang einmal am Tag: <u>Wie bin ich hergekommen?</u>',
        'Jede Antwort bringt <u>Setzlinge</u>. Bleib dran, dann werden es mehr.',
        'Du bist nicht allein. Dein Team ist mit dir unterwegs.',
      ],
      review: [
        'Hast du heute darauf geachtet, wie du unterwegs bist?',
        'Warst du heute grün unterwegs?',
        'Bleibst du von jetzt an grün unterwegs?',
      ],
      actionsPrompt: 'So kommst du hin:',
      actions: [
        ['Rad', 'Ich bin Rad gefahren'],
        ['Bus oder Tram', 'Ich habe Bus oder Tram genommen'],
        ['Zu Fuß', 'Ich bin zu Fuß gegangen'],
        ['Bahn', 'Ich bin Bahn gefahren'],
        ['Homeoffice', 'Ich habe zu Hause gearbeitet'],
        ['Mitfahrt', 'Ich bin bei jemandem mitgefahren'],
      ],
    },
  },
  {
    uid: 'climateLunch',
    impacts: [1200, 900, 350, 260, 410, 180],
    learn: [
      {
        title: 'Beans, three ways',
        description: 'Each in less than twenty minutes',
        type: 'article',
        minutes: 4,
        image: 'lunch',
        seedlings: 1,
      },
      {
        title: 'Meet the canteen',
        description: 'Who cooks for you, and with what',
        type: 'video',
        minutes: 6,
        image: 'market',
        seedlings: 1,
      },
      {
        title: 'Is local always better?',
        description: 'Sometimes. Here is when.',
        type: 'report',
        minutes: 7,
        image: 'report',
        seedlings: 2,
      },
    ],
    en: {
      name: 'Climate-Friendly Lunch',
      description: 'One meal a day that is good for you and for the planet: more plants, less waste.',
      intro: [
        'A quarter of all emissions comes from <u>what we eat</u>.',
        'You need not change everything. <u>One lunch a day</u> is a fine start.',
        'Tell us once a day how it went, and earn <u>seedlings</u>.',
        'Eat together. It tastes better.',
      ],
      review: [
        'Did you think about what was on your plate today?',
        'Was your lunch climate-friendly today?',
        'Will you keep choosing climate-friendly lunches?',
      ],
      actionsPrompt: 'What was on your plate?',
      actions: [
        ['Plants only', 'I ate only plants'],
        ['No meat', 'I left out the meat'],
        ['In season', 'I chose what is in season'],
        ['From nearby', 'I ate something from the region'],
        ['Nothing left', 'I finished my plate'],
        ['Own box', 'I brought my own box'],
      ],
    },
    de: {
      name: 'Klimafreundlich mittagessen',
      description: 'Eine Mahlzeit am Tag, die dir und dem Planeten guttut: mehr Pflanzen, weniger Reste.',
      intro: [
        'Ein Viertel aller Emissionen kommt von dem, <u>was wir essen</u>.',
        'Du musst nicht alles ändern. <u>Ein Mittagessen am Tag</u> ist ein guter Anfang.',
        'Erzähl uns einmal am Tag, wie es war, und verdiene <u>Setzlinge</u>.',
        'Esst zusammen. Es schmeckt besser.',
      ],
      review: [
        'Hast du heute darauf geachtet, was auf deinem Teller liegt?',
        'War dein Mittagessen heute klimafreundlich?',
        'Isst du auch weiterhin klimafreundlich zu Mittag?',
      ],
      actionsPrompt: 'Was gab es bei dir?',
      actions: [
        ['Nur Pflanzen', 'Ich habe nur Pflanzliches gegessen'],
        ['Kein Fleisch', 'Ich habe das Fleisch weggelassen'],
        ['Saisonal', 'Ich habe gewählt, was gerade wächst'],
        ['Von hier', 'Ich habe etwas aus der Region gegessen'],
        ['Nichts übrig', 'Ich habe aufgegessen'],
        ['Eigene Dose', 'Ich habe meine eigene Dose mitgebracht'],
      ],
    },
  },
  {
    uid: 'lightsOff',
    impacts: [90, 140, 210, 60, 320, 110],
    learn: [
      {
        title: 'The hungry little red light',
        description: 'What standby costs in a year',
        type: 'article',
        minutes: 2,
        image: 'lamp',
        seedlings: 1,
      },
      {
        title: 'Daylight at your desk',
        description: 'Move it by a metre and see',
        type: 'video',
        minutes: 3,
        image: 'laptop',
        seedlings: 1,
      },
    ],
    en: {
      name: 'Switch Off Lights',
      description: 'Whoever leaves last turns it off. Whoever leaves first may ask.',
      intro: [
        'Half of the light in an office shines <u>for nobody</u>.',
        'Look around once before you go. That is the whole habit.',
        'One short review a day, and <u>seedlings</u> for it.',
        'The stars are worth it.',
      ],
      review: [
        'Did you think about the lights today?',
        'Did you switch off what nobody needed today?',
        'Will you keep switching off the lights?',
      ],
      actionsPrompt: 'What did you switch off?',
      actions: [
        ['Desk lamp', 'My desk lamp'],
        ['Meeting room', 'The light in a meeting room'],
        ['Screens', 'My screens, and not just to sleep'],
        ['Kitchen', 'The light in the kitchen'],
        ['Heating', 'The heating in an empty room'],
        ['Chargers', 'Chargers that charged nothing'],
      ],
    },
    de: {
      name: 'Licht aus',
      description: 'Wer zuletzt geht, macht aus. Wer zuerst geht, darf fragen.',
      intro: [
        'Die Hälfte des Lichts im Büro scheint <u>für niemanden</u>.',
        'Schau dich einmal um, bevor du gehst. Das ist schon die ganze Gewohnheit.',
        'Eine kurze Antwort am Tag, und dafür <u>Setzlinge</u>.',
        'Die Sterne sind es wert.',
      ],
      review: [
        'Hast du heute ans Licht gedacht?',
        'Hast du heute ausgemacht, was niemand brauchte?',
        'Machst du auch weiterhin das Licht aus?',
      ],
      actionsPrompt: 'Was hast du ausgemacht?',
      actions: [
        ['Schreibtischlampe', 'Meine Schreibtischlampe'],
        ['Besprechungsraum', 'Das Licht in einem Besprechungsraum'],
        ['Bildschirme', 'Meine Bildschirme, und zwar ganz'],
        ['Küche', 'Das Licht in der Küche'],
        ['Heizung', 'Die Heizung in einem leeren Raum'],
        ['Ladegeräte', 'Ladegeräte, die nichts geladen haben'],
      ],
    },
  },
  {
    uid: 'wasteLessFood',
    impacts: [700, 420, 380, 250, 510, 330],
    learn: [
      {
        title: 'Look, smell, taste',
        description: 'What a date on a lid really says',
        type: 'article',
        minutes: 3,
        image: 'market',
        seedlings: 1,
      },
      {
        title: 'Soup of everything',
        description: 'It has no recipe, and that is the point',
        type: 'video',
        minutes: 4,
        image: 'lunch',
        seedlings: 1,
      },
      {
        title: 'Where leftovers go',
        description: 'A day with the food savers of the city',
        type: 'podcast',
        minutes: 21,
        image: 'podcast',
        seedlings: 2,
      },
    ],
    en: {
      name: 'Waste Less Food',
      description: 'A third of all food is thrown away. Yours need not be.',
      intro: [
        'A third of all food is <u>never eaten</u>.',
        'Buy a little less, look a little closer, and freeze the rest.',
        'Tell us once a day, and earn <u>seedlings</u> for it.',
        'Leftovers are just lunch that is early.',
      ],
      review: [
        'Did you think about food waste today?',
        'Did you waste no food today?',
        'Will you keep wasting less food?',
      ],
      actionsPrompt: 'How did you save it?',
      actions: [
        ['Leftovers', 'I ate what was left from yesterday'],
        ['List', 'I shopped with a list'],
        ['Freezer', 'I froze something in time'],
        ['Small plate', 'I took a small plate first'],
        ['Shared', 'I gave away what I could not eat'],
        ['Odd ones', 'I bought the crooked carrots'],
      ],
    },
    de: {
      name: 'Weniger wegwerfen',
      description: 'Ein Drittel aller Lebensmittel landet im Müll. Deine müssen das nicht.',
      intro: [
        'Ein Drittel aller Lebensmittel wird <u>nie gegessen</u>.',
        'Kauf etwas weniger, schau etwas genauer hin und frier den Rest ein.',
        'Erzähl uns einmal am Tag davon und verdiene <u>Setzlinge</u>.',
        'Reste sind nur Mittagessen, das zu früh dran ist.',
      ],
      review: [
        'Hast du heute an Lebensmittelreste gedacht?',
        'Hast du heute nichts weggeworfen?',
        'Wirfst du auch weiterhin weniger weg?',
      ],
      actionsPrompt: 'Wie hast du es gerettet?',
      actions: [
        ['Reste', 'Ich habe gegessen, was von gestern übrig war'],
        ['Liste', 'Ich habe mit Liste eingekauft'],
        ['Gefrierfach', 'Ich habe etwas rechtzeitig eingefroren'],
        ['Kleiner Teller', 'Ich habe erst einen kleinen Teller genommen'],
        ['Geteilt', 'Ich habe verschenkt, was ich nicht essen konnte'],
        ['Krumme Möhren', 'Ich habe die krummen Möhren gekauft'],
      ],
    },
  },
  {
    uid: 'quick-start',
    impacts: [50, 60, 80, 40, 30, 70],
    learn: [
      {
        title: 'Why small is big',
        description: 'How a habit grows on you',
        type: 'article',
        minutes: 2,
        image: 'coffee',
        seedlings: 1,
      },
    ],
    en: {
      name: 'Quick Start',
      description: 'One small good thing a day, whichever you like.',
      intro: ['Begin small.', 'Do it again tomorrow.', 'Watch it grow.', 'Tell a friend.'],
      review: [
        'Did you do something good for the climate today?',
        'Did you do something good for the climate today?',
        'Will you go on?',
      ],
      actionsPrompt: 'What was it?',
      actions: [
        ['Own cup', 'I used my own cup'],
        ['Stairs', 'I took the stairs'],
        ['Cold wash', 'I washed cold'],
        ['Short shower', 'I took a short shower'],
        ['No bag', 'I needed no bag'],
        ['Repaired', 'I repaired something'],
      ],
    },
    de: {
      name: 'Einfach anfangen',
      description: 'Eine kleine gute Sache am Tag, welche du magst.',
      intro: ['Fang klein an.', 'Mach es morgen wieder.', 'Schau ihm beim Wachsen zu.', 'Erzähl es weiter.'],
      review: [
        'Hast du heute etwas fürs Klima getan?',
        'Hast du heute etwas fürs Klima getan?',
        'Machst du weiter?',
      ],
      actionsPrompt: 'Was war es?',
      actions: [
        ['Eigener Becher', 'Ich habe meinen eigenen Becher benutzt'],
        ['Treppe', 'Ich habe die Treppe genommen'],
        ['Kalt gewaschen', 'Ich habe kalt gewaschen'],
        ['Kurz geduscht', 'Ich habe kurz geduscht'],
        ['Keine Tüte', 'Ich habe keine Tüte gebraucht'],
        ['Repariert', 'Ich habe etwas repariert'],
      ],
    },
  },
];

export const challenges = (art: Art, website: string) =>
  entriesOf(
    CHALLENGES.map(({ uid, impacts, learn, en, de }) => {
      const textsOf = ({ name, description, intro, review, actionsPrompt, actions }: Texts) => ({
        name,
        description,
        intro: intro.map((text, index) => ({ id: index + 1, description: text })),
        review: { intro: review[0], daily: review[1], outro: review[2] },
        actionsPrompt,
        actions: actions.map(([short, sentence], index) => ({
          id: index + 1,
          short,
          description: sentence,
          explanation: index % 2 ? null : `${sentence}. −${impacts[index]} g CO₂`,
          impact: impacts[index],
        })),
      });
      const deepDive = learn.map(({ title, description, type, minutes, image, seedlings }, index) => ({
        id: index + 1,
        title,
        description,
        type,
        readingTime: minutes,
        url: `${website}/learn/${uid}/${index + 1}`,
        image: media(art(image)),
        seedlingReward: rewardOf(seedlings),
      }));
      return {
        uid,
        ...textsOf(en),
        image: media(art(`challenge-${uid}`)),
        imageAlt: media(art(`challenge-${uid}`)),
        deepDive,
        localizations: german({ ...textsOf(de), deepDive }),
      };
    }),
  );
