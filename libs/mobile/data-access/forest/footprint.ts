import { calculateFootprint, type Journey } from '@sylva/footprint';
import { Timestamp } from '@sylva/platform';
import { type FootprintBaseline, type Profile, TravelType } from '@sylva/types';
import dayjs from 'dayjs';
import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { profileState } from '../profile/profile';
import { mergeProfileData, mergePublicProfileData } from '../profile/user-records';
import { readRecords } from '../server/records';
import { forUser, getUser } from '../server/user';

const PUBLIC_TRANSPORT: unknown[] = [TravelType.bus, TravelType.rail];

/** A user's journeys on the ground since a time in milliseconds, the latest first. */
export async function getTravel({ uid, from }: { uid: string; from: number }) {
  const found = await readRecords<Journey>(['transportation'], {
    where: [
      ['uid', '==', uid],
      ['timestamp', '>=', Timestamp.fromMillis(from)],
    ],
    order: { by: 'timestamp', direction: 'desc' },
  });
  return found
    .filter(({ travelType }) => travelType !== TravelType.plane)
    .map(({ travelType, distanceTravelled, timestamp }) => ({
      travelType: PUBLIC_TRANSPORT.includes(travelType) ? 'publicTransport' : travelType,
      distanceTravelled,
      timestamp,
    }));
}

/** Calculates the user's yearly footprint again, and stores it in the profile and in the public profile. */
export async function updateFootprintBaseline(profile: Profile): Promise<FootprintBaseline> {
  const { uid } = getUser();
  const from = dayjs().subtract(30, 'days').startOf('day').valueOf();
  const footprintBaseline = calculateFootprint(profile, await forUser(getTravel({ uid, from })));
  const hasNoUnits = profile.usesMetricSystem === undefined;
  await forUser(mergeProfileData({ footprintBaseline, ...(hasNoUnits && { usesMetricSystem: true }) }));
  await mergePublicProfileData({ footprintBaseline });
  return footprintBaseline;
}

/** Updates the footprint of a user who already has one, once each time the calling screen opens. */
export function useUpdateFootprint() {
  const profile = useAtomValue(profileState);
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current || !profile?.footprintBaseline?.baseline) return;
    hasStarted.current = true;
    updateFootprintBaseline(profile).catch(console.warn);
  }, [profile]);
}
