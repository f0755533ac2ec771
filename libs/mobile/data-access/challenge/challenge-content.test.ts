/*
 * Checks how `challengeIn` lays a translation over the English challenge. One entry with a German
 * localization nested in it goes through the function in several languages, and an answer without
 * entries must give undefined.
 */
import { challengeIn } from './challenge-content';

const own = {
  uid: 'lightsOff',
  name: 'Lights Off',
  intro: [{ description: 'Switch them off.' }],
  review: { intro: 'Shall we?', daily: 'Did you?', outro: 'Will you?' },
  actions: [
    { id: 1, short: 'Halls', description: 'Look around.', impact: 150 },
    { id: 2, short: 'Daylight' },
  ],
  deepDive: [{ id: 5, title: 'Lamps', description: 'A film', url: 'https://a.example' }],
};
/**
 * Ids differ from the English ones because items are matched by place: "Flure" of action 7 belongs
 * to action 1. The empty and undefined texts must not replace English ones.
 */
const german = {
  locale: 'de',
  name: 'Licht aus',
  intro: undefined,
  review: { daily: 'Und?', outro: '' },
  actions: [{ id: 7, short: 'Flure', description: '' }],
  deepDive: [
    { id: 8, title: '', description: 'Ein Film', url: 'https://b.example' },
    { id: 9, title: 'Mehr' },
  ],
};
const answer = {
  data: [{ id: 1, attributes: { ...own, localizations: { data: [{ id: 2, attributes: german }] } } }],
};

it('takes each text in the user’s language, or in English if it is not translated', () => {
  // `toMatchObject` compares the length of arrays, so the second German film, which has no English
  // counterpart, must not appear.
  expect(challengeIn(answer, 'de')).toMatchObject({
    name: 'Licht aus',
    intro: own.intro,
    review: { intro: 'Shall we?', daily: 'Und?', outro: 'Will you?' },
    actions: [{ id: 1, short: 'Flure', description: 'Look around.', impact: 150 }, own.actions[1]],
    deepDive: [{ ...own.deepDive[0], description: 'Ein Film' }],
  });
  for (const language of ['en', 'fr']) expect(challengeIn(answer, language)).toMatchObject(own);
  expect(challengeIn({ data: [] }, 'de')).toBeUndefined();
});
