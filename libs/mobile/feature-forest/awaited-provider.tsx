import { useProjectProvider } from '@sylva/data-access';
import { Awaited } from '@sylva/ui-kit';

/** Stands where who plants is told about. The map goes on asking for that, so a failure stays until there is an answer. */
export function AwaitedProvider() {
  const { isFetched, data } = useProjectProvider('project-provider');
  return <Awaited query={{ isLoading: !isFetched, isLoadingError: isFetched && !data }} />;
}
