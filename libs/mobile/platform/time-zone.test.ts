/*
 * Loads the module in one time zone, then calls the listener that it gave to `afterAbsence`, first
 * in the same zone and then in another.
 */
import { getCalendars } from 'expo-localization';
import { afterAbsence } from './after-absence';
import { install } from './updates';

jest.mock('expo-localization', () => ({ getCalendars: jest.fn() }));
jest.mock('./after-absence', () => ({ afterAbsence: jest.fn() }));
jest.mock('./error-reports', () => ({}));
jest.mock('./updates', () => ({ install: jest.fn(async () => {}) }));

const land = (timeZone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone } as never]);

it('starts the scripts anew when the user comes back in another time zone', () => {
  land('Pacific/Auckland');
  // Loaded here and not imported above, because the module reads its first time zone while it
  // loads.
  jest.requireActual('./time-zone');
  const comeBack = jest.mocked(afterAbsence).mock.calls[0]![1];
  comeBack();
  expect(install).not.toHaveBeenCalled();
  land('Pacific/Honolulu');
  comeBack();
  expect(install).toHaveBeenCalledTimes(1);
});
