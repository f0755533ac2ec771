/** Takes a text apart at its `<u>` marks: every second piece was between them. No text is an empty one. */
export const splitAtMarks = (text?: string | null): string[] => (text ?? '').split(/<u>(.*?)<\/u>/);
