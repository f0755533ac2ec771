/** The library would also find out how people there write numbers, which takes a tenth of the start. */
export const deviceTag = () => navigator.language;
