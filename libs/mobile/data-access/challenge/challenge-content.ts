import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { challengeQuery } from '../content/content';
import type { Challenge, Entries } from '../content/content-types';
import { localize } from '../content/localize';
import { localeState } from '../device/locale';

const withoutEmpty = (texts: object = {}) =>
  Object.fromEntries(Object.entries(texts).filter(([, text]) => text));

/** Takes the challenge out of the content service's answer. Texts without a translation stay English. */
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
    // Translated actions have only texts. They come in the same order as the English ones.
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

/** A challenge's texts and pictures, in the user's language. */
export function useChallenge(uid: string | undefined) {
  const language = useAtomValue(localeState);
  return useQuery({ ...challengeQuery(uid), select: (answer) => challengeIn(answer, language) });
}
