import { sum } from '@sylva/util';
import { LETTERS, widestIn } from '../atoms/word-fit';

const GAP = 4;
/** What a finger needs, and a short name that could break. */
const LEAST = 44;

/**
 * How tabs with these names share a width, and the size at which their words stay whole: the usual one, unless that is
 * too large.
 */
export function shareWidth(names: readonly string[], width: number, usualSize: number) {
  const needs = names.map((name) => Math.max(LEAST, widestIn(name, LETTERS.body) * usualSize));
  const equal = width / names.length;
  if (Math.max(...needs) <= equal - GAP) return { widths: names.map(() => equal) };

  // A long name takes room from short ones.
  const scale = Math.min(1, (width - GAP * names.length) / sum(needs));
  const spare = (width - scale * sum(needs)) / names.length;
  return { fontSize: scale * usualSize, widths: needs.map((need) => need * scale + spare) };
}
