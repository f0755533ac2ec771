/*
 * Checks both ends of each size range: 0, 1 to 4, 5 to 9, and 10.
 */
import { footerFor } from './footer-for';

it('has a word for each size of a team', () => {
  expect([0, 1, 4, 5, 9, 10].map(footerFor)).toEqual([
    'footer-no-members',
    'footer-small-team',
    'footer-small-team',
    'footer-team-on-rise',
    'footer-team-on-rise',
    'footer-full-team',
  ]);
});
