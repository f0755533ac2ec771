import type { Profile } from '@sylva/types';
import { DATE_FORMAT, getUtcOffset } from '@sylva/util';
import dayjs from 'dayjs';

type Place = Pick<Profile, 'country' | 'usesMetricSystem'>;

const isMissing = (value: unknown) => value === undefined || value === null || value === '';

interface Repaired {
  /** The repaired profile. */
  profile: Profile;
  /** The fields to write. The others must not be written back: they may have changed on the server meanwhile. */
  changes: Profile;
}

/**
 * Fills in missing fields of a profile and adds today to its `activeDays`. Returns undefined if nothing has to change.
 * Calls `findPlace` only if the country or the units are missing.
 */
export async function repairProfile(
  uid: string,
  stored: Profile,
  findPlace: () => Promise<Place>,
): Promise<Repaired | undefined> {
  const today = Number(dayjs().format(DATE_FORMAT));
  const timeZone = getUtcOffset();
  const { activeDays } = stored;
  const defaults = { activeHabits: [], completedOnboarding: false, offset: {} };
  const hasToday = activeDays?.at(-1) === today;
  const isWhole = ['debugBuild', 'id', ...Object.keys(defaults)].every((name) => name in stored);
  if (hasToday && isWhole && stored.timeZone === timeZone) return undefined;

  const needsPlace = isMissing(stored.country) || isMissing(stored.usesMetricSystem);
  const place = needsPlace ? await findPlace() : {};
  const missing = Object.entries({ ...defaults, ...place }).filter(([name]) =>
    isMissing(stored[name as keyof Profile]),
  );
  const changes: Profile = {
    ...Object.fromEntries(missing),
    activeDays: hasToday ? activeDays : [...(activeDays ?? []), today],
    debugBuild: false,
    id: uid,
    timeZone,
  };
  return { profile: { ...stored, ...changes }, changes };
}
