import { useNavigation } from '@react-navigation/native';
import { keepText, onlyFor, recallText, tellFailure, userIdState } from '@sylva/data-access';
import { isNetworkFailure, listenToLeaving } from '@sylva/platform';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useId, useState } from 'react';
import { saveLater } from './save-later';

interface Change {
  text: string;
  /** The texts that it may replace. Without them it replaces any. */
  replaces?: string[];
}

/**
 * Props of a text field that saves itself. It shows the stored text until the user changes it. A change is saved after
 * a pause, or when the user leaves the field, screen or app. If the app ends before, it is saved at the next start,
 * unless `fetchStored` then brings a text from another device.
 */
export function useEditedText(
  field: string,
  stored = '',
  save: (text: string) => Promise<unknown>,
  fetchStored: () => Promise<string | undefined>,
) {
  const navigation = useNavigation();
  const uid = useAtomValue(userIdState) ?? '';
  const [recalled] = useState(() => recallText(uid, field));
  const [edited, setEdited] = useState(recalled?.text);

  const saving = useMutation({
    mutationFn: ({ text, replaces }: Change) =>
      onlyFor(uid, async () => {
        const isOutdated = replaces && !replaces.includes((await fetchStored())?.trim() ?? '');
        if (isOutdated) setEdited((now) => (now === text ? undefined : now));
        else await save(text);
      }),
    // One after the other, so that the last one stays.
    scope: { id: useId() },
    onSuccess: (_result, { text }) => forget(text),
    onError: (error, { text }) => {
      tellFailure();
      // The server would refuse this text again at each start.
      if (!isNetworkFailure(error)) forget(text);
    },
  });
  const forget = (text: string) => {
    if (recallText(uid, field)?.text === text) keepText(uid, field);
  };

  const saveRecalled = useEffectEvent(() => recalled && saving.mutate(recalled));
  useEffect(() => void saveRecalled(), []);

  const [known, setKnown] = useState(stored);
  if (stored !== known) {
    setKnown(stored);
    // If the text here is saved, show the change from another device. If not, keep the text.
    if (saving.isSuccess && saving.variables.text === edited) setEdited(undefined);
  }

  const [waiting] = useState(() => saveLater((text) => saving.mutate({ text })));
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
      if (!text.trim()) return keepText(uid, field);
      const { replaces = [stored] } = recallText(uid, field) ?? {};
      const sent = saving.variables?.text ?? stored;
      keepText(uid, field, { text, replaces: [...new Set([...replaces, sent].map((each) => each.trim()))] });
    },
    // After a failure, Enter tries again: this queues the text, and the blur that follows saves it.
    onSubmitEditing: () => saving.isError && edited && waiting.change(edited),
    onBlur: waiting.saveNow,
  };
}
