import { useNavigation } from '@react-navigation/native';
import { mapFocusState, usePlantings } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { maps } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { pictures } from '../assets';
import { projectName } from '../project-name';
import { holdingsState, useProvider } from '../use-provider';
import { targetOf, zoomsOf } from './camera';
import { mapColors } from './map-colors';
import { hexagonMark, hexagons, treeMark, TREES } from './marks';
import { NoMap } from './no-map';
import { NARROWEST_WORLD, pillOffsets } from './pill-offsets';
import { PlantingMarker } from './planting-marker';
import { ProjectMarker } from './project-marker';
import { type PlacedPlant, selectTreeCoordinatesPerProject } from './tree-coordinates';

/** The middle of the map while the project provider is unknown. */
const EAST_AFRICA: maps.Position = [39.178326, -6.776012];
/** Trees on an island stand closer together. */
const ISLAND_SCALE = 1 / 64;

interface Props {
  /** Height of the map's lower part that a sheet covers. */
  covered: number;
  isInSight: boolean;
}

/** The world with all projects, or one of them with all that the user has planted there. */
export function ForestMap({ covered, isInSight }: Props) {
  const { t } = useTranslation('forest');
  const { navigate, goBack } = useNavigation();
  const { width, height } = useWindowDimensions();
  const { entry, contents, projects: known, isHalden, isRestoring } = useProvider();
  const holdings = useAtomValue(holdingsState);
  const { data: plantings = [] } = usePlantings();
  const [focus, lookAt] = useAtom(mapFocusState);
  const map = useRef<maps.MapHandle>(null);
  const [isReady, setIsReady] = useState(false);

  const zooms = zoomsOf({ isHalden, isRestoring }, height);
  const projects = contents.flatMap((project) =>
    project.lat && project.lng && known.includes(project.uid)
      ? {
          ...project,
          name: projectName(project.uid, project),
          at: [project.lng, project.lat] as maps.Position,
          amount: holdings[project.uid],
        }
      : [],
  );
  const positions = Object.fromEntries(projects.map(({ uid, at }) => [uid, at]));
  const worldWidth = Math.max(width, NARROWEST_WORLD, 512 * 2 ** zooms.overview);
  const offsets = pillOffsets(projects, worldWidth, width);
  const planted = selectTreeCoordinatesPerProject(plantings, positions, isHalden ? ISLAND_SCALE : 1);
  const plants = (focus && planted[focus.project]) ?? [];

  const aim = useEffectEvent(() => {
    const target = targetOf(focus, zooms, positions);
    if (target) map.current?.move(target);
  });
  // Not for every new record: a refetch must not move the map back while the user looks around.
  useEffect(() => aim(), [focus, isReady, plantings.length]);

  const pressProject = (project: ProjectId) =>
    navigate(ScreenName.myVirtualForest, { project }, { pop: true });

  function pressTree({ id, project, center }: PlacedPlant) {
    lookAt({ project, tree: { id, center } });
    navigate(ScreenName.treeDetails, { seedlingId: id }, { pop: true });
  }

  function pressMap(plant?: PlacedPlant) {
    if (plant && !isRestoring) pressTree(plant);
    // This closes the sheet about the selected trees. The trees are then no longer selected.
    if (!plant && focus?.tree) goBack();
  }

  return (
    <maps.MapView
      ref={map}
      label={t('controls.map')}
      colors={mapColors(isRestoring)}
      texture={pictures.meadow}
      start={{ center: entry?.lng && entry.lat ? [entry.lng, entry.lat] : EAST_AFRICA, zoom: zooms.overview }}
      narrowestWorld={NARROWEST_WORLD}
      covered={covered}
      isInSight={isInSight}
      pictures={isRestoring ? hexagons(projects) : TREES}
      marks={plants.map((plant) =>
        isRestoring ? hexagonMark(plant) : treeMark(plant, plant.id === focus?.tree?.id),
      )}
      fullSizeFrom={zooms.project}
      onReady={() => setIsReady(true)}
      onPress={pressMap}
      fallback={<NoMap covered={covered} />}
    >
      {projects.map(
        ({ uid, name, at, amount }, index) =>
          (uid !== focus?.project || !plants.length) && (
            <ProjectMarker
              key={uid}
              project={uid}
              title={name}
              amount={amount}
              coordinate={at}
              offset={offsets[index]!}
              onPress={pressProject}
            />
          ),
      )}
      {!isRestoring &&
        plants
          .filter(({ id }, index) => id !== plants[index - 1]?.id)
          .map((tree) => (
            <PlantingMarker
              key={tree.id}
              tree={tree}
              count={plants.filter(({ id }) => id === tree.id).length}
              project={projects.find(({ uid }) => uid === tree.project)?.name ?? ''}
              onPress={pressTree}
            />
          ))}
    </maps.MapView>
  );
}
