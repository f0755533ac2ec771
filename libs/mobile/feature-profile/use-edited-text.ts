import { useNavigation } from '@react-navigation/native';
import type { OwnText } from '@sylva/data-access';
import { listenToLeaving } from '@sylva/platform';
import { useEffect, useState } from 'react';
import { saveLater } from './save-later';
import { useKeptText } from './use-kept-text';

/**
 * Props of a text field that saves itself. It shows the stored text until the user changes it. A change is saved after
 * a pause, or when the user leaves the field, screen or app.
 */
export function useEditedText(
  field: OwnText,
  stored = '',
  save: (text: string) => Promise<unknown>,
  fetchStored: () => Promise<string | undefined>,
) {
  const navigation = useNavigation();
  const { typed, saving, keep, forget } = useKeptText(field, save, fetchStored);

  const [known, setKnown] = useState(stored);
  if (stored !== known) {
    setKnown(stored);
    // If the text here is saved, show the change from another device. If not, keep the text.
    if (saving.isSuccess && saving.variables.text === typed) forget();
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
    value: typed ?? stored,
    onChangeText: (text: string) => {
      keep(text, stored);
      waiting.change(text);
    },
    // After a failure, Enter tries again: this queues the text, and the blur that follows saves it.
    onSubmitEditing: () => saving.isError && typed && waiting.change(typed),
    onBlur: waiting.saveNow,
  };
}
