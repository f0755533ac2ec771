import { randomUUID } from 'node:crypto';
import type { Cloud } from '../cloud';
import type { Fields } from '../documents/documents';
import { currentGroupsOf, updateAverage, userWith } from './groups';

/** Records seedlings that the user gets or spends, and changes the balance. */
export function enter(cloud: Cloud, uid: string, amount: number, details: Fields = {}) {
  const id = randomUUID();
  cloud.documents.set(`seedlings/${id}`, { id, uid, amount, timestamp: cloud.now(), ...details });
  const balance = userWith(cloud, uid)?.offset?.seedlings ?? 0;
  cloud.documents.update(`users/${uid}`, { 'offset.seedlings': balance + amount });
}

/** Credits seedlings that somebody earned: they count for the user and for each of the user's groups. */
export function earn(cloud: Cloud, uid: string, amount: number, details: Fields = {}) {
  enter(cloud, uid, amount, details);
  const earned = userWith(cloud, uid)?.seedlingsEarned ?? 0;
  cloud.documents.update(`users/${uid}`, { seedlingsEarned: earned + amount });
  for (const { path, id, data } of currentGroupsOf(cloud, uid)) {
    const copy = `${path}/publicProfiles/${uid}`;
    const before = cloud.documents.get<{ seedlingsEarned?: number }>(copy);
    if (before) cloud.documents.update(copy, { seedlingsEarned: (before.seedlingsEarned ?? 0) + amount });
    if (data.type === 'team') updateAverage(cloud, id);
    else cloud.documents.update(path, { seedlingsEarned: (data.seedlingsEarned ?? 0) + amount });
  }
}
