/*
 * Supplies the commuting challenge in English and German, as constant data that is turned into a
 * content entry elsewhere. The texts of the challenge as a whole are split by language at the top,
 * and below them actions and lessons each keep their two translations next to the shared number,
 * picture and reward. Some sentences repeat figures that also exist as values, such as the length
 * of a challenge or the CO2 of a trip, and nothing keeps them in step. Birch is running this
 * challenge, and Zelkora has it behind it.
 */
import type { Challenge } from './challenge';

/**
 * The second slide says 30 days in both languages, which has to match `CHALLENGE_DAYS` in the
 * calendar. The savings fit the explanations too: ten kilometres by car are 1.7 kg, hence 1700 g
 * for the bike. At that rate twenty kilometres make 3400 g, the figure for working from home, and
 * three quarters of it are 2550 g, close to the train's 2600. Change a figure together with its
 * sentence, in English and in German. The actions are not sorted by impact. The last lesson, a
 * nudge, earns zero seedlings, so a lesson need not bring a reward.
 */
export const greenCommuter: Challenge = {
  uid: 'greenCommuter',
  en: {
    name: 'Green Commuter',
    description:
      'Leave the car at home, at least now and then. Walk, cycle, share a ride or take the train, and see how the day begins differently.',
    intro: [
      'The way to work is the longest habit of the day. <u>Small changes</u> to it add up quickly.',
      'For the next 30 days, ask yourself once a day: <u>how did I get here?</u>',
      'Every review earns <u>seedlings</u>. Keep at it, and they become more.',
      'You are not alone. <u>Your team</u> is on the road with you.',
    ],
    review: {
      intro: 'Would you like to travel greener from today?',
      daily: 'Did you travel green today?',
      outro: 'Will you keep travelling green from now on?',
    },
    actionsPrompt: 'Every trip without a car counts, however short. A few ways to get there:',
  },
  de: {
    name: 'Grün zur Arbeit',
    description:
      'Lass das Auto stehen, wenigstens ab und zu. Geh zu Fuß, nimm das Rad oder die Bahn, fahr bei jemandem mit, und merk, wie anders der Tag beginnt.',
    intro: [
      'Der Weg zur Arbeit ist die längste Gewohnheit des Tages. <u>Kleine Änderungen</u> summieren sich schnell.',
      'Frag dich 30 Tage lang einmal am Tag: <u>Wie bin ich hergekommen?</u>',
      'Jede Antwort bringt <u>Setzlinge</u>. Bleib dran, dann werden es mehr.',
      'Du bist nicht allein. <u>Dein Team</u> ist mit dir unterwegs.',
    ],
    review: {
      intro: 'Möchtest du ab heute grüner unterwegs sein?',
      daily: 'Warst du heute grün unterwegs?',
      outro: 'Bleibst du auch in Zukunft grün unterwegs?',
    },
    actionsPrompt: 'Jeder Weg ohne Auto zählt, auch ein kurzer. So kommst du hin:',
  },
  actions: [
    {
      impact: 1700,
      en: {
        short: 'Took the bike',
        description:
          'Take the bike for everything under ten kilometres. In town it is often the fastest way.',
        explanation: 'Ten kilometres by car put about 1.7 kg of CO2 into the air. By bike it is none.',
      },
      de: {
        short: 'Mit dem Rad',
        description: 'Nimm das Rad für alles unter zehn Kilometern. In der Stadt ist es oft am schnellsten.',
        explanation: 'Zehn Kilometer mit dem Auto setzen rund 1,7 kg CO2 frei, mit dem Rad keines.',
      },
    },
    {
      impact: 1000,
      en: {
        short: 'Went by bus or tram',
        description:
          'Try the bus or tram once this week. Somebody else minds the traffic, and you have your hands free.',
        explanation: 'A full bus takes fifty cars off the road.',
      },
      de: {
        short: 'Mit Bus oder Tram',
        description: 'Probier diese Woche einmal Bus oder Tram. Um den Verkehr kümmert sich jemand anderes.',
        explanation: 'Ein voller Bus ersetzt fünfzig Autos.',
      },
    },
    {
      impact: 350,
      en: {
        short: 'Walked',
        description:
          'Walk what takes less than half an hour. It clears the head before work and again after it.',
        explanation: 'A cold engine needs the most fuel on the first two kilometres.',
      },
      de: {
        short: 'Zu Fuß',
        description:
          'Geh zu Fuß, was keine halbe Stunde dauert. Das macht den Kopf frei, vor der Arbeit und danach.',
        explanation: 'Auf den ersten zwei Kilometern verbraucht ein kalter Motor am meisten.',
      },
    },
    {
      impact: 2600,
      en: {
        short: 'Took the train',
        description: 'Take the train for long ways. An hour on it is an hour for a book, a nap or your mail.',
        explanation: 'On a commute of twenty kilometres, the train saves three quarters of what a car emits.',
      },
      de: {
        short: 'Mit der Bahn',
        description:
          'Nimm für lange Wege die Bahn. Eine Stunde darin ist eine Stunde zum Lesen, Dösen oder Arbeiten.',
        explanation: 'Auf zwanzig Kilometern spart die Bahn drei Viertel dessen, was ein Auto ausstößt.',
      },
    },
    {
      impact: 1700,
      en: {
        short: 'Shared a ride',
        description: 'Ask who lives on your way. Two in one car are half the traffic and better company.',
        explanation: 'Most cars on the way to work carry one person and four empty seats.',
      },
      de: {
        short: 'Mitgefahren',
        description:
          'Frag, wer auf deinem Weg wohnt. Zu zweit im Auto ist es halb so viel Verkehr und doppelt so nett.',
        explanation:
          'In den meisten Autos auf dem Weg zur Arbeit sitzt ein Mensch neben vier leeren Plätzen.',
      },
    },
    {
      impact: 3400,
      en: {
        short: 'Worked from home',
        description: 'Work from home on a day without meetings. The greenest way is the one you need not go.',
      },
      de: {
        short: 'Zu Hause gearbeitet',
        description:
          'Arbeite an einem Tag ohne Termine zu Hause. Am grünsten ist der Weg, den du dir sparst.',
      },
    },
  ],
  lessons: [
    {
      type: 'article',
      minutes: 3,
      image: 'bicycle',
      seedlings: 1,
      en: { title: 'Find your quiet road', description: 'The way to work that no map shows you' },
      de: { title: 'Finde deine ruhige Straße', description: 'Der Weg zur Arbeit, den keine Karte zeigt' },
      text: [
        'Maps show the fastest way, and the fastest way is where everybody else is. Two streets further on it is often so quiet that you hear the birds.',
        'Take a free Sunday, ride to work without having to arrive, and turn off wherever it looks nice. Parks, canals and old railway lines make the best shortcuts.',
        'It may take four minutes longer. People who have found their quiet road rarely go back.',
      ],
    },
    {
      type: 'video',
      minutes: 5,
      image: 'forest',
      seedlings: 1,
      en: { title: 'Rain is mostly in your head', description: 'Three colleagues who cycle all winter' },
      de: { title: 'Regen ist Kopfsache', description: 'Drei, die auch im Winter Rad fahren' },
      text: [
        'It rains less than we think. Whoever cycles to work every day gets properly wet about once a month.',
        'What helps: mudguards, a dry pair of socks in the drawer, and lights that you never have to charge.',
        'And what nobody believes before trying it: the first minute is the worst, and the last one is the best of the whole day.',
      ],
    },
    {
      type: 'podcast',
      minutes: 18,
      image: 'train',
      seedlings: 2,
      en: { title: 'What a train seat is worth', description: 'An hour for yourself, twice a day' },
      de: { title: 'Was ein Platz im Zug wert ist', description: 'Eine Stunde für dich, zweimal am Tag' },
      text: [
        'Inês has written half a novel between Porto and Braga. Henrik sleeps. Hana knows every cloud above the line.',
        'We ride along with people who could drive and do not want to any more, and ask them what they do with the time.',
      ],
    },
    {
      type: 'nudge',
      minutes: 1,
      image: 'coffee',
      seedlings: 0,
      en: { title: 'Pack tonight', description: 'What stands by the door in the morning comes along' },
      de: { title: 'Pack heute Abend', description: 'Was morgens an der Tür steht, kommt auch mit' },
      text: [
        'Helmet, jacket, dry socks, and the cup for the way. It takes a minute in the evening and ten in the morning.',
      ],
    },
  ],
};
