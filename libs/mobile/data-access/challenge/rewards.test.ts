/*
 * Checks how often `insistOnContentReward` tries. Sending is mocked, while the classes and checks
 * for failures are the real ones, so lost connections are told from refusals as in the app.
 */
import { insistOnContentReward } from './rewards';

const mockSend = jest.fn();
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  ...jest.requireActual('../../platform/network-failure'),
  ...jest.requireActual('../../platform/refusal'),
}));
jest.mock('../server/backend', () => ({ sendAsUser: () => mockSend() }));
jest.mock('../server/user', () => ({ forUser: (answer: Promise<unknown>) => answer }));

const LOST = 'Network request failed';
const says = (message: string) => ({ json: () => ({ message }) });

// The columns are the failures before the answer, the answer's message, the outcome and the number
// of requests. Three retries after the first request make at most 4.
it.each([
  ['a reward at once', [], 'OK', 'success', 1],
  ['a reward after three lost connections', [LOST, LOST, LOST], 'OK', 'success', 4],
  ['no fifth attempt', [LOST, LOST, LOST, LOST], 'OK', LOST, 4],
  ['no second attempt after a refusal', [LOST], 'error', 'error', 2],
])('brings %s', async (_what, failures, answer, end, attempts) => {
  jest.useFakeTimers();
  mockSend.mockReset().mockResolvedValue(says(answer));
  // These rejections are used up first, then the answer set above applies.
  for (const failure of failures) mockSend.mockRejectedValueOnce(new Error(failure));
  const claim = insistOnContentReward({ contentId: 'article_1', customerId: 'birch' }).catch(
    ({ message }) => message,
  );
  // Fake time covers the pauses between the attempts.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await claim).toBe(end);
  expect(mockSend).toHaveBeenCalledTimes(attempts);
});
