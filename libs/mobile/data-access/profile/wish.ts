import { useMutation, useQueryClient } from '@tanstack/react-query';
import { atom, useAtom } from 'jotai';
import { tellFailure } from '../server/tell-failure';

/** What the user wants while that is on its way. */
const wishesState = atom<Record<string, unknown>>({});

interface Wished<Value> {
  /** Tells this value from all others that the user can change. */
  id: string;
  stored: Value;
  /** Done once `stored` has the new value. */
  save: (value: Value) => Promise<unknown>;
}

/** A stored value, and what changes it. The user's last wish shows at once, until it is stored or has failed. */
export function useWish<Value>({ id, stored, save }: Wished<Value>) {
  const client = useQueryClient();
  const [wishes, setWishes] = useAtom(wishesState);
  const mutationKey = ['wish', id];
  const show = (value?: Value) => setWishes((all) => ({ ...all, [id]: value }));
  const { mutate } = useMutation({
    mutationKey,
    mutationFn: save,
    // One after the other.
    scope: { id },
    onMutate: show,
    onError: tellFailure,
    // While another one waits, the user wants that.
    onSettled: () => client.isMutating({ mutationKey }) === 1 && show(),
  });
  return [(wishes[id] as Value | undefined) ?? stored, mutate] as const;
}
