/*
 * Checks how `shareWidth` divides a bar among names of several languages, and which font size it
 * answers.
 */
import { shareWidth } from './tab-widths';

// Widths are rounded one by one: 390 / 4 = 97.5 appears as 98 four times. `undefined` means equal
// widths at the usual size, while 15 means the usual size with unequal widths.
it.each([
  ['Challenge, Actions, Deep Dive, History', 390, 15, [98, 98, 98, 98], undefined],
  ['Herausforderung, Aktionen, Einblick, Verlauf', 390, 15, [144, 85, 85, 77], 15],
  ['Herausforderung, Aktionen, Einblick, Verlauf', 320, 15, [124, 68, 68, 60], 14],
  ['Progetti, La mia foresta, Domande frequenti', 390, 15, [88, 138, 164], 15],
  ['Progetti, La mia foresta, Domande frequenti', 320, 15, [107, 107, 107], undefined],
  ['チャレンジ, 行動, ディープダイブ, 履歴', 320, 15, [88, 57, 118, 57], 15],
  ['Home, Wiederherstellung, Herausforderung, Community, Profil', 320, 10, [46, 94, 83, 52, 46], 9],
])('lets "%s" share %s points', (names, width, usualSize, widths, fontSize) => {
  const shared = shareWidth(names.split(', '), width, usualSize);
  expect(shared.widths.map(Math.round)).toEqual(widths);
  expect(shared.fontSize && Math.round(shared.fontSize)).toBe(fontSize);
});

it('keeps words whole that the phone enlarges', () => {
  const shared = shareWidth(['Challenge', 'Actions', 'Deep Dive', 'History'], 390, 15, 2);
  expect(shared.widths.map(Math.round)).toEqual([123, 97, 73, 97]);
  // The size before the phone doubles it, so the letters appear at about 23.6.
  expect(shared.fontSize).toBeCloseTo(11.8, 1);
});
