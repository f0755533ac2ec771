/** Texts of the oldest screens: no lookup finds them. */

import { groups } from './legacy/groups';
import { journey } from './legacy/journey';
import { profile } from './legacy/profile';

export const legacy = { profile, journey, ...groups };
