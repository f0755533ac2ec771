import { useNavigationState, useRoute } from '@react-navigation/native';
import { mapFocusState } from '@sylva/data-access';
import type { ProjectId } from '@sylva/types';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

/**
 * Has the map look at what a sheet is about as long as that is the uppermost, whichever way led there: `planting` is
 * the one whose trees are lit up.
 */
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
