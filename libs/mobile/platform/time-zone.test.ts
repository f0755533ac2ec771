import { getCalendars } from 'expo-localization';
import { AppState, type AppStateStatus } from 'react-native';
import { install } from './updates';

jest.mock('expo-localization', () => ({ getCalendars: jest.fn() }));
jest.mock('./error-reports', () => ({}));
jest.mock('./updates', () => ({ install: jest.fn(async () => {}) }));

const land = (timeZone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone } as never]);

it('starts the scripts anew when the user comes back in another time zone', () => {
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener;
    return { remove() {} } as never;
  });
  const comeBack = () => (['background', 'active'] as const).forEach((state) => change(state));

  land('Pacific/Auckland');
  jest.requireActual('./time-zone');
  comeBack();
  expect(install).not.toHaveBeenCalled();
  land('Pacific/Honolulu');
  comeBack();
  expect(install).toHaveBeenCalledTimes(1);
});
