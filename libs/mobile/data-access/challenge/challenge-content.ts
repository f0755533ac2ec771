import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { challengeQuery } from '../content/content';
import type { Challenge, Entries } from '../content/content-types';
import { localize } from '../content/localize';
import { localeState } from '../device/locale';

const withoutEmpty = (texts: object = {}) =>
  Object.fromEntries(Object.entries(texts).filter(([, text]) => text));

/** The challenge in an answer of the content service, in the user's language as far as it has the texts. */
export function challengeIn({ data: [entry] }: Entries<Challenge>, language: string): Challenge | undefined {
  if (!entry) return undefined;
  const { attributes } = entry;
  const local = localize(attributes, language, [
    'name',
    'description',
    'intro',
    'review',
    'actions',
    'actionsPrompt',
    'deepDive',
  ]);
  return {
    ...local,
    review: { ...attributes.review, ...withoutEmpty(local.review) },
    // A translation has only the texts of each, in the same order.
    actions: attributes.actions?.map((action, place) => {
      const { short, explanation, description } = local.actions?.[place] ?? {};
      return { ...action, ...withoutEmpty({ short, explanation, description }) };
    }),
    deepDive: attributes.deepDive?.map((item, place) => {
      const { title, description } = local.deepDive?.[place] ?? {};
      return { ...item, ...withoutEmpty({ title, description }) };
    }),
  };
}

/** What the content service knows of a challenge. */
export function useChallenge(uid: string | undefined) {
  const language = useAtomValue(localeState);
  return useQuery({ ...challengeQuery(uid), select: (answer) => challengeIn(answer, language) });
}
