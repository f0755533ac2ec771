import { codeOf, type LanguageCode } from './locale';

const LETTERS: Record<LanguageCode, string> = {
  de: 'MDMDFSS',
  en: 'MTWTFSS',
  es: 'LMMJVSD',
  fr: 'LMMJVSD',
  it: 'LMMGVSD',
  ja: '月火水木金土日',
  nl: 'MDWDVZZ',
  no: 'MTOTFLS',
  pl: 'PWŚCPSN',
  pt: 'STQQSSD',
  ru: 'ПВСЧПСВ',
  sl: 'PTSČPSN',
  tr: 'PSÇPCCP',
};

/** A letter for each day of the week, Monday first. */
export const weekdayLetters = (language: string): string[] => [
  ...(LETTERS[codeOf(language) as LanguageCode] ?? LETTERS.en),
];
