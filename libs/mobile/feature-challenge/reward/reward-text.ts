interface Reward {
  /** Grams of CO2 that the day's actions may have saved. */
  impact: number;
  streak: number;
  isRestoring: boolean;
  isWelcomeReward: boolean;
}

/** The key of the text that says what a daily reward is for. */
export function explanationFor({ impact, streak, isRestoring, isWelcomeReward }: Reward) {
  if (impact) return 'daily-reward.explanation-impact';
  if (streak >= 3) return 'daily-reward.explanation-streak';
  if (isRestoring)
    return isWelcomeReward ? 'daily-reward.explanation-welcome-reward' : 'daily-reward.explanation';
  return isWelcomeReward ? 'daily-reward.explanation-trees-welcome-reward' : 'daily-reward.explanation-trees';
}
