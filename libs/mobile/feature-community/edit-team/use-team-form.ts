import { customerIdState, openPicker, tellFailure } from '@sylva/data-access';
import type { UseMutationResult } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useState } from 'react';

export interface TeamDraft {
  teamName: string;
  /** The path of a picture on this device. */
  image?: string;
}

/** What somebody types and picks for a team, until `operation` has made or changed it. */
export function useTeamForm(operation: UseMutationResult<unknown, Error, TeamDraft>, firstName = '') {
  const { isPending, isError, isSuccess, error, mutate, reset } = operation;
  const customerId = useAtomValue(customerIdState);
  const [teamName, setTeamName] = useState(firstName);
  const [image, setImage] = useState<string>();

  const submit = () => {
    if (!isPending && !isSuccess) mutate({ teamName, image });
  };
  const startAnew = () => {
    if (isError || isSuccess) reset();
  };
  const changeImage = async () => {
    // What is on its way would go without it.
    if (isPending) return;
    const path = await openPicker();
    if (!path) return;
    setImage(path);
    startAnew();
  };

  return {
    submit,
    isPending,
    isSuccess,
    isReady: !!customerId && !!teamName.trim() && !isSuccess,
    /** For the kit's `EditTeamCard`. */
    card: {
      image: image ? { uri: image } : undefined,
      teamName,
      onChangeImage: () => void changeImage().catch(tellFailure),
      onChangeTeamName: setTeamName,
      onSubmitEditing: submit,
      onKeyStroke: startAnew,
      textInputDisabled: !isPending,
      isError: error?.message === 'no-team-name',
    },
  };
}
