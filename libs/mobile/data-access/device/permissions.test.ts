/*
 * Takes `requestPermission` through a table of system answers on both platforms, with the system,
 * the alert and the return to the app replaced by mocks. A case lists what the system reports and
 * answers, and the shared test feeds that to the mocks in order. It then checks the final status,
 * whether the system was asked, and whether the settings were opened. A last test covers settings
 * that fail to open.
 */
import { Platform } from 'react-native';
import { requestPermission } from './permissions';

const mockCheck = jest.fn();
const mockRequest = jest.fn();
const mockAsk = jest.fn();
const mockOpenSettings = jest.fn();
let mockReturn = () => {};
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  permissions: {
    // Jest runs this factory before the constants above have their values. The wrapping function
    // puts off reading `mockCheck` until the call.
    check: (kind: string) => mockCheck(kind),
    request: (kind: string) => mockRequest(kind),
    openSettings: () => mockOpenSettings(),
  },
  alerts: { ask: (question: object) => mockAsk(question) },
  fromOutside: (answer: Promise<unknown>) => answer,
  listenToForeground: (listener: (isInForeground: boolean) => void) => {
    mockReturn = () => listener(true);
    return () => {};
  },
}));

beforeEach(() => {
  // Drops implementations and unused queued answers as well, so the defaults have to be set again
  // below.
  jest.resetAllMocks();
  // The user opens the settings and comes back.
  mockAsk.mockImplementation(async ({ buttons }) =>
    buttons.find((label: string) => label.startsWith('Allow')),
  );
  // `visitSettings` listens before it opens the settings, so `mockReturn` already holds its
  // listener at this point.
  mockOpenSettings.mockImplementation(async () => mockReturn());
});

interface Case {
  does: string;
  OS: 'ios' | 'android';
  kind?: 'notifications' | 'provisional-notifications' | 'photos';
  /** What the system says before and after the settings. */
  found: string[];
  isProvisional?: boolean;
  /** What it answers when asked, and after how long. */
  answer?: [status: string, milliseconds: number];
  result: string;
  isSettingsOffered?: boolean;
}

/**
 * An Android refusal after 50 ms is below the 300 of `FASTEST_HUMAN`, so it counts as the system's
 * own and leads to the settings. After 2000 ms it counts as the user's and is final.
 */
const CASES: Case[] = [
  {
    does: 'asks and takes a refusal',
    OS: 'ios',
    found: ['denied'],
    answer: ['blocked', 0],
    result: 'blocked',
  },
  {
    does: 'asks and is granted',
    OS: 'android',
    found: ['denied'],
    answer: ['granted', 2000],
    result: 'granted',
  },
  {
    does: 'takes a refusal in the dialog as final',
    OS: 'android',
    kind: 'photos',
    found: ['denied'],
    answer: ['blocked', 2000],
    result: 'blocked',
  },
  {
    does: 'offers the settings when no dialog came, and "denied" after them means no',
    OS: 'android',
    found: ['denied', 'denied'],
    answer: ['blocked', 50],
    result: 'blocked',
    isSettingsOffered: true,
  },
  {
    does: 'offers the settings when the system asks no more',
    OS: 'ios',
    found: ['blocked', 'granted'],
    result: 'granted',
    isSettingsOffered: true,
  },
  {
    does: 'turns silent notices into full ones',
    OS: 'ios',
    found: ['granted'],
    isProvisional: true,
    answer: ['granted', 0],
    result: 'granted',
  },
  {
    does: 'is content with silent notices',
    OS: 'ios',
    kind: 'provisional-notifications',
    found: ['granted'],
    isProvisional: true,
    result: 'granted',
  },
  {
    does: 'does not beg for silent notices',
    OS: 'ios',
    kind: 'provisional-notifications',
    found: ['blocked'],
    result: 'blocked',
  },
  { does: 'is content with some photos', OS: 'ios', kind: 'photos', found: ['limited'], result: 'limited' },
];

it.each(CASES)(
  '$OS: $does',
  async ({ OS, kind = 'notifications', found, isProvisional = false, answer, result, isSettingsOffered }) => {
    Platform.OS = OS;
    // The first status answers the check at the start, the second the check after the settings.
    for (const status of found) mockCheck.mockResolvedValueOnce({ status, isProvisional });
    if (answer) {
      const [status, milliseconds] = answer;
      // The first reading is the start and the second the end of the request. iOS never takes the
      // second, because the platform is tested first.
      const now = jest.spyOn(Date, 'now').mockReturnValueOnce(0).mockReturnValueOnce(milliseconds);
      mockRequest.mockImplementation(async () => status);
      expect(await requestPermission(kind)).toBe(result);
      now.mockRestore();
    } else expect(await requestPermission(kind)).toBe(result);
    expect(mockRequest).toHaveBeenCalledTimes(answer ? 1 : 0);
    expect(mockOpenSettings).toHaveBeenCalledTimes(isSettingsOffered ? 1 : 0);
    const [question] = mockAsk.mock.calls[0] ?? [];
    // iOS gets the buttons in reverse, which puts the granting one first.
    if (isSettingsOffered) expect(question.buttons.at(OS === 'ios' ? 0 : 1)).toMatch(/^Allow/);
  },
);

it('fails when the settings do not open', async () => {
  Platform.OS = 'ios';
  // "blocked" skips the system's request and goes straight to the offer of the settings.
  mockCheck.mockResolvedValue({ status: 'blocked' });
  mockOpenSettings.mockRejectedValue(new Error('no settings'));
  await expect(requestPermission('notifications')).rejects.toThrow('no settings');
});
