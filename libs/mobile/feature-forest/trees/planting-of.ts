import type { Seedling } from '@sylva/data-access';
import { DAY } from '@sylva/util';
import dayjs from 'dayjs';
import { stageOf } from './tree-stages';

/** The number, the stage and the age of a planting's trees. */
export const plantingOf = ({ amount, cost, timestamp }: Seedling, now = dayjs()) => ({
  trees: -amount / (cost || 1),
  stage: stageOf(timestamp, now),
  /** Whole days. The device's clock may be behind the server's. */
  age: Math.max(0, Math.floor((now.valueOf() - timestamp.toMillis()) / DAY)),
});
