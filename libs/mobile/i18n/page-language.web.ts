/** Screen readers choose their voice by this language, and browsers how they turn text into capitals. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}
