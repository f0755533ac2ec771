/*
 * Checks that a missing provider counts as not restoring habitat.
 */
import { restoresHabitat } from './planting';

it('knows who restores habitat', () => {
  expect([undefined, 'zuze', 'rspb', 'rspb-general'].map(restoresHabitat)).toEqual([
    false,
    false,
    true,
    true,
  ]);
});
