/*
 * Checks which text `explanationFor` prefers, with rows in which several reasons hold at once.
 */
import { explanationFor } from './reward-text';

/**
 * No reason applies here, so by itself this would give the `trees` text.
 */
const plain = { impact: 0, streak: 0, isRestoring: false, isWelcomeReward: false };

it.each([
  ['impact', { impact: 150, streak: 5, isWelcomeReward: true }],
  ['streak', { streak: 3, isWelcomeReward: true, isRestoring: true }],
  ['welcome-reward', { streak: 2, isWelcomeReward: true, isRestoring: true }],
  ['trees-welcome-reward', { isWelcomeReward: true }],
  ['trees', { streak: 2 }],
])('explains a reward by its %s text', (text, reward) => {
  expect(explanationFor({ ...plain, ...reward })).toBe(`daily-reward.explanation-${text}`);
});
