/*
 * Loads the planting named by the route and shows one of three states: a spinner, the planted
 * trees, or a picture with an error text. The record's project decides between the last two and is
 * also what the map focuses on, together with the planting's id.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { seedlingQuery } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { ScrollView, Text } from '@sylva/ui-kit';
import { bottomSheetWrapper, palette } from '@sylva/ui-kit/tokens';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useMapFocus } from '../map/use-map-focus';
import { showNoTreeDataToast } from './no-tree-data-toast';
import { PlantedTrees } from './planted-trees';
import { TreePicture } from './tree-picture';

/** Tells about the planting whose trees are lit up on the map. */
export function TreeDetails() {
  const { t } = useTranslation('forest');
  const { seedlingId } = useRoute<RouteProp<Routes, ScreenName.treeDetails>>().params;
  const { data: record, isPending } = useQuery(seedlingQuery(seedlingId));

  const project = record?.offsetProject;
  // Hooks must run on every render, so this one is also called while the project is still
  // undefined.
  useMapFocus(project, seedlingId);
  // True after a failed request as well as for a record without a project, since neither leaves
  // anything to describe.
  const isMissing = !isPending && !project;
  // Depends on the flag alone, so the toast appears when the data turns out to be missing and not
  // again with each render.
  useEffect(() => {
    if (isMissing) showNoTreeDataToast('Oops something went wrong');
  }, [isMissing]);

  return (
    <ScrollView isBottomSheet noPadding edges={[]} contentContainerStyle={bottomSheetWrapper}>
      {isPending && <ActivityIndicator size="large" color={palette.primaryMercuryGrey} />}
      {project && <PlantedTrees record={record} project={project} />}
      {isMissing && (
        <>
          <TreePicture stage={4} />
          <Text type="p" style={own.text}>
            {t('trees.loading-error')}
          </Text>
        </>
      )}
    </ScrollView>
  );
}

const own = StyleSheet.create({ text: { textAlign: 'center' } });
