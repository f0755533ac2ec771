import { codeOf, i18n } from '@sylva/i18n';
import { accounts } from '@sylva/platform';
import { atom } from 'jotai';
import { updateProfileLater } from './users';

/** The code of the language that the app speaks. */
const currentLanguage = () => codeOf(i18n.language);

/** The same for screens. A change of the language also reaches the user's profile. */
export const localeState = atom(currentLanguage());

localeState.onMount = (setLocale) => {
  function follow() {
    const language = currentLanguage();
    setLocale(language);
    if (accounts.currentUser()) updateProfileLater({ language });
  }
  setLocale(currentLanguage());
  i18n.on('languageChanged', follow);
  return () => i18n.off('languageChanged', follow);
};
