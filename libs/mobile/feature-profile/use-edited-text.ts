import { useNavigation } from '@react-navigation/native';
import { keepText, onlyFor, recallText, tellFailure, userIdState } from '@sylva/data-access';
import { isNetworkFailure, listenToLeaving } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { saveLater } from './save-later';

/**
 * Props of a field that is edited in place. It shows what is stored until the user changes it. That is saved by itself,
 * at the latest when the user turns to something else, or when the app that ended before is opened again.
 */
export function useEditedText(field: string, stored = '', save: (text: string) => Promise<unknown>) {
  const navigation = useNavigation();
  const uid = useAtomValue(userIdState) ?? '';
  const saving = useMutation({
    mutationFn: (text: string) => onlyFor(uid, () => save(text)),
    // One after the other, so that the last one stays.
    scope: { id: useId() },
    onSuccess: (_result, text) => forget(text),
    onError: (error, text) => {
      tellFailure();
      // A text that is refused would be refused each time.
      if (!isNetworkFailure(error)) forget(text);
    },
  });
  const forget = (text: string) => {
    if (recallText(uid, field) === text) keepText(uid, field);
  };

  const [recalled] = useState(() => recallText(uid, field));
  const saveRecalled = useEffectEvent(() => recalled && saving.mutate(recalled));
  useEffect(() => void saveRecalled(), []);

  const [edited, setEdited] = useState(recalled);
  const [known, setKnown] = useState(stored);
  if (stored !== known) {
    setKnown(stored);
    // What has been saved gives way to a change from elsewhere, what has not stays.
    if (saving.isSuccess && saving.variables === edited) setEdited(undefined);
  }

  const [waiting] = useState(() => saveLater(saving.mutate));
  useEffect(() => {
    const stopWatching = listenToLeaving(waiting.saveNow);
    const stopListening = navigation.addListener('blur', waiting.saveNow);
    return () => {
      stopWatching();
      stopListening();
    };
  }, [navigation, waiting]);
  // A screen that is left has saved by then, on "blur". Without one the session has ended, and there is nobody to save for.
  useEffect(() => waiting.forget, [waiting]);

  return {
    value: edited ?? stored,
    onChangeText: (text: string) => {
      setEdited(text);
      waiting.change(text);
      keepText(uid, field, text.trim() ? text : undefined);
    },
    // After a failure, Enter tries again: this queues the text, and the blur that follows saves it.
    onSubmitEditing: () => saving.isError && edited && waiting.change(edited),
    onBlur: waiting.saveNow,
  };
}
