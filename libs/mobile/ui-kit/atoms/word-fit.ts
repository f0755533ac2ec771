/** How wide Latin letters are on average, in font sizes: those of titles, and those of all else. */
export const LETTERS = { title: 0.65, body: 0.56 };

/** Katakana words stay whole; other Japanese letters may begin a new line anywhere. */
const WORDS = /[\u30a0-\u30ff]+|[^\s\u3000-\u9fff\uff00-\uffef]+/g;

/** `latin` is how wide a Latin letter is. */
function widthOf(word: string, latin: number): number {
  if (/[\u30a0-\u30ff]/.test(word)) return word.length;
  const isCyrillic = /[\u0400-\u04ff]/.test(word);
  return word.length * latin * (isCyrillic ? 1.1 : 1);
}

/** For texts that have one line only. */
export const asOneWord = (text: string) => text.replaceAll(' ', '-');

/** How wide the widest word is, in font sizes. */
export const widestIn = (text: string, latin: number) =>
  Math.max(...(text.match(WORDS) ?? []).map((word) => widthOf(word, latin)), latin);

/** The largest font size at which no word is wider than `room`. */
export const largestFor = (text: string, room: number, latin: number) => room / widestIn(text, latin);

/**
 * The font size to ask for so that no word is wider than `room` once the phone has enlarged it. Nothing shows at less
 * than half of its usual size: longer words break.
 */
export function fittedSize(usual: number, fontScale: number, text: string, room: number, latin: number) {
  const shown = Math.min(usual * fontScale, largestFor(text, room, latin));
  return Math.max(usual / 2, shown) / fontScale;
}
