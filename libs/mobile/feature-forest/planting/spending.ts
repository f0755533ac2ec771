import type { ProjectId } from '@sylva/types';
import { disabledProjects } from './disabled-projects';

interface Means {
  project: ProjectId;
  /** The user's seedlings. */
  available: number;
  /** Of one tree or square metre. */
  cost: number;
  /** What the user has set, if anything. */
  chosen?: number;
  /** Whether seedlings can be bought. */
  isForSale: boolean;
}

/** How many seedlings a planting would spend, and what its button does: plant or, with too few seedlings, get more. */
export function spendingOf({ project, available, cost, chosen = available, isForSale }: Means) {
  const amount = Math.floor(Math.min(chosen, available) / cost) * cost;
  const isShort = available < cost;
  const way = isForSale ? 'buy' : 'earn';
  return {
    /** For whole trees only. As much as possible until the user chooses. */
    amount,
    isShort,
    action: isShort ? way : 'plant',
    isPossible: !disabledProjects.includes(project) && (isShort || amount > 0),
  } as const;
}
