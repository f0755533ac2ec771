/*
 * Looks up a user in a group; an unknown user belongs to none.
 */
import type { Group } from '@sylva/types';

export const hasMember = ({ members }: Group, uid: string | undefined) =>
  uid !== undefined && Boolean(members?.includes(uid));
