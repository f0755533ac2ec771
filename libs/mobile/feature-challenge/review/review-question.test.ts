/*
 * Checks which question `questionFor` picks when single values of an ordinary situation, with
 * unknown end and reviews, are overridden.
 */
import { questionFor } from './review-question';

const review = { uid: 'u', habit: 'lightsOff' } as never;
/**
 * So late that calendar days and hours disagree: an end at 01:00 today has passed but gives
 * 'outro', while one 35 minutes ahead, at 00:05, gives 'daily'.
 */
const now = new Date(2025, 5, 11, 23, 30);
const habit = 'lightsOff';

it.each([
  ['outro', 'early on the last day', { end: new Date(2025, 5, 11, 1), reviews: [] }],
  ['daily', 'on the eve of the last day', { end: new Date(2025, 5, 12, 0, 5), reviews: [review] }],
  ['intro', 'before the first review', { reviews: [] }],
  ['daily', 'after the first review', { reviews: [review] }],
  ['daily', 'while the reviews are not known', {}],
  ['daily', 'in the challenge without an introduction', { habit: 'quick-start', reviews: [] }],
])('asks the %s question %s', (question, _when, situation) => {
  expect(questionFor({ habit, end: undefined, reviews: undefined, now, ...situation })).toBe(question);
});
