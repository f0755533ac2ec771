/*
 * Covers repeats on the next page and on one further on.
 */
import { onceEach } from './once-each';

const page = (...ids: string[]) => ids.map((id) => ({ member: { id } }));

it('keeps the first place of a member who comes again on a later page', () => {
  expect(onceEach([page('mia', 'ben'), page('ben', 'ida'), page('mia')])).toEqual(page('mia', 'ben', 'ida'));
});
