/*
 * Tells clear refusals from open results: a status below 500 is a refusal, even 200, except 408
 * and 429. Without a status the code decides.
 */
import { networkFailure } from './network-failure';
import { isRefusal, RefusedAnswer } from './refusal';

it.each<[boolean, unknown]>([
  [true, new RefusedAnswer(400, 'error')],
  [true, new RefusedAnswer(200, 'error')],
  [true, { code: 'permission-denied' }],
  [false, new RefusedAnswer(408, 'Request Timeout')],
  [false, new RefusedAnswer(429, 'Too Many Requests')],
  [false, new RefusedAnswer(502, 'Bad Gateway')],
  [false, { code: 'aborted' }],
  [false, networkFailure()],
  [false, null],
])('says %s for %o', (isClear, error) => expect(isRefusal(error)).toBe(isClear));
