/*
 * Checks which sheet dueSheet opens, if any, depending on the reviews of the challenge and of
 * today.
 */
import { dueSheet } from './due-sheet';

const some = [{}] as never;

it.each([
  ['start-the-challenge', 'before the first review', { ofChallenge: [], ofToday: [] }],
  ['daily-review', 'on a new day', { ofChallenge: some, ofToday: [] }],
  [undefined, 'after today’s review', { ofChallenge: some, ofToday: some }],
  ['daily-review', 'while the first answer is missing', { ofToday: [] }],
  [undefined, 'while both answers are missing', {}],
  [undefined, 'without a challenge', { isRunning: false, ofChallenge: [], ofToday: [] }],
])('opens %s %s', (sheet, _when, reviews) => {
  // Each row names only what differs from a running challenge with both answers missing.
  expect(dueSheet({ isRunning: true, ofChallenge: undefined, ofToday: undefined, ...reviews })).toBe(sheet);
});
