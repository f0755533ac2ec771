/*
 * Lists the kinds of event that a `GroupEvent` can record.
 */
import { named } from './named';

export const GroupEventType = named(
  'removeMember',
  'createTeam',
  'joinTeam',
  'leaveTeam',
  'deleteTeam',
  'makeAdmin',
);
export type GroupEventType = keyof typeof GroupEventType;
