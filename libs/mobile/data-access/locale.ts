import { changeLanguage, codeOf, i18n, type LanguageCode } from '@sylva/i18n';
import { accounts } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { atom, useAtomValue } from 'jotai';
import { tellFailure } from './tell-failure';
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

/** The language that the user wants, and what changes it. */
export function useLanguage() {
  const spoken = useAtomValue(localeState);
  const { isPending, variables, mutate } = useMutation({ mutationFn: changeLanguage, onError: tellFailure });
  return [isPending ? variables : (spoken as LanguageCode), mutate] as const;
}
