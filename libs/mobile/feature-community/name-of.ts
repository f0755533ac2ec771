import type { Group } from '@sylva/types';
import { generateRandomName } from '@sylva/util';

/** What a team or a site is called. */
export const nameOf = ({ id, name }: Group) => name || generateRandomName(id);
