/*
 * Checks odd addresses: keys are decoded too ("%69d2" is "id2"), the last duplicate wins, and a
 * broken escape stays as written.
 */
import { getSearchParams } from './opening-link';

it.each([
  ['https://sylva.example/invite', {}],
  ['https://sylva.example/invite?id=a%2Fb&%69d2=2&id=3', { id: '3', id2: '2' }],
  ['https://sylva.example/invite?id=1?id=2&other=3', { id: '1' }],
  ['https://sylva.example/invite?id=a=b', { id: 'a' }],
  ['https://sylva.example/invite?id=100%', { id: '100%' }],
])('reads the parameters of %s', (address, parameters) => {
  expect(getSearchParams(address)).toEqual(parameters);
});
