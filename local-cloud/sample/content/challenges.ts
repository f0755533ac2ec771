/*
 * Builds the content entries of the challenges from their bilingual sources. The sources keep both
 * languages side by side, whereas an entry has its English texts at the top and the German ones
 * under `localizations`, so each challenge passes through `textsIn` twice. What does not depend on
 * the language, such as pictures, addresses and rewards, is added to the English side only.
 */
import type { Challenge } from './challenges/challenge';
import { climateLunch } from './challenges/climate-lunch';
import { greenCommuter } from './challenges/green-commuter';
import { lightsOff } from './challenges/lights-off';
import { quickStart } from './challenges/quick-start';
import { wasteLessFood } from './challenges/waste-less-food';
import { type Art, entriesOf, german, media, rewardOf } from './entries';

/**
 * A new challenge has to be added here to get an entry; its own module alone does nothing. Its
 * `uid` has to differ from the others, since the picture and the addresses of its lessons are
 * built from it.
 */
const CHALLENGES = [greenCommuter, climateLunch, lightsOff, wasteLessFood, quickStart];

/** All texts of a challenge in one language. */
const textsIn = (language: 'en' | 'de', { actions, lessons, ...challenge }: Challenge) => {
  // The slides are taken out because they change shape, from bare strings to objects with an id.
  // The ids here and below are places in the list counted from one, and both languages read the
  // same lists of actions and lessons, so action 3 is the same action in English and in German. A
  // lesson without German texts leaves just its id, as spreading undefined adds nothing.
  const { intro, ...texts } = challenge[language];
  return {
    ...texts,
    intro: intro.map((description, index) => ({ id: index + 1, description })),
    actions: actions.map((action, index) => ({ id: index + 1, impact: action.impact, ...action[language] })),
    deepDive: lessons.map((lesson, index) => ({ id: index + 1, ...lesson[language] })),
  };
};

/**
 * The picture of a challenge is looked up by its `uid`, as in `challenge-climateLunch`, and serves
 * for both `image` and `imageAlt`. `art` therefore has to know a picture of that name for each
 * challenge in the list, besides those that the lessons name.
 */
export const challenges = (art: Art, website: string) =>
  entriesOf(
    CHALLENGES.map((challenge) => {
      const { uid, lessons } = challenge;
      // `deepDive` is held back from the spread because its items are still bare: id, title and
      // description. They are joined below with the lesson they came from, by the same index,
      // which works because `textsIn` maps `lessons` one to one and in order. Do not filter or
      // sort on one side alone.
      const { deepDive, ...texts } = textsIn('en', challenge);
      // The second lesson of `greenCommuter` becomes id 2 with the address
      // `/challenges/greenCommuter/2`, since both count from one. Its German counterpart under
      // `localizations` has only id, title and description, so whoever shows it in German needs
      // the rest from the English side. The paragraphs in `text` are not translated at all.
      return {
        uid,
        ...texts,
        image: media(art(`challenge-${uid}`)),
        imageAlt: media(art(`challenge-${uid}`)),
        deepDive: lessons.map(({ type, minutes, image, seedlings, text }, index) => ({
          ...deepDive[index],
          type,
          readingTime: minutes,
          url: `${website}/challenges/${uid}/${index + 1}`,
          image: media(art(image)),
          seedlingReward: rewardOf(seedlings),
          text,
        })),
        localizations: german(textsIn('de', challenge)),
      };
    }),
  );
