import { changeLanguage, codeOf, i18n, type LanguageCode } from '@sylva/i18n';
import { accounts } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { atom, useAtomValue } from 'jotai';
import { updateProfileLater } from '../profile/user-records';
import { tellFailure } from '../server/tell-failure';

/** The code of the language that the app speaks. */
const currentLanguage = () => codeOf(i18n.language);

/** The same as an atom, so that components follow a change of the language. */
export const localeState = atom(currentLanguage());

localeState.onMount = (setLocale) => {
  const follow = () => setLocale(currentLanguage());
  follow();
  i18n.on('languageChanged', follow);
  return () => i18n.off('languageChanged', follow);
};

/** Changes the language, also in the user's profile. */
async function choose(code: LanguageCode) {
  await changeLanguage(code);
  if (accounts.currentUser()) updateProfileLater({ language: currentLanguage() });
}

/** The app's language, and the function that changes it. A new choice is shown before its texts have arrived. */
export function useLanguage() {
  const spoken = useAtomValue(localeState);
  const { isPending, variables, mutate } = useMutation({ mutationFn: choose, onError: tellFailure });
  return [isPending ? variables : (spoken as LanguageCode), mutate] as const;
}
