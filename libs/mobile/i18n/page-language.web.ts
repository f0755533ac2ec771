/** Screen readers read in the voice of this language, and capitals are written as it writes them. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}
