import { footprintMap } from '@sylva/footprint';
import { DEFAULT_COUNTRY_API, request } from '@sylva/platform';
import { CountryCode, UnitSystem } from '@sylva/types';

/** The app's start waits for this request, and no longer than for its other steps. */
const TIME_LIMIT = 3000;

const isCountryCode = (text: string): text is CountryCode => Object.hasOwn(CountryCode, text);

/** Where the device seems to be, and how people measure there. */
export async function fetchDefaultCountry(): Promise<{ country: CountryCode; usesMetricSystem: boolean }> {
  const { ok, status, statusText, text } = await request(DEFAULT_COUNTRY_API, { timeLimit: TIME_LIMIT });
  if (!ok) throw new Error(statusText ? `${status}: ${statusText}` : `${status}`);
  if (!text) throw new Error('Not country from api call');
  if (!isCountryCode(text)) throw new Error('Country not member of CountryCodes');
  const known = footprintMap.countries[text];
  if (!known) throw new Error(`Nothing is known of ${text}`);
  return { country: text, usesMetricSystem: known.measurementSystem === UnitSystem.metric };
}
