/** The average width of a Latin letter at font size 1, in the font of titles and in that of all other texts. */
export const LETTERS = { title: 0.65, body: 0.56 };

/** Katakana words stay whole; other Japanese letters may begin a new line anywhere. */
const WORDS = /[\u30a0-\u30ff]+|[^\s\u3000-\u9fff\uff00-\uffef]+/g;

/** The width of a word at font size 1. `latin` is one of `LETTERS`. */
function widthOf(word: string, latin: number): number {
  if (/[\u30a0-\u30ff]/.test(word)) return word.length;
  const isCyrillic = /[\u0400-\u04ff]/.test(word);
  return word.length * latin * (isCyrillic ? 1.1 : 1);
}

/** Makes the functions below treat a text as one word, for texts that have to stay on one line. */
export const asOneWord = (text: string) => text.replaceAll(' ', '-');

/** The width of the widest word at font size 1. */
export const widestIn = (text: string, latin: number) =>
  Math.max(...(text.match(WORDS) ?? []).map((word) => widthOf(word, latin)), latin);

/** The largest font size at which no word is wider than `room`. */
export const largestFor = (text: string, room: number, latin: number) => room / widestIn(text, latin);

/**
 * The font size to set so that no word is wider than `room` after the phone has enlarged it by `fontScale`. No text
 * shows at less than half of its usual size: longer words break.
 */
export function fittedSize(usual: number, fontScale: number, text: string, room: number, latin: number) {
  const shown = Math.min(usual * fontScale, largestFor(text, room, latin));
  return Math.max(usual / 2, shown) / fontScale;
}
