import { awaitPart } from '../parts';

/** Fetches the map and its land while there is time, so that both are there when somebody wants to see them. */
export async function fetchAhead() {
  const { LAND_FILE } = await awaitPart(() => import('./drawn-map.web'));
  // The library's worker will find the file in the browser's cache.
  await awaitPart(async () => (await fetch(LAND_FILE)).blob());
}
