import { ON_TOP } from '@sylva/data-access';

interface Ranked<Entry> {
  entry: Entry;
  /** 1 for the best. */
  rank: number;
}

/** The first three entries of a ranking, and the user's own entry if it is further down. */
export function topThree<Entry>(entries: Entry[], isOwn: (entry: Entry) => boolean): Ranked<Entry>[] {
  const best = entries.slice(0, ON_TOP).map((entry, place) => ({ entry, rank: place + 1 }));
  const place = entries.findIndex(isOwn);
  return place < ON_TOP ? best : [...best, { entry: entries[place]!, rank: place + 1 }];
}
