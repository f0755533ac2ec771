import { useNavigation } from '@react-navigation/native';
import { keepText, onlyFor, recallText, tellFailure, userIdState } from '@sylva/data-access';
import { isNetworkFailure, listenToLeaving } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { saveLater } from './save-later';

/**
 * Props of a text field that saves itself. It shows the stored text until the user changes it. A change is saved after
 * a pause, or when the user leaves the field, screen or app. If the app ends before, it is saved at the next start.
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
      // The server would refuse this text again at each start.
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
    // If the text here is saved, show the change from another device. If not, keep the text.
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
  // Leaving the screen has caused a "blur", which saves. Without a "blur" the session has ended: save nothing more.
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
