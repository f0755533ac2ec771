import { getCalendars } from 'expo-localization';
import { afterAbsence } from './after-absence';
import { reportError } from './error-reports';
import { install } from './updates';

const timeZone = () => getCalendars()[0]?.timeZone;
const first = timeZone();

// The script engine keeps the time zone in which it started, so after a flight the scripts start anew.
afterAbsence(0, () => {
  if (timeZone() !== first) install().catch(reportError);
});
