import type { History, Planting } from './histories';

/** Works out one number for a person, such as the seedlings earned. Groups show the total or the average. */
export type Figure = (history: History) => number;

export const total = (histories: History[], figure: Figure): number =>
  histories.reduce((sum, history) => sum + figure(history), 0);

export const average = (histories: History[], figure: Figure): number =>
  histories.length ? Math.round((total(histories, figure) / histories.length) * 10) / 10 : 0;

export const uidsOf = (histories: History[]): string[] => histories.map(({ person }) => person.id);

/** Trees or square metres by project. */
export function plantedIn(plantings: Planting[]): Record<string, number> {
  const planted: Record<string, number> = {};
  for (const { project, amount, cost } of plantings)
    planted[project] = (planted[project] ?? 0) + amount / cost;
  return planted;
}
