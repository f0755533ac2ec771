export { fetchDefaultCountry } from './default-country';
export { i18n } from './i18n';
export { languages } from './languages';
export { codeOf, type LanguageCode, Locale } from './locale';
export { recallEarlierTexts } from './recall';
export { changeLanguage, startToSpeak } from './speak';
export { useWriting } from './use-writing';
