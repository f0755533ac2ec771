import type { ContentEntry } from '../../cloud';
import { COMPANIES } from '../companies';

/** The address of one of the sample world's pictures. */
export type Art = (name: string) => string;

/** A picture as the content service wraps it. */
export const media = (url: string) => ({ data: { id: 1, attributes: { url } } });

/** What reading earns, the same at every company that rewards it. */
export const rewardOf = (seedlings: number) =>
  seedlings
    ? COMPANIES.filter(({ rewardsReading }) => rewardsReading).map(({ id: customerId }, id) => ({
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
