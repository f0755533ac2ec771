/** Texts of the oldest screens: no lookup finds them. */

import { forest } from './forest';
import { timeline } from './timeline';

export const groups = { forest, timeline };
