import { projectProviderQuery, UNTIL_KNOWN } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProvider } from '../use-provider';
import { ForestMap } from './forest-map';
import { mapColors } from './map-colors';
import { StatusBarShade } from './status-bar-shade';

/** Height of a sheet in its middle position. It covers this much of the map. */
export const BOTTOM_SHEET_MIDDLE_SNAPPOINT = 328;

interface Props {
  /** Whether the forest is the open main tab. */
  isInSight: boolean;
}

/** The map that all else in the forest lies over. */
export function MapScreen({ isInSight }: Props) {
  const { id, isRestoring } = useProvider();
  const { isFetched, failureCount, data } = useQuery({ ...projectProviderQuery(id), ...UNTIL_KNOWN });
  // After a first failure the map shows without its provider.
  const isTried = isFetched || failureCount > 0;
  const { sea } = mapColors(isRestoring);
  return (
    <View style={[own.screen, { backgroundColor: sea }]}>
      {/*
       * The map starts at the provider's position. If it was drawn without a provider, the new `key` makes it start
       * again once the provider is known. Refetches must not remove the map.
       */}
      <Suspense>
        {isTried && (
          <ForestMap key={String(!!data)} covered={BOTTOM_SHEET_MIDDLE_SNAPPOINT} isInSight={isInSight} />
        )}
      </Suspense>
      <StatusBarShade />
    </View>
  );
}

const own = StyleSheet.create({ screen: { flex: 1 } });
