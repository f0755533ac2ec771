import { useProjectProvider } from '@sylva/data-access';
import { Awaited } from '@sylva/ui-kit';

/** A spinner or error until the project provider is loaded. `MapScreen` keeps fetching it, also after a failure. */
export function AwaitedProvider() {
  const { isFetched, data } = useProjectProvider('project-provider');
  return <Awaited query={{ isLoading: !isFetched, isLoadingError: isFetched && !data }} />;
}
