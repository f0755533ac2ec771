import { OneSignal } from 'react-native-onesignal';
import { readTags } from './push';

jest.mock('react-native-onesignal', () => ({
  OneSignal: { initialize: jest.fn(), User: { getTags: jest.fn(), getOnesignalId: jest.fn() } },
}));

const { getTags, getOnesignalId } = jest.mocked(OneSignal.User);

beforeEach(() => {
  jest.useFakeTimers();
  getTags.mockReset().mockResolvedValue({ otters: 'group' });
  getOnesignalId.mockResolvedValue('known');
});

it('waits for a tag that the library learns late', async () => {
  const tags = readTags('dailyReview');
  await jest.advanceTimersByTimeAsync(2000);
  getTags.mockResolvedValue({ otters: 'group', dailyReview: '06' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(await tags).toEqual({ otters: 'group', dailyReview: '06' });
});

it('believes in a missing tag after a while', async () => {
  const tags = readTags('dailyReview');
  await jest.advanceTimersByTimeAsync(11_000);
  expect(await tags).toEqual({ otters: 'group' });
});

it.each([
  ['does not know the user yet', () => getOnesignalId.mockResolvedValue(null)],
  ['never answers', () => getTags.mockReturnValue(new Promise(() => {}))],
])('fails when the service %s', async (_case, breakDown) => {
  breakDown();
  const failure = expect(readTags('dailyReview')).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(16_000);
  await failure;
});
