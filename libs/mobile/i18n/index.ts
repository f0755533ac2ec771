export { followDateLanguage } from './date-language';
export { fetchDefaultCountry } from './default-country';
export { i18n } from './i18n';
export { languagesOf } from './languages';
export { codeOf, Locale } from './locale';
