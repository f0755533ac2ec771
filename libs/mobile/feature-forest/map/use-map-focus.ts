import { useNavigationState, useRoute } from '@react-navigation/native';
import { mapFocusState } from '@sylva/data-access';
import type { ProjectId } from '@sylva/types';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

/** Moves the map to the project of a sheet while that sheet is on top. The trees of `planting` are highlighted. */
export function useMapFocus(project: ProjectId | undefined, planting?: string) {
  const { key } = useRoute();
  const isUppermost = useNavigationState(({ routes }) => routes.at(-1)?.key === key);
  const lookAt = useSetAtom(mapFocusState);
  useEffect(() => {
    if (!isUppermost || !project) return;
    lookAt((focus) =>
      focus?.project === project && focus.tree?.id === planting
        ? focus
        : { project, tree: planting === undefined ? undefined : { id: planting } },
    );
  }, [isUppermost, project, planting, lookAt]);
}
