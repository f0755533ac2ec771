/** Texts of the oldest screens: no lookup finds them. */

import { habitInfo } from './habit-info';

export const journey = { 'habit-info': habitInfo };
