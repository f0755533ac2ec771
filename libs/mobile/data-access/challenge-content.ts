import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { challengeQuery } from './content';
import type { Challenge, Entries } from './content-types';
import { localeState } from './locale';
import { localize } from './localize';

/** The challenge in an answer of the content service, in the user's language as far as it has the texts. */
export function challengeIn({ data: [entry] }: Entries<Challenge>, language: string): Challenge | undefined {
  if (!entry) return undefined;
  const { attributes } = entry;
  const local = localize(attributes, language, ['name', 'intro', 'review', 'actions', 'actionsPrompt']);
  const questions = Object.entries(local.review ?? {}).filter(([, question]) => question);
  return { ...local, review: { ...attributes.review, ...Object.fromEntries(questions) } };
}

/** What the content service knows of a challenge. */
export function useChallenge(uid: string | undefined) {
  const language = useAtomValue(localeState);
  return useQuery({ ...challengeQuery(uid), select: (answer) => challengeIn(answer, language) });
}
