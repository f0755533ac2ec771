import { useMutation, useQueryClient } from '@tanstack/react-query';
import { atom, useAtom } from 'jotai';
import { tellFailure } from '../server/tell-failure';

/** Values that the user has chosen and that are not stored yet. The keys are the `id`s. */
const wishesState = atom<Record<string, unknown>>({});

interface Wished<Value> {
  /** Unique among all values that are changed with `useWish`. */
  id: string;
  stored: Value;
  /** Its promise resolves once `stored` has the new value. */
  save: (value: Value) => Promise<unknown>;
}

/** A stored value, and the function that changes it. Until a new value is stored or has failed, it is shown already. */
export function useWish<Value>({ id, stored, save }: Wished<Value>) {
  const client = useQueryClient();
  const [wishes, setWishes] = useAtom(wishesState);
  const mutationKey = ['wish', id];
  const show = (value?: Value) => setWishes((all) => ({ ...all, [id]: value }));
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: save,
    // Saves run one after the other.
    scope: { id },
    onMutate: show,
    onError: tellFailure,
    // If another save is waiting, its value stays on the screen.
    onSettled: () => client.isMutating({ mutationKey }) === 1 && show(),
  });
  return [(wishes[id] as Value | undefined) ?? stored, mutate] as const;
}
