import { FAQ_FOOTNOTE_URLS, SUPPORT_EMAIL } from '@sylva/platform';

/** Addresses that stand inside texts, the same in every language. */

export const supportAddress = SUPPORT_EMAIL;

/** What an address looks like; `name` is anybody's. */
export const sampleAddress = (name: string) => `${name}@${SUPPORT_EMAIL.split('@')[1]}`;

const footnote = (position: number): string => FAQ_FOOTNOTE_URLS[position] ?? '';

/** The sources of the questions and answers about trees. */
export const footnotes = {
  'how-sylva-plants': { '0': footnote(0), '1': footnote(1) },
  'why-plant': { '0': footnote(2), '1': footnote(3), '2': footnote(4), '3': footnote(5) },
  'nine-boundaries': { '0': footnote(6) },
  'planting-locations': { '0': footnote(7) },
  'planting-partner': { '0': footnote(8) },
  'trees-safety': { '0': footnote(9) },
};
