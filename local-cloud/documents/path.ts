/** What a document's path ends with. */
export const idOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** The collection of a document, or the document of a collection. */
export const parentOf = (path: string) => path.slice(0, Math.max(path.lastIndexOf('/'), 0));
