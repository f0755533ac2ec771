import {
  habitatsRestoredInProjectsState,
  plantedTreesInHaldenProjectsState,
  plantedTreesInProjectsState,
  useProjectProvider,
  useProviderId,
} from '@sylva/data-access';
import { type ProjectId, projectProviderMap, ProjectProvider, restoresHabitat } from '@sylva/types';
import { atom } from 'jotai';

const projectsOf = (provider: string): ProjectId[] =>
  Object.values(projectProviderMap[provider as ProjectProvider] ?? {});

/** The project provider: the organisation that plants for the user's company. */
export function useProvider() {
  const named = useProviderId();
  const { data: entry } = useProjectProvider('project-provider');
  const id = named ?? ProjectProvider.zuze;
  return {
    id,
    /** Undefined while the company has not chosen a provider. `id` is then that of the default one. */
    named,
    /** What the content service knows about it, and about its projects. */
    entry: entry?.attributes,
    contents: entry?.attributes.projects?.data.map(({ attributes }) => attributes) ?? [],
    /** In the order in which they are shown. */
    projects: projectsOf(id),
    isRestoring: restoresHabitat(id),
    isHalden: id === ProjectProvider.i_halden,
  };
}

/** What the user has in each project of any provider: trees, or square metres. */
export const holdingsState = atom((get): Record<ProjectId, number> => ({
  ...get(plantedTreesInProjectsState),
  ...get(plantedTreesInHaldenProjectsState),
  ...get(habitatsRestoredInProjectsState),
}));
