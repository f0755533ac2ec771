/*
 * Runs `figureTexts` with the real translations, which the bare import above all sets up, and
 * compares title and subtitle in full. `String` stands in for the number writer, so those figures
 * come out unformatted.
 */
import '@sylva/i18n';
import { renderHook } from '@testing-library/react-native';
import { figureTexts } from './figure-texts';
import { useForestText } from '../use-forest-text';

// The carbon row with 0.6 gives 0.6 × 200 = 120 kg, in metric units though the flag is false. With
// a calculation of 0, 2000 still give 2 t, as if the factor were 1. A unit or figure without a
// text, such as acres or "beavers", gives an empty string rather than the key.
it.each([
  // Figure, planted amount, whether units are metric, expected title, expected subtitle.
  [{ uid: 'carbon-captured', calculation: 0.6 }, 200, false, '120 kg CO₂', 'Carbon<br>Captured'],
  [{ uid: 'carbon-captured', calculation: 0 }, 2000, true, '2 t CO₂', 'Carbon<br>Captured'],
  [{ uid: 'habitats-restored', calculation: 9 }, 1204, false, '1204 m²', 'Habitats<br>Restored'],
  [{ uid: 'planted-trees' }, 1, true, '1', 'Tree<br />Planted'],
  [{ uid: 'planted-trees' }, 0, true, '0', 'Trees<br />Planted'],
  [
    { uid: 'biodiversity-restored', calculation: 4, unit: 'sq-ft' },
    1204,
    true,
    '4,816 sq ft',
    'Biodiversity<br>Restored',
  ],
  [
    { uid: 'biodiversity-restored', calculation: 4, unit: 'acres' },
    1204,
    true,
    '',
    'Biodiversity<br>Restored',
  ],
  [{ uid: 'co2-removed', calculation: 12_500 }, 3, true, '37.5 kg', 'Removed<br>Yearly'],
  [{ uid: 'co2-removed', calculation: 12_500 }, 3, false, '75 lb', 'Removed<br>Yearly'],
  [{ uid: 'co2-removed', calculation: 12_500 }, 1204, false, '15.1 ton', 'Removed<br>Yearly'],
  [{ uid: 'planting-jobs', calculation: 1 }, 1204, true, '1', 'Local<br />Planting Job'],
  [{ uid: 'planting-jobs', calculation: 34 }, 1, true, '34', 'Local<br />Planting Jobs'],
  [{ uid: 'sequestration-rate', calculation: 7 }, 1204, true, '7 C kg/ha', 'Sequestration<br>Rate'],
  [{ uid: 'beavers', calculation: 7 }, 1204, true, '', ''],
])('%j after %d', (figure, planted, usesMetricSystem, title, subtitle) => {
  // The text function comes from a hook, which has to run inside a rendered component.
  const text = renderHook(useForestText).result.current;
  expect(figureTexts(figure, planted, usesMetricSystem, text, String)).toEqual({ title, subtitle });
});
