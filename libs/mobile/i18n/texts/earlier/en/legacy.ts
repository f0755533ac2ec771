/** Texts of the oldest screens: no lookup finds them. */

import { journey } from './legacy/journey';
import { profile } from './legacy/profile';

export const legacy = { profile, journey };
