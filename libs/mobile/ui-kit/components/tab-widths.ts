import { sum } from '@sylva/util';
import { asOneWord, LETTERS, widestIn } from '../atoms/word-fit';

const GAP = 4;
/** The gap between names of several words, if each name fits on one line. */
const WIDE_GAP = 16;
/** The least width of a tab: enough for a finger, and for a short name to stay on one line. */
const LEAST = 44;

/**
 * How tabs with these names share a width, and the largest font size up to `usualSize` at which their words stay whole.
 * Without a font size in the answer, the usual one fits. The phone enlarges the letters by `fontScale`.
 */
export function shareWidth(names: readonly string[], width: number, usualSize: number, fontScale = 1) {
  const needOf = (text: string) => fontScale * Math.max(LEAST, widestIn(text, LETTERS.body) * usualSize);
  // If there is room, each tab is as wide as its whole name. Measured by single words, names could touch each other.
  const onOneLine = names.map((name) => needOf(asOneWord(name)));
  const needs = sum(onOneLine) + WIDE_GAP * names.length <= width ? onOneLine : names.map(needOf);
  const equal = width / names.length;
  if (Math.max(...needs) <= equal - GAP) return { widths: names.map(() => equal) };

  // A long name takes room from short ones.
  const scale = Math.min(1, (width - GAP * names.length) / sum(needs));
  const spare = (width - scale * sum(needs)) / names.length;
  return { fontSize: scale * usualSize, widths: needs.map((need) => need * scale + spare) };
}
