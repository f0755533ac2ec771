/*
 * Feeds `check` and `download` with made-up answers of `expo-updates` and looks at the release or
 * error that comes out.
 */
import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  UpdateCheckResultNotAvailableReason as Reason,
} from 'expo-updates';
import { check, download } from './updates';

// The real types are kept because `check` compares reasons with the library's own enum.
jest.mock('expo-updates', () => ({
  ...jest.requireActual('expo-updates/build/Updates.types'),
  isEnabled: true,
  runtimeVersion: '1.0.0',
  addUpdatesStateChangeListener: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
}));

const offered = (runtimeVersion: string, extra: object) => ({
  isAvailable: true,
  manifest: { runtimeVersion, extra: { expoClient: { extra } } },
});

// The order of the questions in `check` matters. A mandatory release for runtime 2.0.0 still needs
// a native build on 1.0.0, and a rollback is optional although `isAvailable` is false, because it
// is looked at first.
it.each([
  ['optional', offered('1.0.0', {})],
  ['mandatory', offered('1.0.0', { isMandatory: true })],
  ['needs-native-build', offered('2.0.0', { isMandatory: true })],
  ['failed-before', { isAvailable: false, reason: Reason.UPDATE_PREVIOUSLY_FAILED }],
  ['none', { isAvailable: false, reason: Reason.NO_UPDATE_AVAILABLE_ON_SERVER }],
  ['optional', { isAvailable: false, isRollBackToEmbedded: true }],
])('finds: %s', async (release, answer) => {
  jest.mocked(checkForUpdateAsync).mockResolvedValue(answer as never);
  expect(await check()).toBe(release);
});

// A listener left behind would go on reporting the progress of later downloads to the old caller.
it('stops telling the progress when a download fails', async () => {
  const remove = jest.fn();
  jest.mocked(addUpdatesStateChangeListener).mockReturnValue({ remove });
  jest.mocked(fetchUpdateAsync).mockRejectedValue(new Error('The signature is invalid'));
  await expect(download(() => {})).rejects.toThrow('The signature is invalid');
  expect(remove).toHaveBeenCalled();
});
