import type { ContentEntry } from '../../cloud';

/** The address of one of the sample world's pictures. */
export type Art = (name: string) => string;

/** A picture as the content service wraps it. */
export const media = (url: string) => ({ data: { id: 1, attributes: { url } } });

/** What reading earns, the same at both companies. */
export const rewardOf = (seedlings: number) =>
  seedlings
    ? ['birch', 'quenda'].map((customerId, id) => ({
        seedlings,
        customer: { data: { id, attributes: { customerId } } },
      }))
    : [];

export const entriesOf = (records: Record<string, unknown>[]): ContentEntry[] =>
  records.map((attributes, index) => ({ id: index + 1, attributes }));

/** The same entry in German. */
export const german = (attributes?: object) => ({
  data: attributes ? [{ id: 1, attributes: { locale: 'de', ...attributes } }] : [],
});
