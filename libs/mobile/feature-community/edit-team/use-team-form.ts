import { customerIdState, openPicker, tellFailure } from '@sylva/data-access';
import type { UseMutationResult } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { lacksName } from './team-name';

export interface TeamDraft {
  teamName: string;
  /** The path of a picture on this device. */
  image?: string;
}

/** What somebody types and picks for a team. */
export function useTeamDraft(firstName = '') {
  const [teamName, setTeamName] = useState(firstName);
  const [image, setImage] = useState<string>();
  return { teamName, image, setTeamName, setImage };
}

/** The form for that, until `operation` has made or changed the team. */
export function useTeamForm(
  { teamName, image, setTeamName, setImage }: ReturnType<typeof useTeamDraft>,
  { isPending, isError, isSuccess, error, mutate, reset }: UseMutationResult<unknown, Error, void>,
) {
  const customerId = useAtomValue(customerIdState);

  const submit = () => {
    if (!isPending && !isSuccess) mutate();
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
      // True lets the user write.
      textInputDisabled: !isPending,
      isError: lacksName(error),
    },
  };
}
