import { sum } from '@sylva/util';
import { asOneWord, LETTERS, widestIn } from '../atoms/word-fit';

const GAP = 4;
/** What parts names of several words that each stand on one line. */
const WIDE_GAP = 16;
/** What a finger needs, and a short name that could break. */
const LEAST = 44;

/**
 * How tabs with these names share a width, and the size at which their words stay whole: the usual one, unless that is
 * too large. The phone enlarges both by `fontScale`.
 */
export function shareWidth(names: readonly string[], width: number, usualSize: number, fontScale = 1) {
  const needOf = (text: string) => fontScale * Math.max(LEAST, widestIn(text, LETTERS.body) * usualSize);
  // Measured by their words alone, a name that still fits on one line would touch its neighbours.
  const onOneLine = names.map((name) => needOf(asOneWord(name)));
  const needs = sum(onOneLine) + WIDE_GAP * names.length <= width ? onOneLine : names.map(needOf);
  const equal = width / names.length;
  if (Math.max(...needs) <= equal - GAP) return { widths: names.map(() => equal) };

  // A long name takes room from short ones.
  const scale = Math.min(1, (width - GAP * names.length) / sum(needs));
  const spare = (width - scale * sum(needs)) / names.length;
  return { fontSize: scale * usualSize, widths: needs.map((need) => need * scale + spare) };
}
