/** Katakana words stay whole; other Japanese letters may begin a new line anywhere. */
const WORDS = /[\u30a0-\u30ff]+|[^\s\u3000-\u9fff\uff00-\uffef]+/g;

const isKatakana = (word: string) => /[\u30a0-\u30ff]/.test(word);

/** How wide letters are on average, in font sizes: those of titles, and those of all else. */
export const LETTERS = { title: 0.65, body: 0.56 };

/** The largest font size at which no word is wider than `room`. */
export function largestFor(text: string, room: number, letter: number): number {
  const widths = (text.match(WORDS) ?? []).map((word) => word.length * (isKatakana(word) ? 1 : letter));
  return room / Math.max(...widths, letter);
}
