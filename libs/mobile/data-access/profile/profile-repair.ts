import type { Profile } from '@sylva/types';
import { DATE_FORMAT, getUtcOffset } from '@sylva/util';
import dayjs from 'dayjs';

type Place = Pick<Profile, 'country' | 'usesMetricSystem'>;

const isMissing = (value: unknown) => value === undefined || value === null || value === '';

interface Repaired {
  /** What the app goes on with. */
  profile: Profile;
  /** What the document lacks. Nothing else may be written back: it may have changed meanwhile. */
  changes: Profile;
}

/**
 * Fills in what a profile lacks and notes today as a day of use; nothing when there is nothing to do. `findPlace` is
 * asked only when it has to be.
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
  const isKnown = activeDays?.at(-1) === today;
  const isWhole = ['debugBuild', 'id', ...Object.keys(defaults)].every((name) => name in stored);
  if (isKnown && isWhole && stored.timeZone === timeZone) return undefined;

  const needsPlace = isMissing(stored.country) || isMissing(stored.usesMetricSystem);
  const place = needsPlace ? await findPlace() : {};
  const missing = Object.entries({ ...defaults, ...place }).filter(([name]) =>
    isMissing(stored[name as keyof Profile]),
  );
  const changes: Profile = {
    ...Object.fromEntries(missing),
    activeDays: isKnown ? activeDays : [...(activeDays ?? []), today],
    debugBuild: false,
    id: uid,
    timeZone,
  };
  return { profile: { ...stored, ...changes }, changes };
}
