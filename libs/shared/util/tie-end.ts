/** Keeps the last words of a text on one line, such as "• 4 mins". */
export const tieEnd = (text: string) => text.replace(/ (\S+) (\S+)$/, '\u00a0$1\u00a0$2');
