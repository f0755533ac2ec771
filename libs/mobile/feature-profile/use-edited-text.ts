import { useNavigation } from '@react-navigation/native';
import { onlyFor, tellFailure, userIdState } from '@sylva/data-access';
import { listenToLeaving } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useId, useState } from 'react';
import { saveLater } from './save-later';

/**
 * Props of a field that is edited in place. It shows what is stored until the user changes it. That is saved by itself,
 * at the latest when the user turns to something else.
 */
export function useEditedText(stored = '', save: (text: string) => Promise<unknown>) {
  const navigation = useNavigation();
  const uid = useAtomValue(userIdState);
  const saving = useMutation({
    mutationFn: (text: string) => onlyFor(uid, () => save(text)),
    // One after the other, so that the last one stays.
    scope: { id: useId() },
    onError: tellFailure,
  });

  const [edited, setEdited] = useState<string>();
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
  // The screen is left before it goes. Otherwise the user is gone with it.
  useEffect(() => waiting.forget, [waiting]);

  return {
    value: edited ?? stored,
    onChangeText: (text: string) => {
      setEdited(text);
      waiting.change(text);
    },
    // Whoever was told of a failure asks again that way. The field is left right after.
    onSubmitEditing: () => saving.isError && edited && waiting.change(edited),
    onBlur: waiting.saveNow,
  };
}
