/** Splits a text at its `<u>` tags: every second piece was between two tags. A missing text counts as an empty one. */
export const splitAtMarks = (text?: string | null): string[] => (text ?? '').split(/<u>(.*?)<\/u>/);
