import {
  keepText,
  onlyFor,
  type OwnText,
  recallText,
  saveText,
  tellFailure,
  userIdState,
} from '@sylva/data-access';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useId, useState } from 'react';

interface Change {
  text: string;
  /** The texts that it may replace. Without them it replaces any. */
  replaces?: string[];
}

/**
 * What the user has typed into a field; undefined when there is nothing new. It is kept on the device until it is saved.
 * If the app ends before, it is saved at the next start, unless `fetchStored` then brings a text from another device.
 */
export function useKeptText(
  field: OwnText,
  save: (text: string) => Promise<unknown>,
  fetchStored: () => Promise<string | undefined>,
) {
  const uid = useAtomValue(userIdState) ?? '';
  const [recalled] = useState(() => recallText(uid, field));
  const [typed, setTyped] = useState(recalled?.text);

  const saving = useMutation({
    mutationFn: ({ text, replaces }: Change) => {
      const replace = async () => {
        const isOutdated = replaces && !replaces.includes((await fetchStored())?.trim() ?? '');
        if (isOutdated) setTyped((now) => (now === text ? undefined : now));
        else await save(text);
      };
      return onlyFor(uid, () => saveText(uid, field, text, replace));
    },
    // One after the other, so that the last one stays.
    scope: { id: useId() },
    onError: tellFailure,
  });

  const saveRecalled = useEffectEvent(() => recalled && saving.mutate(recalled));
  useEffect(() => void saveRecalled(), []);

  return {
    typed,
    saving,
    forget: () => setTyped(undefined),
    /** Keeps a text in place of the `stored` one. An empty text replaces nothing. */
    keep(text: string, stored: string) {
      setTyped(text);
      if (!text.trim()) return keepText(uid, field);
      const { replaces = [stored] } = recallText(uid, field) ?? {};
      const sent = saving.variables?.text ?? stored;
      keepText(uid, field, { text, replaces: [...new Set([...replaces, sent].map((each) => each.trim()))] });
    },
  };
}
