/** Takes a text apart at its `<u>` marks: every second piece was between them. */
export const splitAtMarks = (text: string): string[] => text.split(/<u>(.*?)<\/u>/);
