/*
 * Runs `dueSheet` through a table of situations, each laid over a running, unanswered challenge
 * whose lists are still loading, and compares the sheet it returns.
 */
import { dueSheet } from './due-sheet';

/**
 * Only the length of a list is read, so one empty object can stand for a review.
 */
const some = [{}] as never;

it.each([
  ['start-the-challenge', 'before the first review', { ofChallenge: [], ofToday: [] }],
  ['daily-review', 'on a new day', { ofChallenge: some, ofToday: [] }],
  [undefined, 'after today’s review', { ofChallenge: some, ofToday: some }],
  ['daily-review', 'while the reviews of the challenge are loading', { ofToday: [] }],
  [undefined, 'while all reviews are loading', {}],
  [undefined, 'when the lists do not have today’s answer yet', { isAnswered: true, ofToday: [] }],
  [undefined, 'without a challenge', { isRunning: false, ofChallenge: [], ofToday: [] }],
])('opens %s %s', (sheet, _when, reviews) => {
  const none = { isRunning: true, isAnswered: false, ofChallenge: undefined, ofToday: undefined };
  expect(dueSheet({ ...none, ...reviews })).toBe(sheet);
});
