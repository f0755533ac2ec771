import { dueSheet } from './due-sheet';

const some = [{}] as never;

it.each([
  ['start-the-challenge', 'before the first review', { ofChallenge: [], ofToday: [] }],
  ['daily-review', 'on a new day', { ofChallenge: some, ofToday: [] }],
  [undefined, 'after today’s review', { ofChallenge: some, ofToday: some }],
  ['daily-review', 'while the first answer is missing', { ofToday: [] }],
  [undefined, 'while both answers are missing', {}],
  [undefined, 'when the answer has not reached the lists', { isAnswered: true, ofToday: [] }],
  [undefined, 'without a challenge', { isRunning: false, ofChallenge: [], ofToday: [] }],
])('opens %s %s', (sheet, _when, reviews) => {
  const none = { isRunning: true, isAnswered: false, ofChallenge: undefined, ofToday: undefined };
  expect(dueSheet({ ...none, ...reviews })).toBe(sheet);
});
