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

/** The name and picture that the user has entered for a team. */
export function useTeamDraft(firstName = '') {
  const [teamName, setTeamName] = useState(firstName);
  const [image, setImage] = useState<string>();
  return { teamName, image, setTeamName, setImage };
}

/** What `TeamForm` needs: the draft, and the mutation that creates or saves the team. */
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
    // The running request would not include the new picture.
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
      // Despite its name, true lets the user type.
      textInputDisabled: !isPending,
      isError: lacksName(error),
    },
  };
}
