/** A review earns the most seedlings from this streak on. */
const DAYS_TO_THE_TOP = 15;
const DAYS_IN_QUENDA = 5;

/** The text that says what a streak earns. `third` is the streak that earns the most. */
export function tierOf(streak: number, theme: string | undefined) {
  const third = theme === 'quenda' ? DAYS_IN_QUENDA : DAYS_TO_THE_TOP;
  const text =
    streak >= third
      ? 'streak-overlay.rule_1_seedling'
      : streak >= 3
        ? 'streak-overlay.rule_3_seedling'
        : 'streak-overlay.rule_2_seedling';
  return { text, third } as const;
}
